// After a lost game: back to its last automatic save.
#pragma once
#include "platform/scene/Component.h"

class CheckpointLoader : public platform::Component {
public:
    void Start() override;
};
