// Shows two scenes in turn, each until it is let go.
#pragma once
#include <string>

#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

class GameManager : public platform::Component {
public:
    platform::Routine playSceneAndBlock(std::string scene_name);
    static void GoNextPhase();

    void Start() override;

private:
    static bool condition_wait_;
};
