#include "simulation/vidstar/ProgressController.h"

#include <algorithm>
#include <limits>

#include "data/DAOExcel.h"
#include "data/tables/Event.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Talent_tree.h"
#include "data/tables/Technology_item.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/NarrativaModa.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/vidstar/TalentTree.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;

namespace {

// Has the player reached the level at which this talent can be learned?
bool HasLevelOf(TalentTree::TalentType type) {
    const auto engine = Engine::Get();
    const auto& tree = engine->talentController->talentTree;
    if (!tree) return false;
    const auto talent = tree->talentsData.find(type);
    return talent != tree->talentsData.end() &&
           engine->vidstar->mainLevel >= talent->second.conditions.requirementLevel;
}

// Does the player own the newest phone that the story has unlocked, and is its level at least `fromLevel`?
bool HasNewestPhone(int fromLevel) {
    int newest = 0;
    for (const DAO::Technology_item* phone : TechnologyDAO::GetActiveMobiles())
        if (phone->Model_level <= 3) newest = std::max(newest, int(phone->Model_level));
    return newest >= fromLevel && TechnologyDAO::IsMobileOwned(TechnologyDAO::EMobiles(newest));
}

bool CanMove(int house, int level) {
    static constexpr std::array<int, 5> levels{5, 10, 20, 30, 50};
    return house >= 0 && house < int(levels.size()) && level >= levels[std::size_t(house)];
}

bool HasChannel(ChannelType type) {
    return ChannelDAO::getChannel(type) != nullptr;
}

}  // namespace

bool ProgressController::CheckProgressElement(ProgressElement element) {
    const auto engine = Engine::Get();
    const int level = engine->vidstar->mainLevel, house = engine->current_house;
    switch (element) {
        using enum ProgressElement;
        using TalentType = TalentTree::TalentType;
        case DecoShop:
        case ClothShop:
        case TechShop:
            return true;
        case NextHome:
            return CanMove(house, level);
        case MaxHome:
            if (level < GetHouseMaxLevel()) return false;
            if (popupAvisoNoMasXp_porSesion < house) {
                popupAvisoNoMasXp_porSesion = house;
                ShowRivalPopup("_title_max_lvl_house", "_desc_max_lvl_house");
            }
            return true;
        case VideoReview:
            return level > 8;
        case VideoTutorials:
            return level > 11;
        case FoodShop:
            return house > 0;
        case GamesShop:
        case ConsolesShop:
            return HasChannel(ChannelType::Gaming);
        case CookShop:
            return HasChannel(ChannelType::Cocina);
        case MusicShop:
            return HasChannel(ChannelType::Music);
        case ModaShop:
            return HasChannel(ChannelType::Moda);
        case ModaShopWorkshops:
            return HasChannel(ChannelType::Moda) && house >= 1 &&
                   engine->narrativa->IsPasoCompleted(
                       int(NarrativaModa::EPaso::Casa2_BlackberryPublicaciones));
        case MobileMuro:
        case MobileFollow:
            return HasNewestPhone(1);
        case MobileSelfie:
            return HasNewestPhone(2);
        case NewColaborator:
            return int(Game::instance->player.size()) < house - 1;
        case VideoInterview:
            return HasLevelOf(TalentType::Interview);
        case Vlog:
            return HasLevelOf(TalentType::Vlog);
        case Hashtag:
            return HasLevelOf(TalentType::Hashtag);
        case ActividadParaLaCaridad:
            return HasLevelOf(TalentType::ParaLaCaridad);
        case ActividadConEstilo:
            return HasLevelOf(TalentType::ConEstilo);
        case ActividadReferralMarketing:
            return HasLevelOf(TalentType::ReferalMarketing);
        case ActividadAmistades:
            return HasLevelOf(TalentType::AmistadesMarket);
        case ModerarComentarios:
            return HasLevelOf(TalentType::ModerarComentarios);
        case Disco:
            return firstDisco || house > 0;
        case Cinema:
            return firstCinema || house > 0;
        case VideoFirstImpresions:
        case InfoParty:
        case VideoTAGs:
        case Noctambulo:
            return false;
    }
    return false;
}

static int CapOf(int house) {
    const auto& balance = *DAOExcel::Game_balance;
    switch (house) {
        case 0:
            return int(balance.house_level_cap_1->Value);
        case 1:
            return int(balance.house_level_cap_2->Value);
        case 2:
            return int(balance.house_level_cap_3->Value);
        case 3:
            return int(balance.house_level_cap_4->Value);
        default:
            return int(balance.house_level_cap_5->Value);
    }
}

int ProgressController::GetHouseMaxLevel() const {
    const int house = Engine::Get()->current_house;
    return house >= 0 && house <= 4 ? CapOf(house) : std::numeric_limits<int>::max();
}

int ProgressController::GetHouseMaxLevelById(int house) const {
    if (house < 0 || house > 5) return 0;
    return house == 5 ? 100 : CapOf(house);
}

static bool WasAt(EventDAO::EType type) {
    return std::ranges::any_of(EventDAO::GetAllEventsByType(type),
                               [](const DAO::Event* event) { return event->Assisted == 1; });
}

void ProgressController::CheckBDProgress() {
    firstCinema = firstCinema || WasAt(EventDAO::EType::Cine);
    firstDisco = firstDisco || WasAt(EventDAO::EType::Disco);
}

void ProgressController::ShowProgress(int newLevel) {
    if (newLevel == 2) return ShowRivalPopup("_nuevo_nivel_title", "tutorial_cambio_nivel");
    if (newLevel == 3) return ShowRivalPopup("_nuevo_nivel_title", "tutorial_nuevo_talento");
    if (newLevel == 4) {
        Tutorial::StartPostTutorial(PostTutorial::Decoracion);
        return;
    }
    if (newLevel < 5) return;
    const auto brings = [&](TalentTree::TalentType type) {
        const auto talent = DAOExcel::Talent_tree->getByid(int(type));
        return talent && talent->Req_level == newLevel;
    };
    if (brings(TalentTree::TalentType::Interview))
        ShowRivalPopup("_title_new_video_interview", "_desc_new_video_interview");
    else if (brings(TalentTree::TalentType::Lazy))
        ShowRivalPopup("_title_new_talent_lazy", "_desc_new_talent_lazy");
    else if (brings(TalentTree::TalentType::Vlog))
        ShowRivalPopup("_title_new_video_vlog", "_desc_new_video_vlog");
}

// The player's future self says the text, not a rival.
void ProgressController::ShowRivalPopup(std::string_view titleKey, std::string_view descriptionKey) {
    if (!Ui::Exists()) return;
    Ui::Say({.title = LocaleManager::getLiteral(titleKey),
             .text = LocaleManager::getLiteral(descriptionKey),
             .speaker = Engine::Get()->narrativa->GetOldMeController().Get()});
}
