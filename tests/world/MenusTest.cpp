// Checks that every option in the round menus of a house does what it says, and leaves nobody stuck.
#include <doctest/doctest.h>

#include <array>

#include "data/DAOExcel.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Course.h"
#include "data/tables/Event.h"
#include "data/tables/Exam.h"
#include "data/tables/Food_data.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Jobs_data.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Log.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/space/Collider.h"
#include "platform/ui/Focus.h"
#include "platform/ui/draw/Icons.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Popup.h"
#include "platform/ui/widgets/Tag.h"
#include "services/interface/News.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/CourseType.h"
#include "simulation/market/Courses.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/Paso.h"
#include "simulation/shops/FoodDAO.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/CocinaRecetaOwnedDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/music/Instrument.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/vidstar/TalentTree.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/characters/Company.h"
#include "tests/characters/Workplace.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/simulation/video/Videos.h"
#include "tests/world/GoingOut.h"
#include "ui/cooking/UICrearReceta.h"
#include "ui/cooking/UIFreezerItemBox.h"
#include "ui/framework/UIController.h"
#include "ui/hud/UIGame.h"
#include "ui/hud/menus/MenuPill.h"
#include "ui/hud/menus/UICircularMenu.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/info/home/InfoColab.h"
#include "ui/info/home/UIWeeklyExpenses.h"
#include "ui/info/home/UIWork.h"
#include "ui/info/home/UIWorkBox.h"
#include "ui/info/profile/UICorusesScreen.h"
#include "ui/info/profile/UICourseItem.h"
#include "ui/notifications/UINotificationsManager.h"
#include "ui/popups/UIGenericPopupBi.h"
#include "ui/popups/UIMenuConfirmation.h"
#include "ui/video/results/UICourseResult.h"
#include "world/objects/collections/TModaSetShelf.h"
#include "world/objects/collections/TMusicShelf.h"
#include "world/objects/collections/TReceiptShelf.h"
#include "world/objects/computer/TBasicPCBuyer.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/computer/TComputer_AlertSign.h"
#include "world/objects/consoles/TGenericConsole.h"
#include "world/objects/furniture/TBed.h"
#include "world/objects/furniture/TBoxGift.h"
#include "world/objects/furniture/TFreezer.h"
#include "world/objects/furniture/TShelvesBooks.h"
#include "world/objects/furniture/TTelevision.h"
#include "world/objects/people/TPlayer.h"
#include "world/objects/people/UnexpectedIntruders.h"
#include "world/objects/ways/TDoor.h"
#include "world/objects/ways/TStairs.h"
#include "world/objects/work/TChefDesk.h"
#include "world/objects/work/TGenericInstrument.h"
#include "world/objects/work/TGenericUtensilio.h"

using namespace platform;

namespace {

// A house in which tests click through the round menus, as a player does.
class ClickedHouse : public LivingHouse {
public:
    using LivingHouse::LivingHouse;

    std::vector<MenuPill*> OpenMenu(TActionObject& thing) {
        UISpawner::RemoveMenu(-1);
        Frame();
        thing.ClickedObject(thing.GetObject().GetPosition());
        LiveSeconds(.4f);  // until the options have flown out
        const UICircularMenu* menu = UISpawner::GetActiveMenu();
        std::vector<MenuPill*> options;
        if (menu) options = menu->GetObject().FindComponents<MenuPill>(false);
        std::erase_if(options, [](const MenuPill* option) { return option->IsDisabled(); });
        return options;
    }

    // What stands below the option.
    std::string NoteOf(TActionObject& thing, std::string_view words, bool isRefused = false) {
        OpenMenu(thing);
        for (const MenuPill* option : UISpawner::GetActiveMenu()->GetObject().FindComponents<MenuPill>(false))
            if (option->text.Get() == words)
                return option->IsDisabled() || !isRefused ? option->note.Get() : "";
        return "no such option";
    }
    // The reason why the option can't be chosen; empty if it can.
    std::string WhyNot(TActionObject& thing, std::string_view words) { return NoteOf(thing, words, true); }

    // Opens the menu and returns the first usable option that begins with these words.
    MenuPill* Find(TActionObject& thing, std::string_view words) {
        for (MenuPill* option : OpenMenu(thing))
            if (option->text->starts_with(words)) return option;
        return nullptr;
    }
    // Clicks that option; false if there is none.
    bool Choose(TActionObject& thing, std::string_view words) {
        if (MenuPill* const option = Find(thing, words)) return option->Click(), Frame(), true;
        UISpawner::RemoveMenu(-1);
        return false;
    }

    template <class Screen>
    Screen& WaitFor(float seconds = 20) {
        const auto shown = [] { return dynamic_cast<Screen*>(UIController::instance->activePopup.Get()); };
        REQUIRE(LiveUntil([&] { return shown() && shown()->IsShown(); }, seconds));
        LiveSeconds(.2f);
        return *shown();
    }

    bool IsFree() const {
        const PlayerStateManager& person = player();
        return person.IsActive() && person.currentOrder == EOrderActions::OA_None &&
               person.actionQueue.empty() && person.currentStateEnum == EPlayerStates::PS_Idle &&
               !engine().game_paused;
    }
    // Closes popups meanwhile, because Mom may look in and say something.
    bool BecomesFree(float seconds) {
        return LiveUntil(
            [this] {
                UIController& screens = *UIController::instance;
                if (screens.IsTherePopupVisible()) screens.HideAllPopups();
                return IsFree();
            },
            seconds);
    }

    // Says if a screen waits for the player. The one that is shown during a job closes by itself.
    bool IsAsking() const {
        const UIController& screens = *UIController::instance;
        return screens.IsThereScreenVisible() && !screens.IsScreenActive(EPopup::TimeWait);
    }

    void SetNeeds(float energy, float food) {
        engine().vidstar->SetEnergy(energy);
        engine().vidstar->SetHunger(food);
    }
};

struct Choice {
    Ref<TActionObject> thing;
    std::string words;
};

std::vector<Choice> FindAllChoices(ClickedHouse& house) {
    std::vector<Choice> choices;
    for (const Ref<TObject>& one : std::vector(Game::instance->tObjects)) {
        auto* thing = dynamic_cast<TActionObject*>(one.Get());
        if (!thing || !thing->IsActive()) continue;
        // Empty desks and stairs have tests of their own, because their options come and go.
        if (dynamic_cast<TBasicPCBuyer*>(thing) || dynamic_cast<TStairs*>(thing)) continue;
        if (const auto* shape = thing->GetObject().GetComponent<Collider>(); shape && !shape->IsEnabled())
            continue;
        for (const MenuPill* option : house.OpenMenu(*thing)) {
            CAPTURE(option->text.Get());
            CHECK(Icons::HasThing(option->icon.Get()));
            choices.push_back({thing, option->text});
        }
    }
    return choices;
}

// Money, energy and food, which an option may change at once.
std::array<float, 3> WhatOneHas(const ClickedHouse& house) {
    const VidstarController& star = *house.engine().vidstar;
    return {house.engine().Money(), std::ceil(star.energy()), std::ceil(star.hunger())};
}

void RunToItsEnd(ClickedHouse& house, const Choice& choice) {
    house.SetNeeds(70, 70);
    UIController::instance->uiNotificationsManager->notification->HideAll();
    const auto before = WhatOneHas(house);
    REQUIRE(house.Choose(*choice.thing, choice.words));
    const bool givesAtOnce = WhatOneHas(house) != before;
    // The option may also have removed the thing itself.
    CHECK_MESSAGE((givesAtOnce || house.LiveUntil([&] { return !house.IsFree() || !choice.thing; }, 1)),
                  "nothing happens");
    house.LiveUntil([&] { return house.IsFree() || house.IsAsking(); }, 90);
    if (house.IsAsking()) house.LiveSeconds(1), UIController::instance->HideAllScreens();
    REQUIRE_MESSAGE(house.BecomesFree(20), "stuck in ", NameOf(house.player().currentStateEnum));
}

void CancelAfter(ClickedHouse& house, const Choice& choice, float seconds) {
    CAPTURE(seconds);
    house.SetNeeds(50, 50);
    REQUIRE(house.Choose(*choice.thing, choice.words));
    house.LiveUntil([&] { return house.IsFree(); }, seconds);
    house.player().CancelAllOrders();
    house.LiveSeconds(.2f);
    house.LiveUntil([&] { return house.IsFree() || house.IsAsking(); }, 20);  // a screen may still open
    if (house.IsAsking()) house.LiveSeconds(1), UIController::instance->HideAllScreens();
    REQUIRE_MESSAGE(house.BecomesFree(20), "stuck in ", NameOf(house.player().currentStateEnum));
    CHECK_FALSE(UIController::instance->IsThereScreenVisible());
    CHECK_FALSE(choice.thing->isBeingUsed);
    const bool hasStairs = house.engine().current_house >= 3;  // the star may have stopped on the stairs
    CHECK((hasStairs || std::abs(house.player().GetObject().GetPosition().y) < .1f));
    const VidstarAction action = house.engine().vidstar->action();
    CHECK_MESSAGE((action == VidstarAction::Idle || action == VidstarAction::Walking), NameOf(action));
}

}  // namespace

TEST_SUITE_BEGIN("round menus");

TEST_CASE("every option of every thing does something and comes to an end, in each house and channel") {
    for (int number = 0; number < 6; ++number)
        for (const ChannelType channel :
             {ChannelType::Gaming, ChannelType::Music, ChannelType::Cocina, ChannelType::Moda}) {
            ClickedHouse house(channel, 5, {Join("house=", number), "money=90000"});
            const std::vector<Choice> choices = FindAllChoices(house);
            CHECK(choices.size() >= (number == 0 ? 15 : 10));
            for (const Choice& choice : choices) {
                if (!choice.thing) continue;
                const std::string name = choice.thing->GetObject().name;
                INFO("house ", number, ", ", NameOf(channel), ", ", name, ": ", choice.words);
                RunToItsEnd(house, choice);
            }
        }
}

TEST_CASE("each empty desk sells one computer, upstairs too") {
    ClickedHouse house(ChannelType::Gaming, 5, {"house=5", "money=90000"});
    Game::instance->SetCurrentFloor(1);
    for (int bought = 0; bought < 4; ++bought) {
        TBasicPCBuyer* const offer = FindThing<TBasicPCBuyer>();
        REQUIRE(offer);
        const int group = offer->group;
        REQUIRE(house.Choose(*offer, "Buy a computer"));
        house.LiveSeconds(.5f);
        CHECK(Game::instance->IsPCGroupComplete(group));
    }
    CHECK_FALSE(FindThing<TBasicPCBuyer>());
}

TEST_CASE("every option can be cancelled at any moment, in each house") {
    for (int number = 0; number < 6; ++number) {
        ClickedHouse house(ChannelType::Gaming, 5, {Join("house=", number)});
        for (const Choice& choice : FindAllChoices(house)) {
            if (!choice.thing) continue;
            const std::string name = choice.thing->GetObject().name;
            INFO("house ", number, ", ", name, ": ", choice.words);
            for (const float seconds : {0.f, .1f, .4f, .8f, 1.2f, 1.7f, 2.2f, 2.8f, 3.5f, 4.5f, 6.f})
                CancelAfter(house, choice, seconds);
        }
    }
    CHECK(ErrorCount() == 0);
}

TEST_CASE("shelf and door say how long a lesson takes, and a half-read one what is left of it") {
    ClickedHouse house(ChannelType::Gaming);
    CHECK(house.NoteOf(*FindThing<TDoor>(), "Study") == "Takes 5h");
    for (const auto& [read, note] : {std::pair(0.f, "Takes 10h"), {1.5f, "Takes 7h"}, {14.9f, "Takes 1h"}}) {
        ExamDAO::nextExam->Hours_study_week = read;
        CHECK(house.NoteOf(*FindThing<TShelvesBooks>(), "Study") == note);
    }
}

TEST_CASE("what can't be done says why, in the menu and when its turn comes") {
    ClickedHouse house(ChannelType::Gaming);
    TShelvesBooks& shelf = *FindThing<TShelvesBooks>();
    CHECK(house.WhyNot(shelf, "Study") == "");
    ExamDAO::nextExam->Hours_study_week = ExamDAO::MostHoursAWeek;
    CHECK(house.WhyNot(shelf, "Study") == "School still has room");
    UISpawner::RemoveMenu(-1);
    ExamDAO::nextExam->Times_study_week = ExamDAO::mostLessonsAWeek;
    CHECK(house.WhyNot(shelf, "Study") == "Enough books: more from Friday");
    UISpawner::RemoveMenu(-1);
    house.Order(EOrderActions::OA_Study, &shelf);
    REQUIRE(house.LiveUntil([&] { return UIController::instance->popBi->IsActive(); }, 5));
    CHECK(UIController::instance->popBi->textTitle->text.Get() == "Enough books: more from Friday");
    CHECK(house.player().actionQueue.empty());
}

TEST_CASE("of several reasons against an option, the first is told, however many questions follow") {
    const Refusal poor{"refused_money", "$5"}, away{"refused_phone_out"};
    const MenuData option("Buy it", 1);
    for (const Refusal& last : {away, Refusal()}) {
        const MenuData refused = option.Unless({}).Unless(poor).Unless(last);
        CHECK_FALSE(refused.interactable);
        CHECK(refused.note == poor.Title());
    }
    CHECK(option.Unless({}).Unless(away).note == away.Title());
}

TEST_CASE("a teammate's menu says that a duet needs two instruments") {
    ClickedHouse house(ChannelType::Music, 9, {"house=2", "level=20", "musical=1", "team=1", "instrument=5"});
    const auto whyNotDuet = [&] {
        return house.WhyNot(*Game::instance->player.at(1)->GetObject().FindComponent<TPlayer>(),
                            "Record a duet");
    };
    const auto owned = InstrumentDAO::GetPhysicalOwnedInstruments(PuchaseState::Purchased);
    REQUIRE(owned.size() > 1);
    CHECK(whyNotDuet() == "");
    for (std::size_t i = 1; i < owned.size(); ++i) InstrumentDAO::SellInstrument(owned[i]->Id);
    UISpawner::RemoveMenu(-1);
    CHECK(whyNotDuet() == "A duet needs two instruments");
}

TEST_CASE("whoever is about to go out begins no recipe any more, at the shelf or at the worktop") {
    ClickedHouse house(ChannelType::Cocina);
    house.engine().eventController->Plan(*EventDAO::CreateDisco(house.engine().current_day));
    CHECK(house.WhyNot(*FindThing<TReceiptShelf>(), "New recipe") == "Your plans come first");
    CHECK(house.WhyNot(*FindThing<TChefDesk>(), "New recipe") == "Your plans come first");
}

TEST_CASE("a host takes no nap, not even before the first guest comes") {
    ClickedHouse house(ChannelType::Gaming, 5, {"house=2", "level=14", "quiet=1"});
    const auto nap = [&] { return house.WhyNot(*FindThing<TBed>(), "Take a nap"); };
    CHECK(nap() == "");
    MenuPill* const offeredBefore = house.Find(*FindThing<TBed>(), "Take a nap");
    house.engine().events->letsParty(Evening(partyAtHome));
    offeredBefore->Click();
    CHECK_FALSE(house.player().IsOrderEnqueued(EOrderActions::OA_Rest));
    CHECK(nap() == "The guests come first");
    REQUIRE(house.LiveUntil(
        [&] { return AgreeToAll(), !house.player().IsOrderEnqueued(EOrderActions::OA_ClothingPreparty); },
        60));
    CHECK_FALSE(Game::instance->IsPartyOn());
    CHECK(nap() == "The guests come first");
    REQUIRE(house.LiveUntil([] { return AgreeToAll(), Game::instance->IsPartyOn(); }, 60));
    CHECK(nap() == "The guests come first");
}

TEST_CASE("whoever has guests begins no video at an instrument, a kitchen tool or a parcel") {
    const auto checkBeforeAndAtParty = [](ClickedHouse& house, TActionObject& thing, std::string_view words) {
        const auto whyNot = [&]() -> std::string {
            for (const MenuData& option : thing.OptionsNow())
                if (option.title.starts_with(words)) return option.interactable ? "" : option.note;
            return "no such option";
        };
        CHECK(whyNot() == "");
        MenuPill* const offeredBefore = house.Find(thing, words);
        BeginParty(house.engine(), 1);
        offeredBefore->Click();
        CHECK_FALSE(house.player().IsOrderEnqueued(EOrderActions::OA_CreateVideo));
        CHECK(whyNot() == "The guests come first");
    };
    SUBCASE("music") {
        ClickedHouse house(ChannelType::Music, 5, {"quiet=1", "musical=1", "instrument=5", "skill=10"});
        checkBeforeAndAtParty(house, *FindThing<TGenericInstrument>(), "Lesson 1");
    }
    SUBCASE("cooking") {
        ClickedHouse house(ChannelType::Cocina, 5, {"quiet=1"});
        house.engine().talentController->rankUp(int(TalentTree::TalentType::RepasandoTecnicas), true);
        auto* const tool = FindThing<TGenericUtensilio>(
            [](const TGenericUtensilio& one) { return !dynamic_cast<const TChefDesk*>(&one); });
        checkBeforeAndAtParty(house, *tool, "Film how it works");
    }
    SUBCASE("gaming") {
        ClickedHouse house(ChannelType::Gaming, 5, {"quiet=1", "learnt=1", "money=500"});
        house.engine().purchaseGame(*GamingGameLibraryDAO::GetActiveNotOwnedGamesForOwnedConsoles().front());
        REQUIRE(house.LiveUntil([&] { return house.engine().deliverySystem->isShowing; }, 120));
        checkBeforeAndAtParty(house, *FindThing<TBoxGift>(), "Unboxing");
    }
}

TEST_CASE("on the way out, or before a finished video is published, no guest agrees to film together") {
    ClickedHouse house(ChannelType::Gaming, 5,
                       {"house=2", "level=40", "games=1", "learnt=1", "quiet=1", "hour=10"});
    TPlayer& guest = *Invite(house, MakeFriend(EFriendRelation::Friend)).GetObject().FindComponent<TPlayer>();
    const Engine::Video made = Videos::Edited(Videos::OfNewestGame(VideoType::Gameplay));
    made->data->Automatic = 1;
    made->NextStep();
    CHECK(house.WhyNot(guest, "Play together") == "Publish the video by Pip first");
    Videos::Sent(made);
    CHECK(house.WhyNot(guest, "Play together") == "");
    house.player().EnqueueAction({EOrderActions::OA_GoParty, house.player()});
    CHECK(house.WhyNot(guest, "Play together") == "Your plans come first");
}

TEST_CASE("no course is on offer while a teammate is on the way to the bookshelf") {
    ClickedHouse house(ChannelType::Gaming, 5, {"house=3", "level=20", "team=1", "quiet=1"});
    const PlayerStateManager& leo = *Game::instance->player.at(1);
    TShelvesBooks& shelf = *FindThing<TShelvesBooks>();
    CHECK(house.WhyNot(shelf, "Take a course") == "");
    Courses& courses = *house.engine().courses;
    courses.StartCourse(*courses.GetCourse(0), leo.vidstarID);
    REQUIRE(LiveUndisturbedUntil(house, [&] { return leo.currentAction == EPlayerActions::PA_Study; }, 90));
    CHECK(house.WhyNot(shelf, "Take a course") == leo.vidstar->name() + " is taking a course");
    SUBCASE("a course that was ordered before doesn't leave the star standing there without a word") {
        house.engine().vidstar->futureCourse = &*courses.GetCourse(1);
        house.Order(EOrderActions::OA_Course, &shelf);
        REQUIRE(house.LiveUntil([&] { return UIController::instance->popBi->IsActive(); }, 5));
        CHECK(UIController::instance->popBi->textTitle->text.Get() == "Somebody is reading");
    }
}

TEST_CASE("whoever leaves while tasting a teammate's recipe finds the same one again") {
    ClickedHouse house(ChannelType::Cocina, 9, {"house=2", "level=14", "team=1", "chef=1"});
    const auto tasted = [&] {
        const auto cook = std::ranges::find_if(Game::instance->player, &PlayerStateManager::isCollaborator,
                                               [](const auto& one) -> auto& { return *one; });
        REQUIRE(cook != Game::instance->player.end());
        (*cook)->vidstar->hasRecetaReady = true;
        REQUIRE(house.Choose(*(*cook)->GetObject().FindComponent<TPlayer>(), "Taste the recipe"));
        return house.WaitFor<UICrearReceta>().nameForCollabRecipe->text.Get();
    };
    const std::string name = tasted();
    house.GoOnFrom(house.Save());
    CHECK(tasted() == name);
}

TEST_CASE("a teammate who is thinking up a recipe isn't asked to begin again") {
    ClickedHouse house(ChannelType::Cocina, 9, {"house=2", "level=14", "team=1", "chef=1", "hour=10"});
    const PlayerStateManager& cook = *Game::instance->player.at(1);
    TPlayer& teammate = *cook.GetObject().FindComponent<TPlayer>();
    REQUIRE(house.Choose(teammate, "Invent a recipe"));
    REQUIRE(cook.vidstar->isDiscoveringReceta);
    CHECK(house.WhyNot(teammate, "Invent a recipe") == cook.vidstar->name() + " is busy");
}

TEST_CASE("whoever asks a teammate for something new hears that the shelf is full") {
    const auto asks = [](ChannelType channel, std::vector<std::string> settings, std::string_view option) {
        ClickedHouse house(channel, 9, settings);
        while (channel == ChannelType::Cocina && CocinaRecetaOwnedDAO::FreeRecetasSpace() > 0)
            CocinaRecetaOwnedDAO::AddPurchasedReceta(CocinaLibraryDAO::CreateRandomReceta()->Id,
                                                     PuchaseState::Purchased);
        const PlayerStateManager& teammate = *Game::instance->player.at(1);
        REQUIRE(house.Choose(*teammate.GetObject().FindComponent<TPlayer>(), option));
        house.LiveSeconds(1);
        CHECK_FALSE(teammate.vidstar->isDiscoveringReceta);
        CHECK_FALSE(Ui::IsScreenActive(EPopup::CreateModaSetCollaborator));
        REQUIRE(UIController::instance->globalAlertPopup->isVisible());
        return UIController::instance->globalAlertPopup->popup->title.Get();
    };
    CHECK(asks(ChannelType::Cocina, {"house=2", "level=14", "team=1", "chef=1", "hour=10"}, "Invent a recipe")
              .starts_with("Your cookbook is full"));
    CHECK(asks(ChannelType::Moda, {"house=2", "team=1", "designers=1", "outfits=51", "quiet=1", "hour=10"},
               "Design an outfit")
              .starts_with("Your outfit shelf is "));
}

TEST_CASE("the recipe of a former teammate can still be tasted") {
    ClickedHouse house(ChannelType::Cocina, 5, {"house=2", "level=14", "team=1", "chef=1"});
    const Game::Character cook = Game::instance->player.at(1);
    cook->vidstar->hasRecetaReady = true;
    FriendData::DecreaseRelation(*FriendData::GetByVidstar(cook->vidstarID));
    REQUIRE(LiveUndisturbedUntil(house, [&] { return cook->isFriend; }, 5));
    REQUIRE(house.Choose(*cook->GetObject().FindComponent<TPlayer>(), "Taste the recipe"));
    house.WaitFor<UICrearReceta>();
}

TEST_CASE("a console stays for the video that is planned on it") {
    ClickedHouse house(ChannelType::Gaming, 5, {"house=1", "console=18"});
    TGenericConsole& console = *FindThing<TGenericConsole>([](const TGenericConsole& one) {
        return one.platform == TGenericConsole::GamingPlatform::ConsoleB1G2;
    });
    CHECK(house.WhyNot(console, "Sell") == "");
    const auto video = house.engine().videoMaker.emplace_back(Videos::OfNewestGame(VideoType::Gameplay));
    CHECK(house.WhyNot(console, "Sell") == "A video needs it");
    video->status = VideoMaker::EState::Editing;
    CHECK(house.WhyNot(console, "Sell") == "");
}

TEST_CASE("the guitar for the first concert stays until that is over") {
    ClickedHouse house(ChannelType::Music, 9, {"instrument=5", "instrument=19"});
    house.engine().narrativa->SkipTo(Paso::Casa1_ConciertoFin);
    const auto whyNotSell = [&](Instrument instrument) {
        UISpawner::RemoveMenu(-1);
        const auto isIt = [=](const TGenericInstrument& one) { return one.instrument == instrument; };
        return house.WhyNot(*FindThing<TGenericInstrument>(isIt), "Sell");
    };
    CHECK(whyNotSell(Instrument::GuitarAcoustic1) == "Your first concert needs it");
    CHECK(whyNotSell(Instrument::Harmonica) == "");
    house.engine().narrativa->SkipTo(Paso::Casa1_Cambiar);
    CHECK(whyNotSell(Instrument::GuitarAcoustic1) == "");
}

TEST_CASE("the television goes on with a begun video, unless that is on the star's list already") {
    ClickedHouse house(ChannelType::Gaming, 5, {"house=1", "console=18", "quiet=1"});
    TTelevision& television = *FindThing<TTelevision>();
    CHECK(television.OptionsNow().size() == 1);
    Videos::Edited(Videos::OfNewestGame(VideoType::Gameplay))->data->Id_group_pc =
        FindThing<TComputer>()->group;
    CHECK(television.OptionsNow().size() == 1);
    house.player().EnqueueAction({EOrderActions::OA_CreateVideo, house.player()});
    CHECK(television.OptionsNow().empty());
}

TEST_CASE("each channel's shelf offers to finish a video until it only has to be published") {
    const struct {
        ChannelType channel;
        std::function<TActionObject*()> shelf;
    } shelves[] = {{ChannelType::Music, [] { return FindThing<TMusicShelf>(); }},
                   {ChannelType::Cocina, [] { return FindThing<TReceiptShelf>(); }},
                   {ChannelType::Moda, [] { return FindThing<TModaSetShelf>(); }}};
    for (const auto& [channel, shelf] : shelves) {
        CAPTURE(NameOf(channel));
        const Workplace house(channel);
        const Engine::Video video = Videos::Edited(Plan(house.player()));
        for (const auto status : {VideoMaker::EState::Editing, VideoMaker::EState::Pending}) {
            video->status = status;
            const bool isOffered = std::ranges::any_of(
                shelf()->OptionsNow(), [](const MenuData& one) { return one.title == "Finish the video"; });
            CHECK(isOffered == (status == VideoMaker::EState::Editing));
        }
    }
}

TEST_CASE("what is taken from the fridge is eaten once, and fills what it says") {
    ClickedHouse house(ChannelType::Gaming);
    const DAO::Food_data& sandwich = *FoodDAO::GetFood(FoodData::TYPE::SANDWICH);
    const VidstarController& eater = *house.engine().vidstar;
    TFreezer& fridge = *FindThing<TFreezer>();
    FoodDAO::AddPurchaseFood(sandwich, 2);
    const int stock = FoodDAO::getNumOwned(sandwich.Id);
    house.SetNeeds(50, 30);

    SUBCASE("closed without a choice, then chosen on the screen") {
        REQUIRE(house.Choose(fridge, "Look inside"));
        house.WaitFor<UIWindowScreen>().OnButtonClose();
        REQUIRE(house.BecomesFree(5));
        CHECK(FoodDAO::getNumOwned(sandwich.Id) == stock);
        REQUIRE(house.Choose(fridge, "Look inside"));
        house.WaitFor<UIWindowScreen>()
            .GetObject()
            .Need(sandwich.Name)
            .NeedComponent<UIFreezerItemBox>()
            .btn->Click();
    }
    SUBCASE("chosen in the round menu") {
        REQUIRE(house.Choose(fridge, "Captain"));
    }
    REQUIRE(house.BecomesFree(20));
    CHECK(FoodDAO::getNumOwned(sandwich.Id) == stock - 1);
    CHECK(eater.hunger() == doctest::Approx(30 + float(sandwich.Hunger_reward)).epsilon(.06));
}

TEST_CASE("the fridge offers as many portions as nobody has ordered") {
    ClickedHouse house(ChannelType::Gaming);
    const DAO::Food_data& sandwich = *FoodDAO::GetFood(FoodData::TYPE::SANDWICH);
    TFreezer& fridge = *FindThing<TFreezer>();
    FoodDAO::AddPurchaseFood(sandwich, 2 - FoodDAO::getNumOwned(sandwich.Id));
    house.SetNeeds(50, 10);
    REQUIRE(house.Choose(fridge, "Captain"));
    REQUIRE(house.LiveUntil([&] { return FoodDAO::getNumOwned(sandwich.Id) == 1; }, 20));
    REQUIRE(house.Choose(fridge, "Captain"));  // while the first one is being eaten
    CHECK_FALSE(house.Choose(fridge, "Captain"));
}

TEST_CASE("a job pays who stays to its end, and isn't for the tired") {
    ClickedHouse house(ChannelType::Music);
    Engine& engine = house.engine();
    const auto firstJob = [&]() -> UIWorkBox& {
        REQUIRE(house.Choose(*FindThing<TDoor>(), "Go to work"));
        return *house.WaitFor<UIWork>().GetObject().FindComponent<UIWorkBox>();
    };
    const float money = engine.Money();

    house.SetNeeds(10, 15);
    UIWorkBox& tooHard = firstJob();
    const DAO::Jobs_data& job = *tooHard.work;
    CHECK(tooHard.buttonAccept->IsDisabled());
    CHECK(tooHard.notEnoughRestBox->IsActive());
    UIController::instance->HideAllScreens();

    house.SetNeeds(100, 100);
    firstJob().buttonAccept->Click();
    REQUIRE(house.LiveUntil([&] { return !house.player().IsActive(); }, 20));
    house.LiveSeconds(1);
    house.WaitFor<UIWindowScreen>().closeButton->Click();
    UIMenuConfirmation& question = *UIController::instance->globalAlertPopup;
    REQUIRE(house.LiveUntil([&] { return question.isVisible(); }, 5));
    house.LiveSeconds(1);
    question.OnButtonAccept();
    REQUIRE(house.BecomesFree(20));
    CHECK(engine.Money() == money);

    house.SetNeeds(100, 100);
    REQUIRE(firstJob().work == &job);
    UIController::instance->activePopup->GetObject().FindComponent<UIWorkBox>()->buttonAccept->Click();
    REQUIRE(house.BecomesFree(60));
    CHECK(engine.Money() == money + float(job.Money));
    CHECK(engine.vidstar->energy() <= float(100 - job.Energy));
}

TEST_CASE("a course is paid once, survives a break and a save, and teaches once") {
    ClickedHouse house(ChannelType::Cocina);
    house.engine().vidstar->data->Main_level = house.engine().vidstar->mainLevel = 2;
    house.engine().SetMoney(100);
    const float skill = house.engine().vidstar->scripting();

    REQUIRE(house.Choose(*FindThing<TShelvesBooks>(), "Take a course"));
    UICorusesScreen& screen = house.WaitFor<UICorusesScreen>();
    CHECK(screen.shownItems.size() == 3);
    screen.shownItems.front()->buttonStartCourse->Click();
    house.player().CancelAllOrders();  // before the course has begun
    REQUIRE(house.Choose(*FindThing<TShelvesBooks>(), "Back to the course"));
    REQUIRE(house.LiveUntil(
        [&] { return house.engine().courses->GetActualProgress(house.player().vidstarID) > .3f; }, 60));

    house.GoOnFrom(house.Save());
    house.SetNeeds(100, 100);
    house.player().CancelAllOrders();
    REQUIRE(house.Choose(*FindThing<TShelvesBooks>(), "Back to the course"));
    UICourseResult& result = house.WaitFor<UICourseResult>(120);
    REQUIRE(house.LiveUntil([&] { return result.closeButton->IsActive(); }, 10));
    result.closeButton->Click();
    CHECK(house.BecomesFree(10));
    CHECK(house.engine().Money() == 100 - 45);
    CHECK(house.engine().vidstar->scripting() == skill + 4);
    CHECK(house.engine().courses->HasCourse(int(CourseType::NarrationScript_bas), house.player().vidstarID));
}

TEST_CASE("who leaves the game over the result of a course doesn't study on for ever") {
    ClickedHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    VidstarController& star = *house.engine().vidstar;
    Courses& courses = *house.engine().courses;
    star.futureCourse = courses.GetCourse(int(CourseType::NarrationScript_bas));
    house.Order(EOrderActions::OA_Course, FindThing<TShelvesBooks>());
    REQUIRE(house.LiveUntil([&] { return star.action() == VidstarAction::Coursing; }, 20));
    courses.Update(100, 100, star.GetID());
    house.WaitFor<UICourseResult>();
    house.GoOnFrom(house.Save());
    house.LiveSeconds(2);
    CHECK(house.IsFree());
    CHECK(house.engine().courses->HasCourse(int(CourseType::NarrationScript_bas), house.player().vidstarID));
}

TEST_CASE("a menu that stays open follows what is allowed, and closes when there is nothing left to choose") {
    ClickedHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    TDoor& door = *FindThing<TDoor>();
    constexpr std::string_view work = "Go to work";
    REQUIRE(house.Choose(door, "Study"));
    house.LiveSeconds(.1f);
    CHECK(house.WhyNot(door, work) == "After school");

    const auto* const menu = UISpawner::GetActiveMenu();
    const auto options = menu->GetObject().FindComponents<MenuPill>(false);
    MenuPill& pill = **std::ranges::find_if(options, [&](auto* one) { return one->text.Get() == work; });
    house.player().CancelAllOrders();
    house.LiveSeconds(1);
    CHECK(UISpawner::GetActiveMenu() == menu);
    CHECK_FALSE(pill.IsDisabled());
    CHECK(pill.note->empty());

    UISpawner::RemoveMenu(-1);
    house.player().canGoToExam = true;  // the game soon takes this back
    door.ClickedObject({});
    const std::string exam = LocaleManager::getLiteral("_go_exam");
    for (MenuPill* const option : menu->GetObject().FindComponents<MenuPill>(false))
        if (option->text.Get() == exam) Focus::Set(option);
    REQUIRE(Focus::Get()->ShownText() == exam);
    house.LiveSeconds(1);
    REQUIRE(Focus::Get());
    CHECK(Focus::Get()->ShownText() != exam);

    door.canDoClick = false;
    house.LiveSeconds(1);
    CHECK_FALSE(UISpawner::IsMenuOpen());
}

TEST_CASE("a menu that is open while the star leaves for an evening doesn't come along") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1", "house=2", "event=1"});
    const auto isLeaving = [&] {
        AgreeToAll();
        return house.player().currentStateEnum == EPlayerStates::PS_ExitHouse;
    };
    REQUIRE(house.LiveUntil(isLeaving, 60));
    FindThing<TFreezer>()->ClickedObject({});
    REQUIRE(UISpawner::IsMenuOpen());
    REQUIRE(LiveUntilScene(house, "discoteca"));
    CHECK_FALSE(UISpawner::IsMenuOpen());
}

TEST_CASE("an exam is ordered once, and the door lets the star go who had put it off") {
    ClickedHouse house(ChannelType::Gaming, 5, {"quiet=1", "exam=8"});
    TDoor& door = *FindThing<TDoor>();
    PlayerStateManager& star = house.player();
    const std::string exam = LocaleManager::getLiteral("_go_exam");
    constexpr auto going = EOrderActions::OA_GoExam;
    REQUIRE(house.LiveUntil([&] { return star.IsOrderEnqueued(going); }, 60));
    CHECK(house.WhyNot(door, exam) == "It's planned already");
    star.PauseCurrentAction(star.actionQueue.front()->id);
    REQUIRE(house.Choose(door, exam));
    CHECK(std::ranges::count(star.actionQueue, going, [](const auto& order) { return order->order; }) == 1);
    CHECK(house.LiveUntil([&] { return house.engine().vidstar->action() == VidstarAction::Exam; }, 60));
}

TEST_CASE("a thing that is asked what it offers now does nothing else") {
    for (const auto& [type, home] : {std::pair(ChannelType::Gaming, "house=0"),
                                     {ChannelType::Music, "house=1"},
                                     {ChannelType::Cocina, "house=2"},
                                     {ChannelType::Moda, "house=3"}}) {
        CAPTURE(NameOf(type));
        ClickedHouse house(type, 5, {"quiet=1", "money=50000", home});
        for (TActionObject* const thing : World::Get().FindComponents<TActionObject>()) {
            CAPTURE(thing->GetObject().name);
            UISpawner::RemoveMenu(-1);
            house.Frame();
            thing->ClickedObject(thing->GetObject().GetPosition());
            if (!UISpawner::IsMenuOpen()) continue;
            Ui::AimArrowAt(thing->GetObject());
            const std::vector<MenuData> options = thing->OptionsNow();
            CHECK_FALSE(options.empty());
            CHECK(bool(thing->OptionsNow() == options));
            CHECK(UISpawner::IsMenuOpen());
            CHECK(UIController::instance->uiGame->targetIconTutorialMobile == &thing->GetObject());
            CHECK_FALSE(UIController::instance->IsTherePopupOrQueue());
            CHECK(house.player().actionQueue.empty());
        }
    }
}

TEST_CASE("a worn computer smokes until the technician or its owner has repaired it") {
    ClickedHouse house(ChannelType::Gaming);
    Engine& engine = house.engine();
    TComputer& computer = *FindThing<TComputer>();
    CHECK_FALSE(house.Choose(computer, "Repair"));
    computer.SetRemainingLifetime(computer.GetLifeTimeRepair() - .5f);
    house.LiveSeconds(1);
    CHECK(computer.smokeShownLevel == 3);
    CHECK(computer.workingAlertsign->currentSign == TComputer_AlertSign::SignType::Broken);

    float cost = 0;
    const float money = engine.Money();
    SUBCASE("the technician") {
        cost = computer.GetRepairCost();
        REQUIRE(house.Choose(computer, "Repair ($"));
        CHECK(house.OpenMenu(computer).empty());
    }
    SUBCASE("its owner, after a course") {
        engine.courses->StartCourse(*engine.courses->GetCourse(int(CourseType::TechPc_bas)),
                                    engine.vidstar->GetID());
        engine.courses->CompleteCourse(engine.vidstar->GetID());
        REQUIRE(house.Choose(computer, "Repair"));
    }
    REQUIRE(house.LiveUntil([&] { return !computer.IsShowingSmoke(); }, 60));
    CHECK(house.LiveUntil([&] { return house.IsFree() && Game::instance->friends.empty(); }, 60));
    CHECK_FALSE(engine.unexpectedIntruders->IsThereIntruder());
    CHECK(computer.GetNumReparations() == 1);
    CHECK(engine.Money() == money - cost);
    house.LiveSeconds(1);
    CHECK(computer.workingAlertsign->currentSign == TComputer_AlertSign::SignType::None);

    const SceneObject& screen = computer.GetObject().Need("screen");
    computer.SetRemainingLifetime(computer.GetLifeTimeRepair() * .45f);
    house.LiveSeconds(1);
    CHECK_FALSE(screen.IsActive());
    engine.SetMoney(500);
    REQUIRE(house.Choose(computer, "Replace"));
    CHECK(computer.GetNumReparations() == 0);
    CHECK(house.LiveUntil([&] { return screen.IsActive(); }, 1));
}

TEST_CASE("a badly worn computer asks for a repair, also after loading") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1", "hour=10"});
    TComputer& computer = *FindThing<TComputer>();
    computer.SetRemainingLifetime(computer.GetLifeTimeRepair() * .4f);
    house.GoOnFrom(house.Save());
    CHECK(house.LiveUntil([] { return Ui::IsTold(News::EType::PC_HEALTH); }, 10));
}

TEST_CASE("a computer is repaired once, however often that is asked for, and a new one isn't") {
    ClickedHouse house(ChannelType::Gaming, 5, {"quiet=1", "money=5000"});
    Courses& courses = *house.engine().courses;
    courses.StartCourse(*courses.GetCourse(int(CourseType::TechPc_bas)), house.player().vidstarID);
    courses.CompleteCourse(house.player().vidstarID);
    TComputer& computer = *FindThing<TComputer>();
    computer.SetRemainingLifetime(computer.GetLifeTimeRepair() - .5f);
    int repairs = 1;
    SUBCASE("it is asked for twice") {
        REQUIRE(house.Choose(computer, "Repair"));
        CHECK(house.WhyNot(computer, "Repair") == "It's planned already");
        computer.ChooseRepair();
    }
    SUBCASE("a new one comes before the star") {
        REQUIRE(house.Choose(computer, "Repair"));
        computer.Replace();
        repairs = 0;
    }
    SUBCASE("a new one comes before the technician") {
        house.player().vidstar->data->Energy = 100;
        computer.SetRemainingLifetime(computer.GetLifeTimeRepair() * .5f);
        REQUIRE(house.Choose(computer, "Repair ($"));
        computer.Replace();
        repairs = 0;
    }
    CHECK(house.BecomesFree(60));
    CHECK(house.LiveUntil([] { return Game::instance->friends.empty(); }, 60));
    house.LiveSeconds(1);
    CHECK(computer.GetNumReparations() == repairs);
}

TEST_CASE("the expenses are the rent and the salaries") {
    ClickedHouse house(ChannelType::Gaming);
    Engine& engine = house.engine();
    const DAO::Vidstar& teammate = *VidstarDAO::GetOtherVidstars().front();
    engine.collaborators->NewContract(teammate.Id, 3, 150);
    engine.collaborators->collaborators.push_back(VidstarDAO::GetVidstarController(teammate.Id));
    engine.current_house = 2;
    UIController::instance->ShowScreen(EPopup::WeeklyExpenses);
    const UIWeeklyExpenses& screen = house.WaitFor<UIWeeklyExpenses>();
    CHECK(screen.totalExpenses->text.Get() == "$470");
    CHECK(screen.infoColabs[0]->colabsName->text.Get() == teammate.Name);
    CHECK(screen.infoColabs[1]->unlock_text->text.Get() == "Opens in The Keeper's House");
}

TEST_SUITE_END();
