#include "minigames/restaurant/data/CSVBasedGameData.h"

#include "platform/core/Unbuilt.h"

void CSVBasedGameData::LoadTools() {
    UNBUILT;
}
void CSVBasedGameData::LoadMains() {
    UNBUILT;
}
void CSVBasedGameData::LoadToppings() {
    UNBUILT;
}
void CSVBasedGameData::LoadDishes() {
    UNBUILT;
}
void CSVBasedGameData::LoadClientMoods() {
    UNBUILT;
}
void CSVBasedGameData::LoadClients(int) {
    UNBUILT;
}
