// Where each objective is met: at which thing of the house, and on which controls. What is locked while a
// tutorial runs, and what its arrow points at, both follow from this.
#pragma once
#include <span>
#include <string_view>
#include <vector>

#include "services/interface/EObjective.h"

class PlayerStateManager;

struct ObjectivePlace {
    EObjective objective;
    std::vector<std::string_view> things;  // by their class
    std::vector<std::string_view>
        controls;  // by name, or by the key of their text; the last on the way first
    PlayerStateManager* (*person)() = nullptr;  // to click on, or none yet
    bool isForLater = false;  // the arrow comes only with the hint, so that nobody is hurried
};

std::span<const ObjectivePlace> ObjectivePlaces();
