#include "minigames/arcade/invaders/MiniGameInvadersEnemy.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(MiniGameInvadersEnemy, srcFire, type, prefabFire)

void MiniGameInvadersEnemy::Init(bool, float, float, int, platform::Ref<PlayerSoundManager>, int) {
    UNBUILT;
}
void MiniGameInvadersEnemy::SetDir(bool) {
    UNBUILT;
}
void MiniGameInvadersEnemy::Stop() {
    UNBUILT;
}
void MiniGameInvadersEnemy::Fire() {
    UNBUILT;
}
void MiniGameInvadersEnemy::Update() {
    UNBUILT;
}
void MiniGameInvadersEnemy::OnTriggerEnter2D(const platform::Collision2D&) {
    UNBUILT;
}
