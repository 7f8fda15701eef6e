#include "characters/people/guests/Seller.h"

#include <algorithm>
#include <cmath>

#include "characters/avatar/ClothPictures.h"
#include "characters/camera/OutlineObject.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Talk.h"
#include "characters/states/social/EventMiniGameController.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Decoration_item.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_genre.h"
#include "data/tables/Gaming_platform.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "services/interface/Ui.h"
#include "services/online/Logros.h"
#include "services/texts/AnyKey.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DecorationDAO.h"
#include "simulation/market/DeliveryDataDAO.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/video/studio/CaratulaGenerator.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/FindThing.h"
#include "world/objects/furniture/TRecreativa.h"
#include "world/places/Presentacio.h"

using namespace platform;
using Task = EventMiniGameController;

COMPONENT(Seller)

Seller::Seller() = default;
Seller::~Seller() = default;

namespace {

constexpr std::int64_t noRealGenre = 13;

std::string Words(std::string_view key) {
    return LocaleManager::getLiteral(key);
}

struct Ware {
    std::string name;
    std::string_view kind;  // how the keys of its texts end
    float price = 0;
    Ui::Sprite picture;
};

float PriceOf(const Ware& ware) {
    return std::nearbyint(ware.price);
}
std::string Dollars(const Ware& ware) {
    return LocaleManager::formatMoney(PriceOf(ware), 0);
}

// Empty if the seller has nothing of that kind.
std::optional<Ware> FindWare(const Seller& seller, ETalkSubject subject) {
    if (subject == ETalkSubject::BlackMarketGame) {
        if (const DAO::Gaming_game* game = seller.gameForSell)
            return Ware{game->Name, "game", float(game->Price), seller.caratulaGameForSell};
    } else if (subject == ETalkSubject::BlackMarketConsole) {
        if (const DAO::Gaming_platform* console = seller.consoleForSell)
            return Ware{
                GamingGameLibraryDAO::getConsoleFullName(GamingPlatformDAO::GetConsoleEnumName(console->Id)),
                "console", GamingGameLibraryDAO::GetConsolePrice(*console, Engine::Get()->current_day),
                GamingPlatformDAO::GetPlatformImage(*console)};
    } else if (const DAO::Decoration_item* deco = seller.rewardDeco) {
        return Ware{DecorationDAO::GetItemName(*deco), "deco", float(deco->Price),
                    AssetsLoader::Instance().GetImage(deco->Image_path).sprite};
    } else if (const DAO::Cloth_item* cloth = seller.rewardCloth) {
        return Ware{Words(cloth->Title), "cloth", ClothDAO::GetClothPrice(*cloth), seller.photoOfCloth};
    }
    return {};
}

void ShowTask(const Seller& seller, const std::string& below, Ui::Sprite picture, Ui::Result closed = {}) {
    Ui::Say({.title = Words("_disco_blackmarket_intro_title"),
             .text = seller.eventMinigameController.front()->GetMiniMisisonName() + "\n" + below,
             .face = seller.Body().vidstar.Get(),
             .picture = std::move(picture),
             .answered = std::move(closed)});
}

void LetSellerGo(const Ref<Seller>& seller) {
    AI_Talk* talk = seller ? seller->GetObject().GetComponent<AI_Talk>() : nullptr;
    if (!talk) return;
    talk->CancelTalk();
    talk->once = false;
}

// ---------------------------------------------------------------- the first talk

void PointAtTheMachine() {
    const TRecreativa* machine = FindThing<TRecreativa>();
    if (OutlineObject* outline = machine ? machine->GetObject().FindComponent<OutlineObject>() : nullptr)
        outline->SetTutorialOutline(-1);
}

void SetTask(Seller& seller, ETalkSubject subject) {
    const bool sellsGames = seller.sellType >= 1 && seller.sellType <= 3;
    if (!sellsGames && (seller.sellType != 0 || seller.completedQuest >= seller.questNumber)) return;
    Task& task = *seller.eventMinigameController.emplace_back(std::make_unique<Task>());
    task.subject = sellsGames ? subject : ETalkSubject::BlackMarket;
    if (!sellsGames) return task.GenerateRandom();
    task.SetupMinigame(Task::MinigameType::PlayeMinigame, Seller::scoreToBeat);
    seller.Body().maxMinigameScoreInScene = 0;
    PointAtTheMachine();
}

void ShowOffer(const Seller& seller, ETalkSubject subject) {
    const std::optional<Ware> ware = FindWare(seller, subject);
    if (!ware || seller.eventMinigameController.empty()) return;
    const std::string offer = LocaleManager::getLiteral(
        Join("_disco_blackmarket_offer_item_down_", ware->kind), "name", ware->name);
    ShowTask(seller, offer + "\n" + LocaleManager::Labelled(Words("price"), Dollars(*ware)), ware->picture);
}

void MakeOffer(Seller& seller, ETalkSubject subject) {
    Ui::Say({.title = Words("_disco_blackmarket_intro_title"),
             .text = Words(AnyKey("_disco_blackmarket_intro_des_", 1, 3)),
             .face = seller.Body().vidstar.Get()});
    if (subject == ETalkSubject::BlackMarket && seller.rewardCloth)
        return ClothPictures::Instance().Get(*seller.rewardCloth, "", "",
                                             [waiting = Ref<Seller>(seller)](Ui::Sprite photo) {
                                                 if (!waiting) return;
                                                 waiting->photoOfCloth = std::move(photo);
                                                 ShowOffer(*waiting, ETalkSubject::BlackMarket);
                                             });
    if (subject != ETalkSubject::BlackMarketGame || !seller.consoleForSell) return ShowOffer(seller, subject);
    GamingGameLibraryDAO::Genres genres = GamingGameLibraryDAO::Generes();
    std::erase_if(genres, [](const DAO::Gaming_genre* genre) { return genre->Id == noRealGenre; });
    seller.gameForSell = GamingGameLibraryDAO::GenerateNewRandomgame(
        *seller.consoleForSell, Engine::Get()->current_day, genres, Engine::GetSavegame(), -1);
    if (!seller.gameForSell) return;
    CaratulaGenerator::Instance().GetCaratulaForGame(*seller.gameForSell,
                                                     [waiting = Ref<Seller>(seller)](Ui::Sprite cover) {
                                                         if (!waiting) return;
                                                         waiting->caratulaGameForSell = std::move(cover);
                                                         ShowOffer(*waiting, ETalkSubject::BlackMarketGame);
                                                     });
}

// ---------------------------------------------------------------- the sale

bool HasRoomFor(ETalkSubject subject) {
    const std::string_view reason = Seller::WhyNoRoom(subject);
    if (reason.empty()) return true;
    Ui::Say({.title = Words(reason),
             .text = subject == ETalkSubject::BlackMarketGame ? GamingGamesOwnedDAO::HowToMakeRoom()
                                                              : Words("_shop_no_console_space_text"),
             .face = Narrativa::GetVidstarController().Get()});
    return false;
}

// Removes the tasks for this console from all sellers, and the alert sign of those who sell nothing else.
void EndSaleOf(const DAO::Gaming_platform& console) {
    constexpr int sellsNothingElse = 1;
    for (Seller* one : World::Get().FindComponents<Seller>()) {
        if (one->consoleForSell != &console) continue;
        std::erase_if(one->eventMinigameController,
                      [](const auto& task) { return task->subject == ETalkSubject::BlackMarketConsole; });
        if (one->sellType == sellsNothingElse) one->Body().HideAlertSign();
    }
}

void HandOverConsole(const DAO::Gaming_platform& console, float today) {
    GamingPlatformDAO::PurchaseConsole(console.Id, 0);
    DeliveryDataDAO::AddConsoleDelivery(console.Id, 0, today);
    EndSaleOf(console);
    if (const auto* fair = dynamic_cast<Presentacio*>(Game::instance->place.Get()))
        for (const auto& stand : fair->consoleStands) stand->SetActive(false);
    Logros::Unlock(LogroID::ACH_RETRO);
}

void HandOver(Seller& seller, ETalkSubject subject) {
    const float today = Engine::Get()->current_day;
    seller.eventMinigameController.clear();
    ++seller.completedQuest;
    if (subject == ETalkSubject::BlackMarketConsole) return HandOverConsole(*seller.consoleForSell, today);
    if (subject == ETalkSubject::BlackMarketGame) {
        DeliveryDataDAO::AddGameDelivery(*seller.gameForSell, today);
        GamingGamesOwnedDAO::AddPurchasedGame(seller.gameForSell->Id, PuchaseState::Delivering);
    } else if (seller.rewardDeco) {
        DecorationDAO::AddOwned(seller.rewardDeco->Id, PuchaseState::Purchased);
    } else {
        ClothDAO::AddPurchaseCloth(seller.rewardCloth->Id);
    }
    seller.Body().HideAlertSign();
}

void Sell(Seller& seller, ETalkSubject subject, float price) {
    if (seller.eventMinigameController.empty()) return;  // sold already
    if (Engine::Get()->SpendMoney(price)) return HandOver(seller, subject);
    Ui::Say({.title = Words("_no_money_black_market"),
             .text = Words("_no_money_black_market_desc"),
             .face = Engine::Get()->vidstar.get()});
}

void LookAtTask(Seller& seller, ETalkSubject subject) {
    const Ref<Seller> kept = seller;
    const std::optional<Ware> ware = FindWare(seller, subject);
    if (!ware) return;
    if (!seller.IsTaskDone())
        return ShowTask(seller, Words("_disco_blackmarket_hurry"), ware->picture,
                        [kept](bool) { LetSellerGo(kept); });
    Ui::Say({.title = Words("_disco_blackmarket_offer_complete_title"),
             .text = LocaleManager::getLiteral("_disco_blackmarket_offer_complete", "name", ware->name,
                                               "price", Dollars(*ware)),
             .face = seller.Body().vidstar.Get(),
             .picture = ware->picture,
             .yes = Words("purchase"),
             .no = LocaleManager::getLiteral("no_history"),
             .answered = [kept, subject, price = PriceOf(*ware)](bool accepted) {
                 if (!kept || (accepted && !HasRoomFor(subject))) return;
                 if (accepted) Sell(*kept, subject, price);
                 LetSellerGo(kept);
             }});
}

}  // namespace

PlayerStateManager& Seller::Body() const {
    return GetObject().NeedComponent<PlayerStateManager>();
}

bool Seller::HasCompletedMarketMiniMissions() const {
    return !eventMinigameController.empty() &&
           std::ranges::all_of(eventMinigameController, [](const auto& task) { return task->IsComplete(); });
}

std::string_view Seller::WhyNoRoom(ETalkSubject subject) {
    if (subject == ETalkSubject::BlackMarketGame && GamingGamesOwnedDAO::FreeGamesSpace() < 1)
        return "_shop_no_game_space_title";
    if (subject == ETalkSubject::BlackMarketConsole && GamingPlatformDAO::FreeConsolesSpace() < 1)
        return "_shop_no_console_space_title";
    return {};
}

bool Seller::IsTaskDone() const {
    const bool isForPoints = !eventMinigameController.empty() &&
                             eventMinigameController.front()->type == Task::MinigameType::PlayeMinigame;
    return isForPoints ? Body().maxMinigameScoreInScene >= scoreToBeat : HasCompletedMarketMiniMissions();
}

void Seller::Talk(ETalkSubject subject) {
    if (!eventMinigameController.empty()) return LookAtTask(*this, subject);
    if (!HasRoomFor(subject)) return;  // else the player would do the task for nothing
    SetTask(*this, subject);
    MakeOffer(*this, subject);
}
