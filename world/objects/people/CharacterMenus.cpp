// The menus of the player's own character, of sellers and of those who come for a company.
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/ETalkSubject.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Talk.h"
#include "characters/people/guests/Seller.h"
#include "characters/people/relations/NPCController.h"
#include "characters/states/social/EventMiniGameController.h"
#include "data/DAOExcel.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Cloth_owned.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Company.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Decoration_owned.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Log.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/people/EFriendActions.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/makers/VideoRules.h"
#include "simulation/vidstar/FinishedWork.h"
#include "simulation/vidstar/ProgressController.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/HouseRules.h"
#include "world/objects/people/TPlayer.h"

// The ids of the options.
enum {
    recordVlog = 0,
    compose = 1,
    showRecipe = 843,
    publishVideo = 907,
    showOutfit = 908,
    buyConsole = 900,
    buyGame = 901,
    companyTalk = 991,
    blackMarket = 997,
    askGame = 10000,
    askSong = 10004,
    askRecipe = 10005
};

static bool IsUnlocked(ProgressController::ProgressElement element) {
    return Engine::Get()->progress->CheckProgressElement(element);
}

// ---- The player's own character
std::vector<MenuData> TPlayer::OwnOptions() const {
    std::vector<MenuData> options;
    const auto add = [&](std::string_view key, int action, const Refusal& refusal = {}) {
        options.push_back(Option(key, action).Unless(refusal));
    };
    const auto engine = Engine::Get();
    const VidstarController& vidstar = *engine->vidstar;
    if (Loader::Here().vlogs) {
        if (!targetPlayer->hasDoneVlog && IsUnlocked(ProgressController::ProgressElement::Vlog))
            add("_record_vlog", recordVlog, WhyNotFilm());
        return options;
    }
    if (!Loader::IsInHouse()) return options;
    const bool tutorial = Tutorial::IsRunning();
    const ChannelType channel = Engine::GetChannelType();
    if (engine->GetVideoToPublish(vidstar.GetID())) add("_player_pending_video_to_publish", publishVideo);
    if (channel == ChannelType::Music && !tutorial && VideoRules::CanMake(KindOf(VideoType::OriginalSong)))
        add(targetPlayer->GoesOnWith(EOrderActions::OA_CreateMusic) ? "continue_song" : "_crear_composicion",
            compose, RefuseIf(HouseRules::IsOrdered(EOrderActions::OA_CreateMusic), "refused_planned"));
    if (channel == ChannelType::Cocina && vidstar.hasRecetaReady &&
        Tutorial::IsFreeOr(EObjective::RecetaFinalizaCreacion))
        add("cook_colab_recipe_result", showRecipe);
    if (channel == ChannelType::Moda && vidstar.hasModaSetReady &&
        !Tutorial::IsActiveObjective(EObjective::SeleccionarColaborador_Video))
        add("moda_colab_moda_set_result", showOutfit);
    return options;
}

void TPlayer::ClickedPlayerChar(int action) {
    const auto engine = Engine::Get();
    switch (action) {
        case recordVlog:
            VideoOrder::AskToReplace(HouseRules::GetPlayer(), [self = platform::Ref(this)] {
                if (self) self->RecordVLog();
            });
            break;
        case compose:
            if (targetPlayer->GoesOnWith(EOrderActions::OA_CreateMusic))
                targetPlayer->EnqueueAction({EOrderActions::OA_CreateMusic, *targetPlayer});
            else
                Ui::ShowScreen(EPopup::CreateComposition);
            break;
        case publishVideo:
            Ui::ShowVideoResult(engine->GetVideoToPublish(engine->vidstar->GetID()).get());
            break;
        case showRecipe:
            Ui::ShowScreen(FinishedRecipe{engine->vidstar.get()});
            break;
        case showOutfit:
            engine->vidstar->ShowFinishedOutfit();
            break;
        default:
            break;
    }
}

// ---- Sellers
static bool IsRewardOwned(const Seller& seller) {
    if (seller.rewardCloth)
        return std::ranges::any_of(ClothDAO::GetOwneds(),
                                   [&](const auto* row) { return row->Id_cloth == seller.rewardCloth->Id; });
    return seller.rewardDeco && std::ranges::any_of(DecorationDAO::GetOwned(), [&](const auto* row) {
               return row->Id_decoration == seller.rewardDeco->Id;
           });
}

void TPlayer::CreateSellerMenu() {
    const Seller& seller = *targetPlayer->seller;
    const bool tasksDone = seller.IsTaskDone();
    if (seller.sellType < 1 || seller.sellType > 3) {
        if (tasksDone)
            Add("_disco_context_reclaim", blackMarket);
        else if (!IsRewardOwned(seller))
            Add("OA_Talk", blackMarket);
        return;
    }
    if (!seller.eventMinigameController.empty()) {
        const int subject = int(seller.eventMinigameController.front()->subject);
        Add(tasksDone ? "_disco_context_reclaim" : "OA_Talk",
            subject == int(ETalkSubject::BlackMarketConsole) ? buyConsole
            : subject == int(ETalkSubject::BlackMarketGame)  ? buyGame
                                                             : blackMarket);
        return;
    }
    if (!seller.consoleForSell) return;
    const std::int64_t id = seller.consoleForSell->Id;
    const std::string name =
        GamingGameLibraryDAO::getConsoleFullName(GamingPlatformDAO::GetConsoleEnumName(id));
    const auto forSale = GamingPlatformDAO::GetRetroNotOwned();
    const bool notOwned = std::ranges::any_of(forSale, [&](const auto* one) { return one->Id == id; });
    const auto offer = [&](std::string_view key, int action, ETalkSubject subject) {
        const std::string_view noRoom = Seller::WhyNoRoom(subject);
        MenuData& option = items_.emplace_back(LocaleManager::getLiteral(key, "name", name), action);
        option.icon = key;
        option.note = noRoom.empty() ? LocaleManager::getLiteral(
                                           "seller_wants_points", "n",
                                           LocaleManager::formatNumber(std::int64_t(Seller::scoreToBeat)))
                                     : LocaleManager::getLiteral(noRoom);
    };
    if (seller.sellType != 2 && notOwned)
        offer("_comprar_consola_name", buyConsole, ETalkSubject::BlackMarketConsole);
    if (seller.sellType != 1) offer("_comprar_juego_para", buyGame, ETalkSubject::BlackMarketGame);
}

// ---- Companies

namespace {

// What the player can ask a company's person for, once.
struct Gift {
    SceneKind::Present place;
    ETalkSubject subject;
    std::string_view key;
    int option;
    bool TPlayer::* isAsked;
};
constexpr Gift gifts[] = {{SceneKind::Present::Game, ETalkSubject::GamePresentation,
                           "_special_action_ask_game", askGame, &TPlayer::ask_game},
                          {SceneKind::Present::Song, ETalkSubject::FreeSong, "_special_action_ask_song",
                           askSong, &TPlayer::ask_song},
                          {SceneKind::Present::Recipe, ETalkSubject::FreeReceta,
                           "cook_special_action_ask_receipt", askRecipe, &TPlayer::ask_receta}};

}  // namespace

void TPlayer::CreateCompanyNPCMenu() {
    if (IsUnlocked(ProgressController::ProgressElement::VideoInterview)) AddInterview(WhyNotFilm());
    Add("OA_Talk", companyTalk);
    for (const Gift& gift : gifts) {
        if (Loader::Here().present != gift.place || First().*gift.isAsked) continue;
        const auto asksForIt = [&](const auto& order) {
            return order->targetPlayer == targetPlayer && order->talkSubject == gift.subject;
        };
        Add(gift.key, gift.option, true,
            RefuseIf(std::ranges::any_of(HouseRules::GetPlayer().actionQueue, asksForIt), "refused_planned"));
    }
}

void TPlayer::NoteAsked(ETalkSubject subject) {
    for (const Gift& gift : gifts)
        if (gift.subject == subject) First().*gift.isAsked = true;
}

void TPlayer::TalkForCompany() {
    targetPlayer->HideAlertSign();
    switch (Engine::GetChannelType()) {
        case ChannelType::Gaming:
            TalkAbout(ETalkSubject::Game);
            break;
        case ChannelType::Music:
            TalkAbout(ETalkSubject::Song);
            break;
        case ChannelType::Cocina:
            TalkAbout(ETalkSubject::CookingChannel);
            break;
        case ChannelType::Moda:
            TalkAbout(ETalkSubject::FashionChannel);
            break;
        default:
            break;
    }
    for (const DAO::Company* company : CompanyDAO::UnlockedCompanies())
        if (company->Id_npc == targetPlayer->vidstarID) return CompanyDAO::UnlockCompany(company->Id_company);
}

void TPlayer::TalkAbout(ETalkSubject subject, int adequacy) {
    Engine::Get()->npc->PerformAction(&HouseRules::GetPlayer(), targetPlayer.Get(), EFriendActions::Talk,
                                      this, friendRow, subject, adequacy);
}

void TPlayer::Choose(int action) {
    switch (action) {
        case buyConsole:
            return TalkAbout(ETalkSubject::BlackMarketConsole);
        case buyGame:
            return TalkAbout(ETalkSubject::BlackMarketGame);
        case interview:
            return VideoOrder::AskToReplace(HouseRules::GetPlayer(), [self = platform::Ref(this)] {
                if (self) self->RecordInterview();
            });
        case blackMarket:
            platform::LogInfo("Black market cloth");
            return TalkAbout(ETalkSubject::BlackMarket);
        case askGame:
            return TalkAbout(ETalkSubject::GamePresentation);
        case askSong:
            return TalkAbout(ETalkSubject::FreeSong);
        case askRecipe:
            return TalkAbout(ETalkSubject::FreeReceta);
        case startTalk:
            if (auto* talk = targetPlayer->GetObject().GetComponent<AI_Talk>()) talk->Ask();
            return;
        case talkToStoryNpc:
            return TalkAbout(ETalkSubject::NPCEventStory);
        default:
            break;
    }
    if (ChooseInFriendMenu(action)) return;
    if (IsFromCompany())
        TalkForCompany();
    else
        DoWithFriend(EFriendActions(action));
}
