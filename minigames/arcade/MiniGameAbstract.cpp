#include "minigames/arcade/MiniGameAbstract.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(MiniGameAbstract, countdownTime, TOTAL_TIME, rounds)

void MiniGameAbstract::Init(int, GameEndedDelegate) {
    UNBUILT;
}
void MiniGameAbstract::StartNextRound() {
    UNBUILT;
}
void MiniGameAbstract::RealStartRound() {
    UNBUILT;
}
std::string MiniGameAbstract::GetPoints() const {
    return UNBUILT;
}
void MiniGameAbstract::Update() {
    UNBUILT;
}
void MiniGameAbstract::EndRound() {
    UNBUILT;
}
void MiniGameAbstract::EndGame() {
    UNBUILT;
}
