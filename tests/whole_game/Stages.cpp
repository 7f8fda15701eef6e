// Plans and plays the player's own concerts, restaurant nights and fashion shows.
#include "minigames/catwalk/ModaMinigameController.h"
#include "platform/core/Text.h"
#include "platform/play/Hands.h"
#include "platform/play/ThingFinder.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/DropDown.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/market/ConcertPlan.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/shops/cooking/RestaurantPlan.h"
#include "simulation/shops/fashion/ModaCatwalkDAO.h"
#include "tests/whole_game/Habit.h"
#include "tests/whole_game/Self.h"
#include "tests/whole_game/Touch.h"
#include "ui/fashion/catwalk/ShrinkingRing.h"
#include "ui/music/UIConcertBand.h"

using namespace platform;

namespace {

// Chooses the first option of a list, such as the soonest day. `above`: how many entries to skip before it.
Routine FillIn(std::string name, int above = 0) {
    for (const DropDown* list : Touch::Usable<DropDown>()) {
        if (list->GetObject().name != name || list->chosen >= 0) continue;
        co_await Touch::Click(name);
        co_await RealSeconds(.4);
        for (const Control* option : Touch::Usable<Control>())
            if (option->GetObject().GetParent() && option->GetObject().GetParent()->name == "Options" &&
                above-- == 0) {
                co_await Touch::Click(option->GetObject());
                break;
            }
        co_await RealSeconds(.3);
        co_return;
    }
}

// Gives each musician a different instrument.
Routine GiveInstruments(Ref<const UIConcertBand> band) {
    for (std::size_t i = 0; band && i < band->places->GetChildren().size(); ++i) {
        const SceneObject& place = *band->places->GetChildren()[i];
        if (!Touch::CanClick(place)) continue;
        co_await Touch::Click(&place);
        co_await RealSeconds(.3);
        if (!band || i >= band->instruments->GetChildren().size()) co_return;
        co_await Touch::Click(band->instruments->GetChildren()[i].get());
        co_await RealSeconds(.3);
    }
}

// The last concert, on the Moon, needs all five musicians.
bool IsBandTooSmall() {
    constexpr std::size_t places = 5;
    return ConcertPlan::IsFinalConcert() && Engine::Get()->collaborators->collaborators.size() + 1 < places;
}
bool IsHallTooDear() {
    return ConcertPlan::IsFinalConcert() &&
           ConcertDAO::GetHallCost(ConcertPlan::LargestHall(), false) > Engine::Get()->Money();
}
Routine GiveUp() {
    return Touch::ClickInTurn({"Back", "Back"});
}
// Goes to the next page, or leaves the plan for another day if that isn't possible.
Routine GoOn() {
    return Touch::CanClick("Next") ? Touch::Click("Next") : GiveUp();
}
Routine PlanConcert() {
    if (IsBandTooSmall() || IsHallTooDear()) {
        co_await GiveUp();
        co_return;
    }
    for (const char* question : {"Genre", "Song", "Date", "Ticket"}) co_await FillIn(question);
    for (const UIConcertBand* band : Touch::Shown<UIConcertBand>()) co_await GiveInstruments(band);
    co_await Touch::Click("AnyName");
    co_await RealSeconds(.3);
    co_await GoOn();
    co_await RealSeconds(.7);
}

Routine PlanDinner() {
    co_await FillIn("Date");
    co_await Touch::Click("Slot1");
    co_await RealSeconds(.6);
    const auto dish = Touch::FirstOf({"Dish0", "Dish1", "Dish2", "Dish3", "Dish4", "Dish5", "Dish6"});
    co_await Touch::Click(std::string(dish));
    for (int pages = 0; pages < 2; ++pages) {
        co_await RealSeconds(.7);
        co_await GoOn();
    }
    co_await RealSeconds(.7);
}

bool IsMoonWaiting() {
    return Self::IsFree() && ConcertDAO::CanCreateConcert() && ConcertPlan::MayPlay(4) && !IsBandTooSmall() &&
           !IsHallTooDear() &&
           Engine::Get()->narrativa->IsVisualObjectiveActive(EObjetivo::Casa6ConciertoEspacial);
}

// The fashion show that the story asks for now; empty if none.
std::string_view WantedShow() {
    using enum EObjetivo;
    const auto isAsked = [](EObjetivo goal) {
        return Engine::Get()->narrativa->IsVisualObjectiveActive(goal);
    };
    return isAsked(ModaCasa6PasarelaFinal)                                      ? "moda_show_03"
           : isAsked(Casa5_Pasarela)                                            ? "moda_show_02"
           : isAsked(ModaCasa2Pasarela) || isAsked(ModaCasa3OrganizarPasarelas) ? "moda_show_01"
                                                                                : "";
}
bool Shows(std::string_view name, std::string_view text) {
    const SceneObject* label = ThingFinder::Find(name);
    return label && label->GetComponent<Label>() && label->GetComponent<Label>()->text.Get() == text;
}
// Plans the fashion show with the first fashion house that can be chosen.
Routine PlanShow() {
    const std::string wanted = LocaleManager::getLiteral(WantedShow());
    for (int shows = 0; shows < 2 && !Shows("ShowName", wanted); ++shows) {
        co_await Touch::Click("NextShow");
        co_await RealSeconds(.4);
    }
    co_await FillIn("Date", 1);
    co_await Touch::Click(std::string(Touch::FirstOf({"Brand0", "Brand1", "Brand2"})));
    co_await RealSeconds(.3);
    co_await GoOn();
    co_await RealSeconds(1);
}
bool IsShowWanted() {
    return Self::IsFree() && !WantedShow().empty() && ModaCatwalkDAO::CanCreateCatwalk();
}

// Says if a restaurant night can be held, and paid from the spare money.
bool IsDinnerWelcome() {
    return Self::IsFree() && Engine::GetChannelType() == ChannelType::Cocina &&
           Engine::Get()->narrativa->CanAccessPresentations() && !RestaurantPlan::IsContest() &&
           DesafioDAO::CanCreateDesafio() &&
           Self::Spare() > float(DesafioDAO::calculateDesafioSalaPrice(RestaurantPlan::LargestRestaurant()));
}

// The control to use next in a fashion show: on the mood board, on the runway, or for the clothes.
std::string_view NextOfShow() {
    return Touch::FirstOf({"I'll remember", "Ring", "Cloth0"});
}
Routine PlayShow() {
    const std::string next(NextOfShow());
    if (next == "Ring") {
        const auto isInZone = [] {
            const std::vector<ShrinkingRing*> rings = Touch::Shown<ShrinkingRing>();
            return rings.empty() || rings.front()->ring < (rings.front()->from + rings.front()->to) / 2;
        };
        while (!isInZone()) co_await NextFrame();
        co_await Hands::Press("Space");
        co_await RealSeconds(.6);
    } else if (next == "Cloth0") {
        co_await Touch::Click(
            Join("Cloth", ModaMinigameController::instance->getCurentRoundData()->posBuena));
    } else {
        co_await Touch::Click(next);
    }
}
// Says if the planner is open. Its fields can't tell, because an invitation may have filled some of them.
bool Plans(std::string_view screen) {
    return ThingFinder::Find(screen) && Touch::CanClick("Back");
}
bool IsOver() {
    return Touch::CanClick("Next") &&
           (ThingFinder::Find("RoundResult") || ThingFinder::Find("ConcertResult"));
}

}  // namespace

Habits Stages() {
    return {
        {"show clothes", [] { return !NextOfShow().empty(); }, PlayShow},
        {"see the result", IsOver, [] { return Touch::Click("Next"); }, 1},
        {"begin to play", [] { return !Touch::FirstOf({"HowToPlay", "HowToCook"}).empty(); },
         [] { return Hands::Press("Space"); }, 5},
        {"invite to a show", IsShowWanted, [] { return Touch::Choose("FrontDoor", {"Fashion show"}); }, 90},
        {"invite to dinner", IsDinnerWelcome, [] { return Touch::Choose("FrontDoor", {"Restaurant night"}); },
         90},
        {"plan a show", [] { return Plans("CatwalkPlanner"); }, PlanShow, 2},
        {"plan a dinner", [] { return Plans("RestaurantPlanner"); }, PlanDinner, 2},
        {"plan a concert", [] { return Ui::IsScreenActive(EPopup::Concert); }, PlanConcert},
        {"play for the Moon", IsMoonWaiting, [] { return Touch::Choose("FrontDoor", {"Give a concert"}); },
         60}};
}
