#include "minigames/arcade/invaders/MiniGameInvaders.h"

#include "minigames/arcade/invaders/MiniGameInvadersPlayer.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(MiniGameInvaders, MiniGameAbstract, isTest, player, prefabEnemy1, prefabEnemy2, prefabEnemy3,
               prefabEnemy4, prefabPower1, prefabPower2, prefabExplosion, textTime, textScore,
               textPressSpaceToStart, goLifes, pu1, pu2, goInstrucitons)

// Easy ones first. A number is a kind of enemy.
const std::array<MiniGameInvaders::Squad, 15> MiniGameInvaders::squads{
    Squad{{1, 1, 1}, {1, 1, 1}},
    Squad{{1, 2, 1}, {1, 1, 1}},
    Squad{{1, 2, 1}, {2, 1, 2}},
    Squad{{1, 1, 1, 1}, {1, 1, 1, 1}, {1, 1, 1, 1}},
    Squad{{1, 1, 1, 1}, {1, 2, 2, 1}, {1, 1, 1, 1}},
    Squad{{2, 3, 2}, {1, 1, 1}},
    Squad{{2, 1, 2}, {2, 1, 2}},
    Squad{{3, 1, 1, 3}, {2, 1, 1, 2}, {1, 1, 1, 1}},
    Squad{{3, 2, 3}, {1, 3, 1}},
    Squad{{1, 3, 3, 1}, {1, 2, 1, 2}, {2, 1, 2, 1}},
    Squad{{3, 2, 3}, {2, 2, 2}},
    Squad{{2, 3, 2}, {3, 2, 3}},
    Squad{{3, 3, 3, 3}, {2, 2, 2, 2}, {1, 1, 1, 1}},
    Squad{{3, 3, 3}, {3, 3, 3}},
    Squad{{3, 2, 2, 3}, {2, 2, 2, 2}, {3, 2, 2, 3}}};

void MiniGameInvaders::OnEnable() {
    UNBUILT;
}
void MiniGameInvaders::OnDisable() {
    UNBUILT;
}
void MiniGameInvaders::Init(int, GameEndedDelegate) {
    UNBUILT;
}
void MiniGameInvaders::StartNextRound() {
    UNBUILT;
}
void MiniGameInvaders::AddPoints(float) {
    UNBUILT;
}
void MiniGameInvaders::CountDownEnd() {
    UNBUILT;
}
void MiniGameInvaders::Update() {
    UNBUILT;
}
void MiniGameInvaders::GameUpdate() {
    UNBUILT;
}
void MiniGameInvaders::EndRound() {
    UNBUILT;
}
void MiniGameInvaders::OnRoundEnd() {
    UNBUILT;
}
void MiniGameInvaders::OnRoundEndDoNext() {
    UNBUILT;
}
void MiniGameInvaders::KillEnemy(MiniGameInvadersEnemy&) {
    UNBUILT;
}
void MiniGameInvaders::RestartWave() {
    UNBUILT;
}
void MiniGameInvaders::GenerateSquads() {
    UNBUILT;
}
void MiniGameInvaders::UpdateEnemies() {
    UNBUILT;
}
void MiniGameInvaders::ThrowPowerUp() {
    UNBUILT;
}
void MiniGameInvaders::NewSpecial() {
    UNBUILT;
}
int MiniGameInvaders::GetPartialScore() const {
    return UNBUILT;
}
void MiniGameInvaders::UpdateDificulty() {
    UNBUILT;
}
std::array<int, 2> MiniGameInvaders::GetDifficultyRange() const {
    return UNBUILT;
}
