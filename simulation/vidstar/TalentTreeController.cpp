#include "simulation/vidstar/TalentTreeController.h"

#include "data/DAOExcel.h"
#include "data/tables/Talent_tree.h"
#include "data/tables/Talent_tree_owned.h"
#include "platform/core/Letters.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/vidstar/TalentTree.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;

TalentTreeController::TalentTreeController() = default;
TalentTreeController::~TalentTreeController() = default;

void TalentTreeController::loadTalents(ChannelType channelType) {
    talentsBD = DAOExcel::Talent_tree->FillData([&](const DAO::Talent_tree& row) {
        return row.Id_talenttree == int(channelType) || row.Type == int(TalentType::AUTOMATIC);
    });
    talentTree = std::make_unique<TalentTree>();
    talentTree->InitializeTalents(talentsBD,
                                  DAOExcel::Talent_tree_owned->fillById_savegame(Engine::savegame));
}

std::vector<const DAO::Talent_tree*> TalentTreeController::getChannelTalents() {
    const int channel = int(Engine::GetChannelType());
    return DAOExcel::Talent_tree->FillData([&](const DAO::Talent_tree& row) {
        return row.Id_talenttree == channel && row.Type == int(TalentType::UPGRADABLE);
    });
}

void TalentTreeController::OnLevelUp() {
    if (!talentTree) return;
    talentTree->UpdateAutomaticTalents(DAOExcel::Talent_tree_owned->FillData());
    talentTree->UpdateAvailability();
}

static DAO::Link<DAO::Talent_tree_owned> OwnedRow(int talentId) {
    for (DAO::Talent_tree_owned* row : DAOExcel::Talent_tree_owned->fill())
        if (row->Id_talent == talentId && row->Id_savegame == Engine::savegame) return row;
    return nullptr;
}

std::string TalentTreeController::GetTalentName(int talentId) {
    const auto talent = DAOExcel::Talent_tree->getByid(talentId);
    return talent ? LocaleManager::getLiteral(talent->Literal) : std::string();
}

// Lists the kinds of video that a talent helps, such as "Gameplay videos, guides and feats".
static std::string KindsHelpedBy(VideoKind::Talent talent) {
    std::vector<std::string> names;
    for (const VideoKind& kind : videoKinds)
        if (kind.moreFans == talent || kind.moreLikes == talent)
            names.push_back(LocaleManager::getLiteral(platform::Join(kind.name, "_many")));
    if (names.empty()) return {};
    std::string list = names.front();
    for (std::size_t i = 1; i + 1 < names.size(); ++i) list = LocaleManager::ListWith(list, names[i]);
    if (names.size() > 1)
        list = LocaleManager::getLiteral("talents_kinds_and", "kinds", list, "last", names.back());
    return platform::Letters::Capitalized(std::move(list));
}

std::string TalentTreeController::GetDescription(const Talent& talent, int rank) {
    return LocaleManager::getLiteral(talent.literal + "_desc", "value",
                                     platform::Join(rank == 1 ? talent.value1 : talent.value2), "kinds",
                                     KindsHelpedBy(VideoKind::Talent(talent.id)));
}

std::string TalentTreeController::getConditionsAsString(const Talent& talent) const {
    std::string names;
    for (const int id : talent.conditions.requirementTalents) {
        if (!DAOExcel::Talent_tree->getByid(id)) continue;
        const std::string name = GetTalentName(id);
        names = names.empty() ? name : LocaleManager::getLiteral("_OR", "names", names, "last", name);
    }
    const int level = talent.conditions.requirementLevel;
    if (level < 1) return names;
    return LocaleManager::getLiteral(names.empty() ? "_requires_level" : "_requires_level_and", "level",
                                     platform::Join(level), "talents", names);
}

bool TalentTreeController::rankUp(int talentId, bool forced) {
    if (!talentTree) return false;
    const auto found = talentTree->talentsData.find(TalentTree::TalentType(talentId));
    VidstarController& player = *Engine::Get()->vidstar;
    if (found == talentTree->talentsData.end() || (!forced && player.talentPoints <= 0)) return false;
    if (found->second.rank >= found->second.rankMax) return false;
    if (!forced && !player.spendTalent()) return false;

    const int next = found->second.rank + 1;
    talentTree->rankUp(talentId, next);
    DAO::Talent_tree_owned* row = OwnedRow(talentId);
    if (!row) row = DAOExcel::Talent_tree_owned->New();
    row->Id_talent = talentId;
    row->Id_savegame = Engine::savegame;
    row->Rank = next;
    row->Save();
    return true;
}

std::vector<int> TalentTreeController::getIdConditions(std::string_view text) {
    std::vector<int> ids;
    if (text.empty()) return ids;
    for (const std::string_view id : platform::Split(text, '#'))
        if (const auto number = platform::ToWhole(id)) ids.push_back(int(*number));
    return ids;
}
