// The player's wedding.
#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "world/SceneRefs.h"
#include "world/places/Place.h"

class Wedding : public Place {
public:
    static inline int justMarriedVidstarID = -1;  // -1: nobody. Game makes the marriage true.

    platform::Routine cSetup() override;
    platform::Routine cEnd() override;
    void finalizarEscena();

    std::vector<Node> trSitPositions;
    platform::Ref<platform::Animator> animatorCamera, animatorActive, animatorPassive;
    std::string originalPlayer;  // template of everybody here
    std::string activeRuntimeController, passiveRuntimeController;
    int maxInvitados = 16;
};
