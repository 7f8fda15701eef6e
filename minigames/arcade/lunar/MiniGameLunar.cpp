#include "minigames/arcade/lunar/MiniGameLunar.h"

#include "minigames/arcade/lunar/MiniGameLunarMap.h"
#include "minigames/arcade/lunar/MiniGameLunarModule.h"
#include "platform/animation/Animator.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(MiniGameLunar, MiniGameAbstract, isTest, module, maps, secondsToAddGoodLanding, textFuel,
               textTime, textScore, textPressSpaceToStart, textPlusTime, goLifes, goFuelIsLow, textLanding,
               textDestruction, animTextLandingOrDestruction, goInstrucitons)

void MiniGameLunar::OnEnable() {
    UNBUILT;
}
void MiniGameLunar::OnDisable() {
    UNBUILT;
}
void MiniGameLunar::Init(int, GameEndedDelegate) {
    UNBUILT;
}
void MiniGameLunar::StartNextRound() {
    UNBUILT;
}
void MiniGameLunar::CountDownEnd() {
    UNBUILT;
}
void MiniGameLunar::Update() {
    UNBUILT;
}
void MiniGameLunar::GameUpdate() {
    UNBUILT;
}
void MiniGameLunar::EndRound() {
    UNBUILT;
}
void MiniGameLunar::OnRoundEnd() {
    UNBUILT;
}
void MiniGameLunar::OnRoundEndDoNext() {
    UNBUILT;
}
void MiniGameLunar::OnGameEnd() {
    UNBUILT;
}
void MiniGameLunar::NewMap() {
    UNBUILT;
}
void MiniGameLunar::LunarLanded(bool, float) {
    UNBUILT;
}
int MiniGameLunar::getPartialScore(float, bool) const {
    return UNBUILT;
}
