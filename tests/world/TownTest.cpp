#include <doctest/doctest.h>

#include <cmath>

#include "characters/camera/CameraMove.h"
#include "characters/people/behaviours/AI_FollowPlayer.h"
#include "characters/people/behaviours/AI_Talk.h"
#include "characters/people/guests/AI_ConcertPlay.h"
#include "characters/people/guests/AI_Photocall.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Company.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/EventQueries.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Network_user.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "platform/animation/Animator.h"
#include "platform/input/Input.h"
#include "platform/render/Ambience.h"
#include "platform/space/NavMesh.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/EventBooking.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/market/Collaborators.h"
#include "simulation/people/FriendData.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/characters/Company.h"
#include "tests/simulation/Listener.h"
#include "tests/world/GoingOut.h"
#include "world/objects/FindThing.h"
#include "world/objects/furniture/TRecreativa.h"
#include "world/objects/outside/TMovieSeat.h"
#include "world/objects/outside/TPoseFor.h"
#include "world/objects/ways/TFloor.h"
#include "world/places/Cinema.h"
#include "world/places/Photocall.h"
#include "world/places/Wedding.h"

using namespace platform;

namespace {

constexpr std::string_view home = "habitacio_tavo_house0";

template <class Kind>
Kind& ThePlace() {
    return dynamic_cast<Kind&>(*Game::instance->place);
}

bool CanWalk(vec3 from, vec3 to) {
    const NavPath path = NavMesh::FindPath(from, to);
    return path.status == NavPath::Status::Complete && glm::distance(path.corners.back(), to) < .25f;
}

Cinema& GoToCinema(LivingHouse& life) {
    REQUIRE(LiveUntilScene(life, "Photocall"));
    ThePlace<Photocall>().OnPlayerExitPhotocall();
    REQUIRE(LiveUntilScene(life, "cinema"));
    return ThePlace<Cinema>();
}

// True while the last words of an evening are shown. Closes all other messages.
bool IsGoodbye() {
    const UIGenericPopupBi& message = *UIController::instance->popBi;
    if (message.isVisible && message.textTitle->text.Get() == "Time to go home") return true;
    AgreeToAll();
    return false;
}

bool FilmBegins(LivingHouse& life) {
    return life.LiveUntil([&] { return AgreeToAll(), !life.engine().isTimePaused; }, 45);
}

}  // namespace

TEST_CASE(
    "a party or a fair has its guests, the friends among them, and sends the player home when it is over") {
    const struct {
        const char *event, *scene;
    } places[] = {{"event=1", "discoteca"},      {"event=6", "barco"},
                  {"event=10", "convenciones1"}, {"event=12", "convenciones2"},
                  {"event=13", "convenciones3"}, {"studio=1", "Moda_EstudioFotografia"}};
    for (const auto& place : places) {
        CAPTURE(place.scene);
        LivingHouse life(ChannelType::Gaming, 5, {"good_friends=2", place.event});
        const DAO::Event& event = *life.engine().events->GetNextEvent();
        REQUIRE(LiveUntilScene(life, place.scene));
        CHECK(event.Assisted == 1);
        CHECK(Game::instance->friends.size() >= 8);
        for (const DAO::Friend_data* along : life.engine().vidstar->currentFriendsParty)
            CHECK(std::ranges::count(Game::instance->friends, along->Vidstar,
                                     [](const Character& one) { return one->vidstarID; }) == 1);
        for (const TRecreativa* machine : FindThings<TRecreativa>())
            CHECK(CanWalk(life.player().GetObject().GetPosition(), machine->trStart->GetPosition()));

        life.engine().vidstar->partyRemainingTime = .001f;
        REQUIRE(LiveUntilScene(life, home));
        CHECK_FALSE(life.engine().eventController->HasPlans());
        CHECK(
            life.LiveUntil([] { return UIController::instance->IsScreenActive(EPopup::EventComplete); }, 3));
    }
}

TEST_CASE("where one sees the sky, it is that of the hour") {
    const auto sky = [](const char* event, std::string_view scene, const char* day) {
        LivingHouse life(ChannelType::Gaming, 5, {"good_friends=2", event, day});
        REQUIRE(LiveUntilScene(life, scene));
        life.LiveSeconds(.2f);
        return Ambience::Current().top;
    };
    for (const auto& [event, scene] : {std::pair("event=10", "convenciones1"), {"event=6", "barco"}}) {
        CAPTURE(scene);
        CHECK(sky(event, scene, "day=0.4").g > 2 * sky(event, scene, "day=0").g);
    }
}

TEST_CASE("an evening also ends for who doesn't answer its last words") {
    for (const bool withEscape : {true, false}) {
        CAPTURE(withEscape);
        LivingHouse life(ChannelType::Gaming, 5, {"good_friends=2", "event=1"});
        REQUIRE(LiveUntilScene(life, "discoteca"));
        life.engine().vidstar->partyRemainingTime = .001f;
        UIGenericPopupBi& popup = *UIController::instance->popBi;
        REQUIRE(life.LiveUntil([&] { return popup.isVisible && popup.HasINAnimationEnded; }, 20));
        withEscape ? popup.OnCancel() : popup.OutSilent();
        CHECK(LiveUntilScene(life, home, withEscape ? 5 : 25));
    }
}

TEST_CASE("an evening that ends during a selfie still says goodbye, and no guest leaves before that") {
    LivingHouse life(ChannelType::Gaming, 5, {"good_friends=2", "event=6"});
    REQUIRE(LiveUntilScene(life, "barco"));
    life.LiveUntil([] { return AgreeToAll(), false; }, 3);
    life.player().ChangeState(EPlayerStates::PS_Selfie);
    REQUIRE(life.LiveUntil([] { return Ui::IsScreenActive(EPopup::Selfie); }, 5));
    life.engine().vidstar->partyRemainingTime = .0001f;
    REQUIRE(life.LiveUntil(IsGoodbye, 10));
    life.LiveSeconds(2);
    for (const Character& guest : Game::instance->friends)
        CHECK(guest->currentAction != EPlayerActions::PA_ExitHouse);
}

TEST_CASE("an evening that is over waits for the answer of somebody who is being asked out") {
    LivingHouse life(ChannelType::Gaming, 5, {"good_friends=2", "event=1"});
    REQUIRE(LiveUntilScene(life, "discoteca"));
    DAO::Friend_data& row = *life.engine().vidstar->currentFriendsParty.at(0);
    row.Affinity = 100;
    row.Level = FriendData::GetNextLevel(row);
    life.LiveSeconds(3);
    Ask(life, *Game::instance->GetPlayerInSceneWithId(row.Vidstar), EFriendActions::AskDate);
    REQUIRE(life.LiveUntil([&] { return IsInteraction(life.player().currentAction); }, 10));
    life.engine().vidstar->partyRemainingTime = .0001f;
    REQUIRE(LiveUntilScene(life, home));
    CHECK(row.Relation == int(EFriendRelation::More_than_friends));
}

TEST_CASE("an evening that is over waits while the player reads a guest's request") {
    LivingHouse life(ChannelType::Gaming, 5, {"good_friends=2", "event=1"});
    REQUIRE(LiveUntilScene(life, "discoteca"));
    life.LiveSeconds(3);
    PlayerStateManager& guest = *Game::instance->friends.front();
    guest.SetAsStoryNPC();
    life.engine().npc->PerformAction(
        &life.player(), &guest, EFriendActions::Talk, guest.GetObject().FindComponent<TPlayer>(),
        FriendData::GetByVidstar(guest.vidstarID), ETalkSubject::NPCEventStory, 1);
    REQUIRE(life.LiveUntil([&] { return IsInteraction(life.player().currentAction); }, 20));
    life.engine().vidstar->partyRemainingTime = .0001f;
    REQUIRE(life.LiveUntil([] { return AgreeToAll(), Ui::IsScreenActive(EPopup::MissionBrief); }, 20));
    float x = 0;
    const auto movesHand = [&] { Input::FeedPointer({std::fmod(++x, 99.f), 300}); };  // popups wait for it
    life.LiveUntil([&] { return movesHand(), false; }, 20);
    CHECK(Ui::IsScreenActive(EPopup::MissionBrief));
    Ui::HideActiveScreen();
    CHECK(life.LiveUntil([&] { return movesHand(), IsGoodbye(); }, 10));
}

TEST_CASE("a friend who asks the player out comes along") {
    LivingHouse life(ChannelType::Gaming, 5, {"level=5", "good_friends=1", "asked_out=1", "hour=18"});
    AI_Talk* asker = nullptr;
    REQUIRE(life.LiveUntil([&] { return asker = World::Get().FindComponent<AI_Talk>(); }, 20));
    life.LiveSeconds(8);
    asker->StartTalk();
    REQUIRE(life.LiveUntil([] { return UIController::instance->IsTherePopupVisible(); }, 20));
    Listener(life).Listen();
    const DAO::Event* evening = EventDAO::GetAll().back();
    REQUIRE(LiveUntilScene(life,
                           EventDAO::GetType(*evening) == EventDAO::EType::Cine ? "Photocall" : "discoteca"));
    CHECK(Game::instance->GetPlayerInSceneWithId(DAO::FriendsAt(*evening).at(0)));
}

TEST_CASE(
    "a teammate on vacation comes to a booked evening, and one who has fallen out with the star doesn't") {
    const struct {
        ChannelType channel;
        std::vector<std::string> settings;
        bool SceneKind::* place;
        bool isOnVacation;  // else they have fallen out
    } cases[] = {
        {ChannelType::Gaming, {"event=1"}, &SceneKind::dancing, false},
        {ChannelType::Cocina, {"restaurant=1", "teammate=1"}, &SceneKind::isRestaurant, false},
        {ChannelType::Cocina, {"restaurant=1", "teammate=1"}, &SceneKind::isRestaurant, true},
        {ChannelType::Music, {"musical=1", "song=5", "concert=2"}, &SceneKind::isConcertHall, false},
        {ChannelType::Music, {"musical=1", "song=5", "concert=2"}, &SceneKind::isConcertHall, true},
    };
    for (const auto& [channel, settings, place, isOnVacation] : cases) {
        CAPTURE(int(channel));
        CAPTURE(isOnVacation);
        std::vector<std::string> all{"house=2", "level=20", "team=1", "quiet=1"};
        all.insert(all.end(), settings.begin(), settings.end());
        LivingHouse life(channel, 5, all);
        Collaborators& team = *life.engine().collaborators;
        const std::int64_t leo = team.collaborators.at(1)->GetID();
        DAO::Event& evening = *life.engine().events->GetNextEvent();
        if (place == &SceneKind::dancing) evening.Friends_ids = Join(leo, "_X_X");
        if (place == &SceneKind::isConcertHall)
            DAO::DAOExcel::Concert_data->fill().front()->Players =
                Join(life.player().vidstarID, "_", leo, "_x_x_x");
        REQUIRE(std::ranges::count(EventBooking::CompanyAt(evening), leo) == 1);
        if (isOnVacation)
            team.SendToVacation(*team.collaborators.at(1));
        else
            FriendData::BreakRelation(*FriendData::GetByVidstar(leo), EFriendRelation::Hater);
        const auto isThere = [&] {
            if (!Game::instance || !Game::instance->loaded || Game::instance->loading) return false;
            if (Loader::IsInHouse()) AgreeToAll();
            return Loader::Here().*place;
        };
        REQUIRE(life.LiveUntil(isThere, 200));
        life.LiveSeconds(2);
        CHECK(std::ranges::count(life.engine().eventController->GetOuting().along, leo) == isOnVacation);
        const Game::Character here = Game::instance->GetPlayerInSceneWithId(leo);  // may be in the audience
        const bool isWithPlayer =
            here && (here->isCollaborator || here->GetObject().GetComponent<AI_ConcertPlay>() ||
                     here->GetObject().GetComponent<AI_FollowPlayer>());
        CHECK(isWithPlayer == isOnVacation);
    }
}

TEST_CASE("the way along the carpet opens to who has posed, and waited until another one had") {
    LivingHouse life(ChannelType::Gaming, 5, {"event=2"});
    REQUIRE(LiveUntilScene(life, "Photocall"));
    const vec3 start = life.player().GetObject().GetPosition(),
               doors = World::Get().Find("AtTheDoors")->GetPosition();
    CHECK(!CanWalk(start, doors));
    TPoseFor& spot = *FindThing<TPoseFor>();
    World::Get().FindComponent<AI_Photocall>()->startPosing = true;
    REQUIRE(life.LiveUntil([&] { return spot.countPosing == 1; }, 30));
    spot.OnActionClicked(0);
    REQUIRE(life.LiveUntil([&] { return AgreeToAll(), spot.userPosed; }, 60));
    NavMesh::Current()->Build();
    CHECK(CanWalk(start, doors));
}

TEST_CASE("two who talk at the open front of a disco have the room behind them, not the dark") {
    LivingHouse life(ChannelType::Gaming, 5, {"event=1"});
    REQUIRE(LiveUntilScene(life, "discoteca"));
    SceneObject& scene = World::Get().GetScene();
    SceneObject &star = scene.AddChild("Star"), &guest = scene.AddChild("Guest");
    const vec3 front{-.5f, 0, 3.2f};
    for (const float heading : {60, 300}) {
        CAPTURE(heading);
        const vec3 ahead = TurnFromDegrees({0, heading, 0}) * vec3(0, 0, .3f);
        star.SetPosition(front - ahead);
        guest.SetPosition(front + ahead);
        CameraMove::instance->pairShot.BeginTalk(star, guest);
        life.LiveSeconds(1.5f);
        CHECK(CameraMove::instance->GetObject().GetForward().z < -.5f);
    }
}

TEST_CASE("on a carpet the camera stays with two who talk at its end") {
    LivingHouse life(ChannelType::Gaming, 5, {"event=2"});
    REQUIRE(LiveUntilScene(life, "Photocall"));
    PairShot& shot = CameraMove::instance->pairShot;
    shot.Begin(life.player().GetObject(), *World::Get().Find("Guest1"));
    life.LiveSeconds(3);
    CHECK(shot.IsOnShow());
}

TEST_CASE(
    "in the cinema every seat can be reached, friends sit beside the player, and the film always begins") {
    LivingHouse life(ChannelType::Gaming, 5, {"good_friends=3", "event=2"});
    Cinema& cinema = GoToCinema(life);
    for (const Cinema::Seat& seat : cinema.allSeats) {
        CHECK_MESSAGE(CanWalk(life.player().GetObject().GetPosition(), seat->trStart->GetPosition()),
                      seat->Path());
        CHECK(seat->canDoClick == !seat->associatedPlayer);
    }
    TMovieSeat& mine = World::Get().Find("SeatC4")->NeedComponent<TMovieSeat>();

    SUBCASE("with room") {
        const float doorsOpened = life.engine().current_day;
        mine.OnActionClicked(0);
        REQUIRE(FilmBegins(life));
        // The film must begin within half an hour, because the evening ends after three.
        CHECK((life.engine().current_day - doorsOpened) * 24 < .5f);
        for (const Cinema::Seat& next : mine.adjacentSeats) {
            CHECK(std::ranges::count(cinema.realFriends, next->associatedPlayer) == 1);
            CHECK(next->isBeingUsed);
        }
    }
    SUBCASE("in the last row, which has too few free seats for three friends") {
        World::Get().Find("SeatD1")->NeedComponent<TMovieSeat>().OnActionClicked(0);
        REQUIRE(FilmBegins(life));
        CHECK(cinema.playerAlone);
        CHECK(std::ranges::all_of(cinema.realFriends, [](const Game::Character& one) {
            return one->currentStateEnum == EPlayerStates::PS_Butaca;
        }));
    }
    SUBCASE("without a seat for the friends") {
        cinema.availableSeats = {&mine};
        mine.OnActionClicked(0);
        CHECK(FilmBegins(life));
        CHECK(cinema.playerAlone);
    }
}

TEST_CASE("a film waits while a message stops the clock, and ends with the evening, once") {
    LivingHouse life(ChannelType::Gaming, 5, {"event=2"});
    GoToCinema(life);
    World::Get().Find("SeatC4")->NeedComponent<TMovieSeat>().OnActionClicked(0);
    REQUIRE(FilmBegins(life));
    const Animator& film = World::Get().Find("Film")->NeedComponent<Animator>();
    life.LiveSeconds(2);
    Ui::Say({.title = "Neighbor", .text = "Popcorn?", .isAtOnce = true});
    life.LiveSeconds(1);
    const float stands = film.GetState().time;
    life.LiveSeconds(5);
    CHECK(film.GetState().time == stands);
    const auto isOver = [] { return AgreeToAll(), !Game::instance->IsPartyOn(); };
    CHECK_FALSE(life.LiveUntil(isOver, 15));
    REQUIRE(life.LiveUntil(isOver, 15));
    CHECK(film.GetObject().Need("end").IsActiveSelf());
}

TEST_CASE("who walks a few steps after a talk in the cinema sits down again, and can talk once more") {
    LivingHouse life(ChannelType::Gaming, 5, {"good_friends=3", "event=2"});
    const Cinema& cinema = GoToCinema(life);
    World::Get().Find("SeatC4")->NeedComponent<TMovieSeat>().OnActionClicked(0);
    REQUIRE(FilmBegins(life));
    life.engine().vidstar->partyRemainingTime = 1;
    PlayerStateManager& star = life.player();
    const auto comesTo = [&](EPlayerStates state) {
        return life.LiveUntil([&] { return AgreeToAll(), star.currentStateEnum == state; }, 25);
    };
    for (const float steps : {0.f, .05f, .1f}) {  // the walks end at different moments
        Ask(life, *cinema.realFriends.front(), EFriendActions::Talk);
        REQUIRE(comesTo(EPlayerStates::PS_Talk));
        REQUIRE(comesTo(EPlayerStates::PS_Idle));
        const vec3 here = star.GetObject().GetPosition();
        for (const float away : {.25f, .5f}) {
            star.EnqueueAction({EOrderActions::OA_WalkTo, star, Ref<TObject>(FindThing<TFloor>()),
                                here + vec3(0, 0, away + steps)});
            life.LiveSeconds(.1f);
        }
        REQUIRE(comesTo(EPlayerStates::PS_Butaca));
    }
}

TEST_CASE("a film that has ended doesn't begin again for who leaves the game while the lights go on") {
    LivingHouse life(ChannelType::Gaming, 5, {"event=2"});
    GoToCinema(life);
    World::Get().Find("SeatC4")->NeedComponent<TMovieSeat>().OnActionClicked(0);
    REQUIRE(FilmBegins(life));
    life.engine().vidstar->partyRemainingTime = .001f;
    REQUIRE(life.LiveUntil([] { return !Game::instance->IsPartyOn(); }, 5));
    life.LiveSeconds(1);
    life.GoOnFrom(life.Save());
    CHECK_FALSE(life.engine().eventController->LeftHalfway());
    CHECK_FALSE(life.LiveUntil([&] { return life.player().IsOrderEnqueued(EOrderActions::OA_GoParty); }, 10));
}

TEST_CASE("a launch party goes on to its carpet, even with nothing to show") {
    for (const char* what : {"launch=0", "launch=1", "launch=2", "launch=3"}) {
        CAPTURE(what);
        LivingHouse life(ChannelType::Gaming, 5, {"level=5", what});
        REQUIRE(LiveUntilScene(life, "sala_actes"));
        CHECK_FALSE(CameraMove::instance->canMovePlayer);  // the star would find no way back to the seat
        REQUIRE(LiveUntilScene(life, "Photocall Eventos"));
        ThePlace<Photocall>().OnPlayerExitPhotocall();
        CHECK(life.LiveUntil(IsGoodbye, 10));
        CHECK(LiveUntilScene(life, home));
    }
}

TEST_CASE("the maker of a new console likes who comes to its launch, once") {
    LivingHouse life(ChannelType::Gaming, 5, {"level=5", "launch=1"});
    const auto liking = [] {
        std::int64_t points = 0;
        for (const DAO::Company* maker : DAO::DAOExcel::Company->fill()) points += maker->Affinity;
        return points;
    };
    REQUIRE(LiveUntilScene(life, "Photocall Eventos"));
    const std::int64_t first = liking();
    CHECK(first > 0);
    life.GoOnFrom(life.Save());
    REQUIRE(LiveUntilScene(life, "Photocall Eventos", 150));
    CHECK(liking() == first);
}

TEST_CASE("a launch from the network's board names its day, and counts for the month once attended") {
    LivingHouse life(ChannelType::Gaming, 5, {"level=5", "launch_offer=2", "no_waiting=1"});
    StoryFactory& stories = *life.engine().storyFactory;
    REQUIRE(life.LiveUntil([&] { return stories.GetPendingNetworkStoriesCount() == 1; }, 5));
    DAO::Story& note = *stories.GetPendingNetworkStories().front();
    const std::string onTheBoard = StoryFactory::TextsOf(note).description;
    stories.createNetworkStory(note, -1)->AcceptStory();
    const float day = EventDAO::GetEvent(note.Param3)->Day;
    CHECK(day > 2);
    CHECK(onTheBoard.find(LocaleManager::formatDate(day)) != std::string::npos);

    REQUIRE(LiveUntilScene(life, "Photocall Eventos", 150));
    ThePlace<Photocall>().OnPlayerExitPhotocall();
    REQUIRE(LiveUntilScene(life, home));
    CHECK(life.LiveUntil([&] { return note.Complete == 1; }, 10));
    CHECK(NetworkDAO::GetNetworkChannel(ChannelDAO::getChannel()->Id)->Month_events == 1);
}

TEST_CASE("a new console is offered a week ahead, and its launch is booked for the day it is announced") {
    LivingHouse life(ChannelType::Gaming);
    const DAO::Gaming_platform& next = *GamingPlatformDAO::GetNextPlatformPresentation();
    life.engine().current_day = next.Anounce_date - 6.99f;
    Story& offer = *life.engine().storyFactory->createStory(
        *StoryDAO::GetStoryData(EStoryType::EventConsolePresentation), -1, nullptr, false);
    CHECK(StoryFactory::TextsOf(*offer.data).description.find(LocaleManager::formatDate(next.Anounce_date)) !=
          std::string::npos);
    offer.AcceptStory();
    const auto launch = EventDAO::GetEvent(offer.data->Param3);
    REQUIRE(launch);
    CHECK(int(launch->Day) == int(next.Anounce_date));
    CHECK(launch->Param1 == next.Id);
    CHECK(GamingPlatformDAO::GetNextPlatformPresentation()->Id != next.Id);
}

TEST_CASE("who closes the game at an event goes there again, and doesn't pay again") {
    LivingHouse life(ChannelType::Gaming, 5, {"event=10"});
    REQUIRE(LiveUntilScene(life, "convenciones1"));
    const float money = life.engine().Money();
    life.GoOnFrom(life.Save());
    CHECK(LiveUntilScene(life, "convenciones1"));
    CHECK(life.engine().Money() == money);
}

TEST_CASE("the wedding marries the two, and the partner isn't among the guests") {
    LivingHouse life(ChannelType::Gaming, 5, {"good_friends=2", "engaged=1"});
    const DAO::Friend_data& partner = *FriendData::FindFriends(EFriendRelation::Engaged).at(0);
    REQUIRE(LiveUntilScene(life, "Cinematica Boda"));
    CHECK(std::ranges::count(Wedding::GuestList(partner.Vidstar), &partner) == 0);
    REQUIRE(LiveUntilScene(life, home));
    CHECK(EFriendRelation(partner.Relation) == EFriendRelation::Married);
}

TEST_CASE("who closes the game while the wedding still loads can marry afterwards") {
    LivingHouse life(ChannelType::Gaming, 5, {"good_friends=2", "engaged=1"});
    REQUIRE(LiveUntilScene(life, "Cinematica Boda"));
    life.GoOnFrom(life.Save());  // as early as the game can be saved there
    REQUIRE(LiveUntilScene(life, "Cinematica Boda"));
    REQUIRE(LiveUntilScene(life, home));
    CHECK(FriendData::FindFriends(EFriendRelation::Married).size() == 1);
}
