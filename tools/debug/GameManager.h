// Shows two scenes in turn, each until it is let go.
#pragma once
#include <string>

#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

class GameManager : public platform::Component {
public:
    platform::Routine playSceneAndBlock(std::string scene_name);
    static void GoNextPhase();

    // ---- Set by its template.
    std::string first = "Movie", second = "Stage";

    void Start() override;

private:
    platform::Routine TakeTurns();
    static bool condition_wait_;
};

// Beside a button: lets the scene go.
class NextPhaseButton : public platform::Component {
public:
    void Awake() override;
};
