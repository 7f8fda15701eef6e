// What the player wants to become in life. `lifeObjectives` of Engine.
#pragma once
#include <string_view>

#include "platform/core/Enum.h"

class LifeObjectivesDAO {
public:
    ENUM_IN_CLASS(Recompensas, int, PercentageVideoViews, VideoEnergy, VideoRewrds, ShopPrices,
                  FriendsProgress, StudyTime, PartyReward, NoPartyMood, MoreThanFriendsProgress)

    void Init();
    void CheckObjective(std::string_view rel);  // counts one
    void CheckObjective(std::string_view rel, float quant);
    void SetValueObjective(std::string_view rel, float quant);
    float GetPerkPowerup(Recompensas situation) const { return 0; }  // added to a factor of 1
};
