/*
 * Loads all the data in one fixed order and works out how a cook's skill changes the times of a
 * tool. Tools come before dishes because a loader may check a dish's tool against them.
 */
#include "minigames/restaurant/data/BaseGameData.h"

#include <algorithm>
#include <cmath>

#include "data/tables/Cocina_desafio_data.h"
#include "minigames/restaurant/DesafioCocina.h"
#include "simulation/shops/cooking/DesafioDAO.h"

void BaseGameData::LoadData() {
    constexpr int guestsWithoutNight = 20;
    LoadTools();
    LoadMains();
    LoadToppings();
    LoadDishes();
    LoadClientMoods();
    const auto night = DesafioCocina::desafioData;
    LoadClients(night ? DesafioDAO::getNumeroComensales(*night) : guestsWithoutNight);
}

// Takes the first dish by number that has this main, so later dishes with another tool are not
// considered.
int BaseGameData::GetToolFromMain(int main) const {
    const auto found =
        std::ranges::find(Dishes, main, [](const auto& numbered) { return numbered.second.Main; });
    return found == Dishes.end() ? -1 : found->second.Tool;
}

static float GainedBy(float skillAmount) {  // seconds that a cook's skill wins
    // Skill 0 wins nothing; skill 10 wins about 5.01 * 0.1 = 0.5 seconds.
    return std::pow(skillAmount, BaseGameData::minigameLogFactorVel) * BaseGameData::minigameLogMult2;
}

float BaseGameData::calculateSpeedCocinando(float skillAmount, float baseTime) {
    return baseTime - GainedBy(skillAmount);
}

float BaseGameData::calculateSpeedQuemando(float skillAmount, float baseTime) {
    return baseTime + GainedBy(skillAmount);
}
