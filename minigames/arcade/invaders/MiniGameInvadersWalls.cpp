#include "minigames/arcade/invaders/MiniGameInvadersWalls.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(MiniGameInvadersWalls)

void MiniGameInvadersWalls::OnTriggerEnter2D(const platform::Collision2D&) {
    UNBUILT;
}
