/*
 * Destroys the object of whatever enters its trigger, without asking what kind of object that is.
 */
#include "minigames/arcade/invaders/MiniGameInvadersWalls.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/Body2D.h"

COMPONENT(MiniGameInvadersWalls)

void MiniGameInvadersWalls::OnTriggerEnter2D(const platform::Collision2D& collision) {
    collision.object->Destroy();
}
