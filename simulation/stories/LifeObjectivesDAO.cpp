#include "simulation/stories/LifeObjectivesDAO.h"

#include <algorithm>

#include "data/DAOExcel.h"
#include "data/tables/Life_objective_count.h"
#include "data/tables/Mission_life_data.h"
#include "data/tables/Mission_life_reward.h"
#include "platform/core/Text.h"
#include "services/interface/Ui.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "simulation/engine/Engine.h"
#include "simulation/stories/Reward.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;
using Count = DAO::Life_objective_count;

void LifeObjectivesDAO::Init() {
    myObjectives.clear();
    const int perk = int(Engine::Get()->vidstar->perks());
    for (const DAO::Mission_life_data* objective : DAOExcel::Mission_life_data->fill())
        if (perk != 0 && objective->Rasgo == perk) {
            myObjectives[objective->Type] = objective;
            OpenCurrentTier(objective->Type);
        }
}

// ---- The player's progress. Each tier that was begun has a row.

LifeObjectivesDAO::Objective LifeObjectivesDAO::GetObjective(std::string_view rel) const {
    return DAOExcel::Mission_life_data->getByType(rel);
}

std::vector<Count*> LifeObjectivesDAO::RowsOf(std::string_view rel) const {
    const Objective objective = GetObjective(rel);
    return DAOExcel::Life_objective_count->FillData([&](const Count& row) {
        return objective && row.Id_objetivo == objective->Id && row.Id_savegame == Engine::GetSavegame();
    });
}

int LifeObjectivesDAO::GetObjectiveTier(std::string_view rel) const {
    return int(std::ranges::count(RowsOf(rel), 1, &Count::Complete));
}

DAO::Link<Count> LifeObjectivesDAO::GetObjectiveCount(std::string_view rel) const {
    const int tier = GetObjectiveTier(rel);
    for (Count* row : RowsOf(rel))
        if (row->Tier == tier) return row;
    return nullptr;
}

float LifeObjectivesDAO::GetBestProgressOfObjectiveCount(std::string_view key) const {
    float best = 0;
    for (const Count* row : RowsOf(key)) best = std::max(best, row->Progress);
    return best;
}

bool LifeObjectivesDAO::areAllTiersCompleted(std::string_view rel) const {
    return GetObjectiveTier(rel) >= AMOUNT;
}

float LifeObjectivesDAO::GetObjectivePercentage(std::string_view rel) const {
    const auto mine = myObjectives.find(rel);
    const auto count = mine == myObjectives.end() ? nullptr : GetObjectiveCount(rel);
    return count ? count->Progress / float(getMilestone(*mine->second)) : 0;
}

int LifeObjectivesDAO::getMilestone(const DAO::Mission_life_data& of) const {
    const std::int64_t milestones[AMOUNT] = {of.Obj_1,  of.Obj_2,  of.Obj_3,  of.Obj_4,  of.Obj_5,
                                             of.Obj_6,  of.Obj_7,  of.Obj_8,  of.Obj_9,  of.Obj_10,
                                             of.Obj_11, of.Obj_12, of.Obj_13, of.Obj_14, of.Obj_15};
    const int tier = GetObjectiveTier(of.Type);
    return tier < AMOUNT ? int(milestones[tier]) : 1;
}

int LifeObjectivesDAO::getReward(const DAO::Mission_life_data& objective) const {
    const auto row = DAOExcel::Mission_life_reward->getByMission(
        platform::Join("obj_", GetObjectiveTier(objective.Type) + 1));
    return row ? int(row->Reward) : 1;
}

// ---- Making progress

void LifeObjectivesDAO::OpenCurrentTier(std::string_view rel) {
    if (areAllTiersCompleted(rel)) return;
    const float best = GetBestProgressOfObjectiveCount(rel);
    Count* row = GetObjectiveCount(rel);
    if (!row) {
        row = DAOExcel::Life_objective_count->New();
        row->Id_savegame = Engine::GetSavegame();
        row->Id_objetivo = GetObjective(rel)->Id;
        row->Tier = GetObjectiveTier(rel);
    }
    row->Progress = best;
    row->Save();
}

void LifeObjectivesDAO::CheckObjective(std::string_view rel) {
    InternalUpdateValueObjective(rel, 1, false);
}

void LifeObjectivesDAO::CheckObjective(std::string_view rel, float quant) {
    InternalUpdateValueObjective(rel, quant, false);
}

void LifeObjectivesDAO::SetValueObjective(std::string_view rel, float quant) {
    InternalUpdateValueObjective(rel, quant, true);
}

void LifeObjectivesDAO::InternalUpdateValueObjective(std::string_view rel, float quant, bool overrideResult) {
    const auto mine = myObjectives.find(rel);
    const auto count = mine == myObjectives.end() ? nullptr : GetObjectiveCount(rel);
    if (!count) return;
    const bool adds = mine->second->Incremental > 0 && !overrideResult;
    count->Progress = std::max(count->Progress, adds ? count->Progress + quant : quant);
    if (GetObjectivePercentage(rel) < 1)
        return EventMessagingManager::TriggerEvent(EventMissionRefresh(false));
    Ui::ShowMissionComplete(mine->first + "_title", true, {}, "_mission_completed");
    EventMessagingManager::TriggerEvent(EventMissionComplete(mine->first));
}

void LifeObjectivesDAO::ClaimReward(std::string_view rel) {
    if (GetObjectivePercentage(rel) < 1) return;
    const Reward reward{.ideas = getReward(*GetObjective(rel))};
    GetObjectiveCount(rel)->Complete = 1;
    OpenCurrentTier(rel);
    reward.Give();
}
