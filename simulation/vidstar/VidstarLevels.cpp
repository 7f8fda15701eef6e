// Experience, levels and talent points.
#include <cmath>

#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Talent_tree.h"
#include "data/tables/Talent_tree_owned.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/scene/Game.h"
#include "simulation/video/cards/CardsDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/ProgressController.h"
#include "simulation/vidstar/TalentTree.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;

// ---- The experience that each level takes.

static std::int64_t CurveAt(std::int64_t level) {
    const float x = float(level - 1) * VidstarController::experience_multiplier;
    return std::int64_t(std::nearbyint(std::pow(x, VidstarController::experience_exponent) *
                                       VidstarController::experience_base));
}

static std::int64_t LastStep() {  // the experience for each level above 100
    constexpr std::int64_t last = VidstarController::experience_level_constant;
    static const std::int64_t step = CurveAt(last) - CurveAt(last - 1);
    return step;
}

std::int64_t VidstarController::getExperienciePerLevel(std::int64_t level) {
    constexpr std::int64_t last = experience_level_constant;
    if (level <= 1) return 1;
    return std::max<std::int64_t>(
        1, level <= last ? CurveAt(level) : CurveAt(last) + LastStep() * (level - last));
}

int VidstarController::getLevel(float experience) {
    const std::int64_t last = CurveAt(experience_level_constant);
    std::int64_t surplus = 0;
    if (experience > float(last)) {
        surplus = std::int64_t(experience) - last;
        experience = float(last);
    }
    if (experience <= 0) return 1;
    int level = int(std::floor(std::pow(experience / experience_base, 1 / experience_exponent) /
                               experience_multiplier)) +
                1;
    if (surplus >= 1) level += int(std::nearbyint(float(surplus) / float(LastStep())));
    return std::max(level, 1);
}

std::int64_t VidstarController::getExperecienceLevelPercent(std::int64_t level, std::int64_t percent) {
    return (getExperienciePerLevel(level + 1) - getExperienciePerLevel(level)) * percent / 100;
}

// ---- Gaining experience.

// True for a teammate who has reached the player's level. Until the player reaches a higher one, the teammate
// learns nothing from making videos for the player.
bool VidstarController::IsAsGoodAsPlayer() const {
    const auto engine = Engine::Get();
    return engine->collaborators->GetContract(GetID()) && mainLevel >= engine->vidstar->mainLevel;
}

void VidstarController::AddMainExp(float amount) {
    const auto engine = Engine::Get();
    if (IsAsGoodAsPlayer()) return;
    if (engine->progress->CheckProgressElement(ProgressController::ProgressElement::MaxHome)) return;
    data->Main_exp += std::max(amount, 0.0f);
    if (engine->collaborators->GetContract(GetID()))
        data->Main_exp = std::min(data->Main_exp, engine->vidstar->data->Main_exp);
    UpdateMainLevel();
    Ui::RefreshExperience();
}

void VidstarController::AddVideoExp(VideoMaker& video) {
    if (IsAsGoodAsPlayer() ||
        Engine::Get()->progress->CheckProgressElement(ProgressController::ProgressElement::MaxHome))
        return;
    const float views = float(video.data->Views);
    if (views <= 0) return;
    if (video.channelType == ChannelType::Gaming) data->Gaming_exp += views;
    AddMainExp(views);
    const float votes = float(video.data->Likes + video.data->Dislikes);
    checkMotivationVideoPublished(votes > 0 ? float(video.data->Likes) / votes : 0);
}

static float& ExperienceIn(DAO::Vidstar& row, ChannelType type) {
    switch (type) {
        case ChannelType::Moda:
            return row.Fashion_exp;
        case ChannelType::Life:
            return row.Life_exp;
        case ChannelType::Cocina:
            return row.Cooking_exp;
        case ChannelType::Music:
            return row.Music_exp;
        default:
            return row.Gaming_exp;
    }
}

void VidstarController::incVidstarChannelExperience(DAO::Vidstar& row, ChannelType type, float amount) {
    if (type == ChannelType::Undefined) return;
    const auto engine = Engine::Get();
    if (engine && engine->collaborators->GetContract(row.Id)) {
        amount = std::min(amount, engine->vidstar->data->Main_exp - row.Main_exp);
        if (amount <= 0) return;
    }
    ExperienceIn(row, type) += amount;
    const float sum = row.Gaming_exp + row.Cooking_exp + row.Life_exp + row.Music_exp + row.Fashion_exp;
    if (sum > 0 && sum > row.Main_exp) row.Main_exp = sum;
}

float VidstarController::GetCurrentMainExp() const {
    return data->Main_exp;
}
int VidstarController::getChannelLevel(ChannelType) const {
    return int(data->Main_level);
}
int VidstarController::getVidstarChannelLevel(const DAO::Vidstar& row, ChannelType) {
    return int(row.Main_level);
}

// ---- Levels.

void VidstarController::UpdateMainLevel() {
    const bool wentUp = UpdateVidstarMainLevel(*data);
    mainLevel = int(data->Main_level);
    talentPoints = int(data->Talent_points);
    if (!wentUp || !IsPlayer()) return;
    Engine::Get()->talentController->OnLevelUp();
    DAO::SaveNumber(CardsDAO::cards_unread,
                    CardsDAO::GetNumCardsOnLevel(mainLevel) - CardsDAO::GetNumCardsOnLevel(mainLevel - 1));
}

static void TellOfTalentPoint() {
    constexpr auto type = News::EType::TALENT_POINT;
    if (Ui::IsTold(type)) return;
    News news(type);
    news.title = LocaleManager::getLiteral("_notification_progress_talent_title");
    news.des = LocaleManager::getLiteral("_notification_progress_talent_desc", "channel",
                                         ChannelDAO::GetChannelTypeName(Engine::GetChannelType()));
    news.waitTime = 0;
    news.on_top = true;
    news.color = News::eventcolor::yellow;
    Ui::Tell(std::move(news));
}

// If the new level is odd, gives a talent point for each level gained, as long as there are talents left to
// learn. The limit for unspent points is the number of odd levels so far minus that of learned talents.
static void GiveTalentPoints(DAO::Vidstar& row, int from, int to) {
    if (to % 2 == 0) return;
    const auto& tree = Engine::Get()->talentController->talentTree;
    const int learned = tree ? tree->GetUnlockedTalentsAmount(Engine::GetChannelType()) : 0;
    for (int level = from + 1; level <= to; ++level) {
        if (!VidstarController::canGetMoreTalentPoints()) return;
        row.Talent_points =
            std::min<std::int64_t>(row.Talent_points + 1, std::max(0, (to + 1) / 2 - learned));
        TellOfTalentPoint();
    }
}

bool VidstarController::UpdateVidstarMainLevel(DAO::Vidstar& row) {
    const int level = getLevel(row.Main_exp), before = int(row.Main_level);
    const auto engine = Engine::Get();
    const bool wentUp = engine && row.Player_controlled == 0 && level >= 2 && before < level;
    if (wentUp) GiveTalentPoints(row, before, level);
    row.Main_level = level;
    row.Gaming = getLevel(row.Gaming_exp);
    row.Cooking = getLevel(row.Cooking_exp);
    row.Music = getLevel(row.Music_exp);
    row.Fashion = getLevel(row.Fashion_exp);
    row.Life = getLevel(row.Life_exp);
    if (!wentUp) return false;
    engine->progress->ShowProgress(level);
    Ui::ShowLevelNotification();
    if (Game::instance)
        if (const auto body = Game::instance->GetPlayerInSceneWithId(row.Id)) body->TriggerLevel();
    return true;
}

void VidstarController::ForceMaxLevel(int level) {
    float experience = float(getExperienciePerLevel(level));
    constexpr float asSaved = 1 - 1e-6f;  // a save may round down, which must not cost the level
    while (getLevel(experience * asSaved) < level) experience += float(getExperecienceLevelPercent(level, 1));
    data->Main_exp = ExperienceIn(*data, Engine::GetChannelType()) = experience;
    data->Gaming = data->Cooking = data->Music = data->Fashion = data->Life = data->Main_level = level;
    mainLevel = level;
    data->Scripting = data->Acting = data->Sound = data->Editing = data->Effects =
        std::clamp(float(level), 1.0f, 100.0f);
}

// ---- Talent points.

bool VidstarController::spendTalent() {
    if (talentPoints <= 0 || data->Talent_points <= 0) return false;
    --talentPoints;
    --data->Talent_points;
    Save();
    Ui::RefreshAlerts();
    return true;
}

bool VidstarController::canGetMoreTalentPoints(int) {
    std::int64_t total = 0, owned = 0;
    for (const DAO::Talent_tree* talent : TalentTreeController::getChannelTalents()) {
        total += talent->Num_ranks - talent->Rank_initial;
        for (const DAO::Talent_tree_owned* row : DAOExcel::Talent_tree_owned->fill())
            if (row->Id_talent == talent->Id && row->Id_savegame == Engine::savegame) {
                owned += row->Rank;
                break;
            }
    }
    return Engine::Get()->vidstar->talentPoints + owned < total;
}

void VidstarController::AddPersonalityPoint(std::int64_t points) {
    Engine::Get()->AddPersonalityPoint(points);
}
