// After a lost game: back to its last automatic save, or to the menu.
#pragma once
#include "platform/scene/Component.h"

class CheckpointLoader : public platform::Component {
public:
    void Start() override;
};
