// Takes away what leaves the field.
#pragma once
#include "platform/scene/Component.h"

class MiniGameInvadersWalls : public platform::Component {
public:
    void OnTriggerEnter2D(const platform::Collision2D& collision) override;
};
