/*
 * Turns the states of the walk's animation into calls to the controller: "Walk Slow 0" launches
 * quick test 0, and so on below QTEsByRound, while "real_exit" leads back to the dressing room.
 */
#include "minigames/catwalk/ModaPasarelaBehaviour.h"

#include "minigames/catwalk/ModaMinigameController.h"
#include "platform/scene/ComponentType.h"

using namespace platform;

COMPONENT(ModaPasarelaBehaviour)

void ModaPasarelaBehaviour::OnStateEnter(Animator&, const Animator::State& state, int) {
    const Ref<ModaMinigameController> show = ModaMinigameController::instance;
    if (!show) return;
    for (int i = 0; i < ModaMinigameController::QTEsByRound; ++i)
        if (state.name == "Walk Slow " + std::to_string(i)) show->LaunchNextQTE(i);
    if (state.name == "real_exit") show->GoToCamerino();
}
