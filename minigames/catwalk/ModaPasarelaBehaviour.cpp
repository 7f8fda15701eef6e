#include "minigames/catwalk/ModaPasarelaBehaviour.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(ModaPasarelaBehaviour)

void ModaPasarelaBehaviour::OnStateEnter(platform::Animator&, const platform::Animator::State&, int) {
    UNBUILT;
}
