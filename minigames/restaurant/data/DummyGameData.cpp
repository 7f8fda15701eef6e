#include "minigames/restaurant/data/DummyGameData.h"

#include "platform/core/Unbuilt.h"

DummyGameData::DummyGameData() {}
void DummyGameData::LoadTools() {
    UNBUILT;
}
void DummyGameData::LoadDishes() {
    UNBUILT;
}
void DummyGameData::LoadClientMoods() {
    UNBUILT;
}
void DummyGameData::LoadClients(int) {
    UNBUILT;
}
