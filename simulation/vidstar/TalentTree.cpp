#include "simulation/vidstar/TalentTree.h"

#include <algorithm>

#include "data/DAOExcel.h"
#include "data/tables/Talent_tree.h"
#include "data/tables/Talent_tree_owned.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"

void TalentTree::InitializeTalents(const std::vector<const DAO::Talent_tree*>& rows, const Owned& owned) {
    talentsData.clear();
    for (const DAO::Talent_tree* row : rows) {
        Talent talent(*row);
        const auto reached = std::ranges::find(owned, row->Id, &DAO::Talent_tree_owned::Id_talent);
        if (reached != owned.end()) talent.rank = int((*reached)->Rank);
        talentsData.insert_or_assign(TalentType(talent.id), std::move(talent));
    }
    UpdateAvailability();
    UpdateAutomaticTalents(owned);
}

void TalentTree::UpdateAvailability() {
    for (auto& [type, talent] : talentsData) talent.isAvailable = checkAvailability(talent.id);
}

bool TalentTree::checkAvailability(int id) const {
    const auto found = talentsData.find(TalentType(id));
    if (found == talentsData.end()) return false;
    const Talent& talent = found->second;
    if (talent.talentType == ::TalentType::AUTOMATIC || talent.rank >= talent.rankMax) return false;

    const TalentConditions& needs = talent.conditions;
    if (needs.requirementLevel >= 1 && Engine::Get()->vidstar->mainLevel < needs.requirementLevel)
        return false;
    return needs.requirementTalents.empty() || std::ranges::any_of(needs.requirementTalents, [&](int other) {
               const auto needed = talentsData.find(TalentType(other));
               return needed != talentsData.end() && needed->second.rank == needed->second.rankMax;
           });
}

void TalentTree::UpdateAutomaticTalents(const Owned& owned) {
    const int level = Engine::Get()->vidstar->mainLevel;
    for (auto& [type, talent] : talentsData) {
        if (talent.talentType != ::TalentType::AUTOMATIC || !talent.conditions.requirementTalents.empty())
            continue;
        if (talent.conditions.requirementLevel < 1 || talent.conditions.requirementLevel > level) continue;
        const auto found = std::ranges::find_if(owned, [&](const DAO::Talent_tree_owned* row) {
            return row->Id_talent == talent.id && row->Id_savegame == Engine::savegame;
        });
        if (found != owned.end() && (*found)->Rank != 0) continue;
        DAO::Talent_tree_owned* row = found != owned.end() ? *found : DAO::DAOExcel::Talent_tree_owned->New();
        row->Id_talent = talent.id;
        row->Id_savegame = Engine::savegame;
        row->Rank = talent.rank = 1;
        row->Save();
    }
}

bool TalentTree::rankUp(int id, int rank) {
    Talent& talent = talentsData.at(TalentType(id));
    if (talent.rank >= talent.rankMax) return false;
    talent.rank = rank;
    UpdateAvailability();
    return true;
}

int TalentTree::getValue(TalentType type) const {
    const auto found = talentsData.find(type);
    const int rank = found == talentsData.end() ? 0 : found->second.rank;
    if (rank < 1) return 0;
    switch (type) {
        using enum TalentType;
        case Casual:
        case Hardcore:
        case Performance:
        case Mainstream:
        case Poser:
            return 10 * rank;
        case Torma:
        case Gresol:
        case EasterEgg:
        case Melodico:
        case Cantante:
        case Cantautor:
        case MastroInstrumental:
        case Ritmico:
        case Goloso:
        case Sibarita:
        case Gourmet:
        case Meticuloso:
        case Creator:
        case Trendy:
            return 6 * rank;
        case OffPrice:
            return rank == 1 ? 10 : rank == 2 ? 15 : 0;
        case Viciadillo:
        case Combo:
            return 5;
        case Sponsored:
        case VIPShopper:
            return 5 * rank;
        case Couple:
        case Charisma:
            return 50;
        default:
            return 0;
    }
}

bool TalentTree::GetUnlockedValue(TalentType type) const {
    const auto found = talentsData.find(type);
    return found != talentsData.end() && found->second.rank > 0;
}

int TalentTree::GetUnlockedTalentsAmount(ChannelType type) const {
    if (type == ChannelType::Undefined) return 0;
    return int(std::ranges::count_if(talentsData, [&](const auto& entry) {
        return entry.second.rank > 0 && entry.second.channel_id == int(type);
    }));
}
