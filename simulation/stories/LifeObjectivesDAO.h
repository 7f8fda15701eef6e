// What the player wants to become in life, in 15 tiers. `lifeObjectives` of Engine.
#pragma once
#include <cstdint>
#include <functional>
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"

namespace DAO {
struct Life_objective_count;
struct Mission_life_data;
}  // namespace DAO

class LifeObjectivesDAO {
public:
    using Objective = DAO::Link<const DAO::Mission_life_data>;

    // ---- The keys: `Type` of the rows.
    static constexpr std::string_view OBJ_SUPERSTAR = "_mission_personality_superstar";
    static constexpr std::string_view OBJ_LOADED = "_mission_personality_loaded";
    static constexpr std::string_view OBJ_SOCIABLE = "_mission_personality_sociable";
    static constexpr std::string_view OBJ_GENIUS = "_mission_personality_genius";
    static constexpr std::string_view OBJ_PARTY = "_mission_personality_party";
    static constexpr std::string_view OBJ_ROMANTIC = "_mission_personality_romantic";
    static constexpr int AMOUNT = 15;  // tiers

    std::map<std::string, const DAO::Mission_life_data*, std::less<>> myObjectives;  // of the player's perk

    void Init();
    void CheckObjective(std::string_view rel);  // counts one
    void CheckObjective(std::string_view rel, float quant);
    void SetValueObjective(std::string_view rel, float quant);
    void ClaimReward(std::string_view rel);

    Objective GetObjective(std::string_view rel) const;
    DAO::Link<DAO::Life_objective_count> GetObjectiveCount(
        std::string_view rel) const;                   // of the current tier
    int GetObjectiveTier(std::string_view rel) const;  // from 0
    float GetBestProgressOfObjectiveCount(std::string_view key) const;
    bool areAllTiersCompleted(std::string_view rel) const;
    float GetObjectivePercentage(std::string_view rel) const;  // 0 to 1
    int getMilestone(const DAO::Mission_life_data& objective) const;
    int getReward(const DAO::Mission_life_data& objective) const;  // ideas, for the current tier

    float GetPerkreward(bool isGood) const { return isGood ? .05f : -.1f; }

private:
    std::vector<DAO::Life_objective_count*> RowsOf(std::string_view rel) const;
    void OpenCurrentTier(std::string_view rel);
    void InternalUpdateValueObjective(std::string_view rel, float quant, bool overrideResult);
};
