// Buys what makes the next videos better, such as games, songs, instruments and parts for the computer.
#include "tests/whole_game/Shopping.h"

#include <array>

#include "data/tables/Music_song.h"
#include "platform/core/Text.h"
#include "platform/core/Time.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Stars.h"
#include "platform/ui/widgets/Tag.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "tests/whole_game/GameSense.h"
#include "tests/whole_game/Habit.h"
#include "tests/whole_game/Self.h"
#include "tests/whole_game/Touch.h"
#include "ui/shops/gaming/UIGameItemBox.h"
#include "ui/shops/music/UISongListHolder.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"

using namespace platform;

namespace {

// Rates a thing by its price, but a game by how much viewers want to see it.
float WorthOf(const UIGenericShopItemBox& box) {
    return dynamic_cast<const UIGameItemBox*>(&box) ? GameSense::WorthOf(box.title->text.Get()) : box.price;
}

UIGenericShopItemBox* BestUpTo(float budget) {
    UIGenericShopItemBox* best = nullptr;
    for (UIGenericShopItemBox* box : Touch::Usable<UIGenericShopItemBox>())
        if (box->price > 0 && box->price <= budget && Touch::CanClick(box->button->GetObject()) &&
            (!best || WorthOf(*box) > WorthOf(*best)))
            best = box;
    return best;
}

}  // namespace

static Routine Enter(std::string shop) {
    constexpr double longestWalk = 40;  // seconds, because somebody else may be at the computer
    co_await Touch::Choose(Touch::Computer(), {"Go shopping"});
    for (const double end = Time::RealNow() + longestWalk;
         Touch::HasChosen() && !Touch::CanClick(shop) && Time::RealNow() < end;) {
        co_await Touch::Click("All right");  // close news, because they stop the walk
        co_await RealSeconds(.3);
    }
    co_await Touch::ClickInTurn({std::move(shop)});
    co_await RealSeconds(.5);
}
static Routine LeaveShops() {
    co_await RealSeconds(.5);
    co_await Touch::Click("All right");
    co_await Touch::Click("Browser/Panel/Panel/Close");
    co_await RealSeconds(.5);
}

Routine Buy(std::string shop, float budget, std::vector<std::string> way) {
    co_await Enter(shop);
    co_await Touch::ClickInTurn(way);
    if (const UIGenericShopItemBox* thing = BestUpTo(budget))
        co_await Touch::Click(thing->button->GetObject());
    co_await LeaveShops();
}

// How many games to buy, so that the player and each teammate have one that viewers still want to see.
static int MissingGames() {
    return Engine::Get()->collaborators->Number() + 1 - GameSense::CountFresh();
}
static bool IsRich() {
    return Self::Spare() > 3000;
}
// Buys popular games, or the newest ones if there is much money.
static Routine BuyGames(float budget) {
    constexpr int most = 4;
    constexpr float cheap = .05f;  // part of the spare money, for each further game
    const int wanted = IsRich() ? most : std::clamp(MissingGames(), 1, most);
    co_await Enter("Pixel Barn");
    co_await Touch::ClickInTurn({IsRich() ? "New" : "Hot"});
    co_await Touch::ScrollUntil([budget] { return BestUpTo(budget) != nullptr; });
    for (int games = 0; games < wanted; ++games) {
        const UIGenericShopItemBox* game =
            BestUpTo(games == 0 ? budget : std::min(budget, Self::Spare() * cheap));
        if (!game) break;
        co_await Touch::Click(game->button->GetObject());
        co_await RealSeconds(.5);
    }
    co_await LeaveShops();
}

Routine BuyIngredients(std::vector<std::string> list) {
    co_await Enter("The Honest Onion");
    for (const std::string& wanted : list) {
        const auto find = [&wanted]() -> const UIGenericShopItemBox* {
            for (const UIGenericShopItemBox* box : Touch::Shown<UIGenericShopItemBox>())
                if (box->title->text.Get() == wanted && Touch::CanClick(box->button->GetObject())) return box;
            return nullptr;
        };
        // Open another tab and come back, so that the list begins from the top.
        co_await Touch::ClickInTurn({"New", "All"});
        co_await Touch::ScrollUntil([&find] { return find() != nullptr; });
        if (const auto* box = find()) co_await Touch::Click(box->button->GetObject());
        co_await RealSeconds(.3);
    }
    co_await LeaveShops();
}

// Buys the best song that isn't too expensive. Radio stations sell the songs, so follow one first.
static Routine BuySong(float budget) {
    co_await Enter("Hum & Buy");
    if (!Touch::CanClick("Slot1/Full")) co_await Touch::ClickInTurn({"Slot1/Free/Add", "Follow"});
    co_await Touch::ClickInTurn({"See songs"});
    co_await RealSeconds(1);
    const UISongFacts* best = nullptr;
    const auto worth = [](const UISongFacts& song) {
        return ToNumber(song.trend->ShownText()).value_or(0) + 10 * song.stars->count;
    };
    for (const UISongFacts* song : Touch::Usable<UISongListHolder>())
        if (Touch::CanClick(song->price->GetObject()) &&
            MusicLibraryDAO::GetShopPrice(*song->song) <= budget && (!best || worth(*song) > worth(*best)))
            best = song;
    if (best) co_await Touch::Click(best->price->GetObject());
    co_await LeaveShops();
}

// Buys an instrument of another family each time, because a band needs different ones.
static Routine BuyInstrument(float budget) {
    constexpr std::array families{"Guitars", "Keys", "Drums", "Basses", "Voice"};
    static std::size_t next = 0;
    return Buy("Twang Town", budget, {families[next++ % families.size()]});
}

// Buys a part, but first waits while the computer renders or uploads, because the shop sells no parts then.
static Routine BuyPart(float budget) {
    const auto isAtWork = [] {
        const auto computer = FindThing<TComputer>(
            [](const TComputer& one) { return one.GetObject().name == Touch::Computer(); });
        return computer && Game::instance->IsComputerRenderingOrUploading(*computer);
    };
    // Stop waiting if news appear, because they stop the clock, and so the computer's work.
    for (int seconds = 0; seconds < 60 && isAtWork() && Self::IsFree(); ++seconds) co_await RealSeconds(1);
    if (Self::IsFree()) co_await Buy("Gizmo Goose", budget);
}

// Says if a computer is broken and there is money for its repair. A broken one can't make videos.
static bool IsComputerWorn() {
    const auto worn = TComputer::GetComputersBroken();
    return worn && Self::IsFree() && Engine::Get()->Money() > worn->GetRepairCost();
}
static Routine Repair() {
    return Touch::Choose(TComputer::GetComputersBroken()->GetObject().name, {"Repair*"});
}

// The concert on the Moon needs five instruments, one for each musician.
static bool LacksInstrumentsForTheMoon() {
    return Engine::Get()->narrativa->IsVisualObjectiveActive(EObjetivo::Casa6ConciertoEspacial) &&
           InstrumentDAO::GetPhysicalOwnedInstruments(PuchaseState::Purchased).size() < 5;
}

Habits Shopping() {
    const auto has = [](float money) { return Self::HasTime() && Self::Spare() > money; };
    const auto makes = [](ChannelType type) { return Engine::GetChannelType() == type; };
    // While the player saves money for something, spend only half as much.
    const auto budget = [](float share) { return Self::Spare() * (Self::IsSaving() ? share / 2 : share); };
    return {
        {"repair a computer", IsComputerWorn, Repair, 60},
        {"buy a song", [=] { return makes(ChannelType::Music) && has(15); },
         [=] { return BuySong(std::min(budget(.8f), 80.f)); }, 180},
        {"buy a game",
         [=] { return makes(ChannelType::Gaming) && has(25) && (IsRich() || MissingGames() > 0); },
         [=] { return BuyGames(std::min(budget(.8f), 60.f)); }, 150},
        {"buy an instrument",
         [=] {
             return makes(ChannelType::Music) && has(250) &&
                    (!Self::IsSaving() || LacksInstrumentsForTheMoon());
         },
         [=] { return BuyInstrument(budget(.4f)); }, 600},
        {"buy a green screen",
         [=] {
             return makes(ChannelType::Music) && has(100) && Engine::Get()->current_house > 1 &&
                    !TechnologyDAO::GetItemTypeOwned(0, TechonolgyItem::TYPE::CROMA);
         },
         [=] { return Buy("Gizmo Goose", budget(1), {"Croma"}); }, 300},
        {"buy for the kitchen", [=] { return makes(ChannelType::Cocina) && has(80) && !Self::IsSaving(); },
         [=] { return Buy("Clang!", budget(.5f)); }, 400},
        {"buy a console", [=] { return makes(ChannelType::Gaming) && has(Self::IsSaving() ? 10'000 : 250); },
         [=] { return Buy("Pad Palace", budget(.7f)); }, 1500},
        {"buy for the computer", [=] { return has(80) && !Self::IsSaving(); },
         [=] { return BuyPart(budget(.6f)); }, 300}};
}
