#include "minigames/restaurant/data/BaseGameData.h"

#include "platform/core/Unbuilt.h"

void BaseGameData::LoadData() {
    UNBUILT;
}
int BaseGameData::GetToolFromMain(int) const {
    return UNBUILT;
}
float BaseGameData::calculateSpeedCocinando(float, float) {
    return UNBUILT;
}
float BaseGameData::calculateSpeedQuemando(float, float) {
    return UNBUILT;
}
