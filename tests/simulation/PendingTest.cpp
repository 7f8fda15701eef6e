// Promises and questions to the player must survive leaving the game and going out, however often.
#include <doctest/doctest.h>

#include <glm/geometric.hpp>

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Talk.h"
#include "characters/people/collaborators/AI_Colaborator.h"
#include "characters/people/collaborators/TeamDecisions.h"
#include "characters/people/guests/AI_Party.h"
#include "characters/people/relations/FriendCall.h"
#include "characters/people/relations/NPCActionPack.h"
#include "characters/people/relations/NPCController.h"
#include "characters/people/visitors/AI_IntruderPlay.h"
#include "characters/people/visitors/AI_Mom.h"
#include "characters/states/house/PlayerUseFreezerState.h"
#include "data/DAOExcel.h"
#include "data/tables/Event.h"
#include "data/tables/Food_data.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Mini_historia.h"
#include "data/tables/Npc_proactive_actions.h"
#include "data/tables/Savegame.h"
#include "data/tables/Social_network.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "data/tables/Vidstar.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Control.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "services/interface/Errands.h"
#include "services/interface/PostTutorial.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/saving/GameSaver.h"
#include "services/saving/SaveThread.h"
#include "services/startup/Loader.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/people/EFriendRelation.h"
#include "simulation/people/FriendData.h"
#include "simulation/shops/FoodDAO.h"
#include "simulation/stories/EStoryType.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/MiniHistorias.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "tests/characters/Company.h"
#include "tests/simulation/Listener.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/world/GoingOut.h"
#include "ui/framework/UIController.h"
#include "ui/popups/UIGenericPopupBi.h"
#include "ui/popups/UIGenericPopupCPM.h"
#include "ui/popups/UIGenericPopupMarkExam.h"
#include "ui/popups/UIGenericPopupMiniHistoria.h"
#include "ui/popups/UIGenericPopupRival.h"
#include "ui/shops/UIWebShopScreen.h"
#include "ui/tutorial/UITutorial.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/furniture/TFreezer.h"
#include "world/places/Place.h"

TEST_SUITE_BEGIN("pending");

static bool IsAsked(LivingHouse& house) {
    return house.LiveUntil([] { return UIController::instance->IsTherePopupVisible(); }, 10);
}

static bool HasVisitor() {
    return std::ranges::any_of(Game::instance->friends,
                               [](const Game::Character& one) { return bool(one->npcStory); });
}

static float HourOf(const LivingHouse& house) {
    return std::fmod(house.engine().current_day, 1.f) * 24;
}

static bool IsVisited(LivingHouse& house) {
    return house.LiveUntil(HasVisitor, 30);
}

TEST_CASE("a question or a visitor without an answer comes again each time, and not after a no") {
    const struct {
        const char* name;
        ChannelType channel;
        std::vector<std::string> settings;
        bool (*hasCome)(LivingHouse&);
    } cases[] = {
        {"opening for a band",
         ChannelType::Music,
         {"house=2", "level=14", "subs=20000", "request=13"},
         IsAsked},
        {"a photo studio", ChannelType::Moda, {"house=2", "level=14", "subs=20000", "request=9"}, IsAsked},
        {"a launch", ChannelType::Gaming, {"house=2", "level=14", "subs=20000", "request=2"}, IsAsked},
        {"a guest video", ChannelType::Gaming, {"level=4", "guest_video=1"}, IsAsked},
        {"a friend's request", ChannelType::Music, {"request=12"}, IsVisited},
        {"a friend asks one out",
         ChannelType::Gaming,
         {"level=4", "good_friends=1", "asked_out=1", "hour=18"},
         IsVisited},
    };
    for (const auto& c : cases) {
        CAPTURE(c.name);
        std::vector<std::string> settings = c.settings;
        settings.push_back("quiet=1");
        LivingHouse house(c.channel, 5, settings);
        const auto waiting = [] {
            return DAO::DAOExcel::Story->FillData(
                [](const DAO::Story& row) { return row.Asked && !row.Started && !row.Complete; });
        };
        for (int times = 0; times < 3; ++times) {
            CAPTURE(times);
            CHECK(c.hasCome(house));
            REQUIRE(waiting().size() == 1);
            house.GoOnFrom(house.Save());
        }
        REQUIRE(c.hasCome(house));
        for (const auto& visitor : Game::instance->friends)
            if (const auto offer = visitor->npcStory) offer->Decline();
        Listener player(house);
        player.saysYes = false;
        player.Listen();
        CHECK(waiting().empty());
    }
}

static DAO::Friend_data& TheOnlyFriend() {
    const auto friends = FriendData::FindEqualOrBetterThan(EFriendRelation::Friend);
    for (DAO::Friend_data* other : friends)
        if (other != friends[0]) other->Relation = int(EFriendRelation::Someone);
    return *friends[0];
}

TEST_CASE("a friend who is here with something else asks one out when spoken to") {
    LivingHouse house(ChannelType::Gaming, 5, {"level=4", "good_friends=1", "hour=18", "quiet=1"});
    Game& game = *Game::instance;
    game.StartRoutine(
        game.SpawnPlayer(&*VidstarDAO::GetVidstar(TheOnlyFriend().Vidstar), "AI_Talk", -1, -1, {}));
    REQUIRE(house.LiveUntil([&] { return game.friends.size() == 1; }, 20));
    REQUIRE(house.LiveUntil([&] { return HourOf(house) >= 18; }, 20));
    house.engine().storyFactory->createStory(*StoryDAO::GetStoryData(EStoryType::EventCinemaParty), -1,
                                             nullptr, false);
    house.LiveSeconds(2);
    CHECK_FALSE(Ui::IsTherePopupOrQueue());
    game.friends[0]->GetObject().NeedComponent<AI_Talk>().StartTalk();
    CHECK(IsAsked(house));
}

TEST_CASE("a friend who is here to play asks one out in the evening, and only while the star is at home") {
    LivingHouse house(ChannelType::Gaming, 5, {"level=4", "good_friends=1", "hour=17", "quiet=1"});
    Game& game = *Game::instance;
    game.StartRoutine(
        game.SpawnPlayer(&*VidstarDAO::GetVidstar(TheOnlyFriend().Vidstar), "AI_IntruderPlay", -1, -1, {}));
    REQUIRE(house.LiveUntil([&] { return game.friends.size() == 1; }, 20));
    house.engine().storyFactory->createStory(*StoryDAO::GetStoryData(EStoryType::EventCinemaParty), -1,
                                             nullptr, false);
    house.player().GetObject().SetActive(false);
    REQUIRE(house.LiveUntil([&] { return HourOf(house) > 18.5f; }, 60));
    CHECK_FALSE(Ui::IsTherePopupOrQueue());
    house.player().GetObject().SetActive(true);
    CHECK(IsAsked(house));
}

TEST_CASE("who waits with a question still asks it if hired meanwhile, or if a spouse's visit falls due") {
    for (const bool isHired : {true, false}) {
        CAPTURE(isHired);
        LivingHouse house(ChannelType::Gaming, 5,
                          {"house=2", "level=20", "good_friends=1", "asked_out=1", "hour=18", "quiet=1"});
        REQUIRE(IsVisited(house));
        const Game::Character asker = Game::instance->friends[0];
        house.LiveSeconds(5);
        if (isHired) {
            TeamDecisions::Hire(*asker->vidstar, 93);
            REQUIRE(LiveUndisturbedUntil(house, [&] { return asker->isCollaborator; }, 60));
        } else {
            FriendData::GetByVidstar(asker->vidstarID)->Relation = int(EFriendRelation::Married);
            Game::instance->AppearLover(asker->vidstarID);
        }
        house.LiveSeconds(3);
        auto* const talk = asker->GetObject().GetComponent<AI_Talk>();
        REQUIRE(talk);
        talk->StartTalk();
        REQUIRE(IsAsked(house));
        Listener player(house);
        player.saysYes = false;
        player.Listen();
        const auto works = [&] {
            return asker && asker->GetObject().IsActive() &&
                   dynamic_cast<AI_Colaborator*>(asker->currentAI.Get());
        };
        CHECK(LiveUndisturbedUntil(house, [&] { return isHired ? works() : !asker; }, 200));
    }
}

TEST_CASE("a friend who is just leaving comes again to ask one out, and isn't hurt that nobody answered") {
    LivingHouse house(ChannelType::Gaming, 5, {"level=4", "good_friends=1", "hour=18", "quiet=1"});
    Game& game = *Game::instance;
    DAO::Friend_data& asker = TheOnlyFriend();
    game.StartRoutine(game.SpawnPlayer(&*VidstarDAO::GetVidstar(asker.Vidstar), "AI_Talk", -1, -1, {}));
    REQUIRE(house.LiveUntil([&] { return game.friends.size() == 1; }, 20));
    const float liking = FriendData::GetPercent(asker);
    const platform::Ref<PlayerStateManager> leaving = game.friends[0];
    leaving->GetObject().NeedComponent<AI_Talk>().CancelTalk();
    house.engine().storyFactory->createStory(*StoryDAO::GetStoryData(EStoryType::EventCinemaParty), -1,
                                             nullptr, false);
    REQUIRE(house.LiveUntil([&] { return !leaving; }, 30));
    CHECK(FriendData::GetPercent(asker) == liking);
    CHECK(house.LiveUntil([&] { return game.friends.size() == 1; }, 20));
}

TEST_CASE("a friend who asks one out is hurt by a no, and not by going home unheard") {
    for (const bool isRefused : {false, true}) {
        CAPTURE(isRefused);
        LivingHouse house(ChannelType::Gaming, 5,
                          {"level=4", "good_friends=1", "asked_out=1", "hour=18", "quiet=1"});
        REQUIRE(IsVisited(house));
        const platform::Ref<PlayerStateManager> asker = Game::instance->friends[0];
        const DAO::Friend_data& friendship = *FriendData::GetByVidstar(asker->vidstarID);
        const float liking = FriendData::GetPercent(friendship);
        if (isRefused) asker->npcStory->Decline();
        asker->GetObject().NeedComponent<AI_Talk>().CancelTalk();
        REQUIRE(house.LiveUntil([&] { return !asker; }, 30));
        CHECK((FriendData::GetPercent(friendship) < liking) == isRefused);
    }
}

TEST_CASE("who is engaged and asks one out says what a no would make of the two") {
    LivingHouse house(ChannelType::Gaming, 5,
                      {"level=4", "good_friends=1", "asked_out=1", "hour=18", "quiet=1"});
    REQUIRE(IsVisited(house));
    const Game::Character asker = Game::instance->friends[0];
    DAO::Friend_data& bond = *FriendData::GetByVidstar(asker->vidstarID);
    bond.Relation = int(EFriendRelation::Engaged);
    bond.Level = .1f * FriendData::GetNextLevel(bond);
    house.LiveSeconds(8);
    asker->GetObject().NeedComponent<AI_Talk>().StartTalk();
    REQUIRE(IsAsked(house));
    Listener player(house);
    player.saysYes = false;
    player.Listen();
    CHECK(std::ranges::any_of(player.heard, [](const std::string& said) {
        return said.ends_with("A no would set you back a step, to: Partner.");
    }));
    CHECK(bond.Relation == int(EFriendRelation::Dating));
}

TEST_CASE("nobody asks one to a film when the cinema has closed or guests are here, but the next evening") {
    for (const bool hasGuests : {false, true}) {
        CAPTURE(hasGuests);
        LivingHouse house(ChannelType::Gaming, 5,
                          {"level=4", "good_friends=1", "asked_out=1", "hour=18", "quiet=1"});
        REQUIRE(IsVisited(house));
        const platform::Ref<PlayerStateManager> asker = Game::instance->friends[0];
        if (hasGuests) BeginParty(house.engine(), .1f);
        REQUIRE(house.LiveUntil([&] { return !asker->npcStory; }, 20));
        CHECK(HourOf(house) < (hasGuests ? 21 : 22.5f));
        house.LiveSeconds(3);
        CHECK(bool(asker && dynamic_cast<const AI_Party*>(asker->currentAI.Get())) == hasGuests);
        if (hasGuests) house.GoOnFrom(house.Save());
        REQUIRE(house.LiveUntil([&] { return !asker; }, 60));
        REQUIRE(house.LiveUntil(HasVisitor, 60));
        CHECK(HourOf(house) >= 18);
    }
}

TEST_CASE("nobody rings at night or in the middle of a lesson, for a request or for the story") {
    const struct {
        ChannelType channel;
        std::vector<std::string> settings;
    } cases[] = {{ChannelType::Music, {"request=12"}},
                 {ChannelType::Cocina, {"house=4", "story=Casa5_Festival", "money=9000"}}};
    for (const auto& [channel, settings] : cases) {
        std::vector<std::string> all{"day=6.9", "quiet=1", "untaught=Muro"};
        all.insert(all.end(), settings.begin(), settings.end());
        LivingHouse house(channel, 5, all);
        const auto isVisited = [&] { return HasVisitor() || house.engine().narrativa->GetWaitingVisitor(); };
        house.LiveSeconds(1);
        REQUIRE(Tutorial::StartPostTutorial(PostTutorial::Muro));
        const auto isMorning = [&] { return house.engine().current_day > 7.4f; };
        CHECK_FALSE(house.LiveUntil(isVisited, 2));
        UITutorial::Get()->ButtonPopupOK();
        REQUIRE(house.LiveUntil(isMorning, 120));
        CHECK_FALSE(isVisited());
        Tutorial::SkipTutorial();
        CHECK(house.LiveUntil(isVisited, 20));
    }
}

TEST_CASE(
    "an evening that was left halfway begins again however often one leaves, and pays only what is new") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=14", "quiet=1"});
    const auto evening = []() -> DAO::Event& {
        return *EventDAO::GetAllEventsByType(EventDAO::EType::Disco).front();
    };
    EventDAO::CreateDisco(house.engine().current_day)->Save();
    const auto arrive = [&] {
        EventController& score = *house.engine().eventController;
        score.SetEvent(evening(), *house.engine().vidstar->data);
        Place::MarkAttended(evening());
        return score.GetOuting().experience;
    };
    const auto dance = [&] {
        const float before = house.engine().vidstar->GetCurrentMainExp();
        house.engine().eventController->AddRelationAction(EFriendActions::SuperKiss);
        return house.engine().vidstar->GetCurrentMainExp() - before;
    };
    arrive();
    CHECK(dance() > 0);
    const int earned = house.engine().eventController->GetOuting().experience;
    for (int times = 0; times < 3; ++times) {
        CAPTURE(times);
        house.GoOnFrom(house.Save());
        CHECK(house.LiveUntil([&] { return house.player().IsOrderEnqueued(EOrderActions::OA_GoParty); }, 30));
    }
    CHECK(arrive() == earned);
    CHECK(dance() == 0);
    CHECK(dance() > 0);
}

TEST_CASE("who closes the game at an event is thanked only after coming home from it") {
    LivingHouse house(ChannelType::Music, 5, {"house=2", "level=14", "subs=20000", "quiet=1"});
    const auto stories = [&]() -> StoryFactory& { return *house.engine().storyFactory; };
    stories()
        .createStory(*StoryDAO::GetStoryData(EStoryType::ConcertPublico), -1, nullptr, false)
        ->AcceptStory();
    DAO::Event& concert = *house.engine().events->GetNextEvent();
    house.engine().current_day = concert.Day;
    house.engine().eventController->SetEvent(concert, *house.engine().vidstar->data);
    Place::MarkAttended(concert);

    house.GoOnFrom(house.Save());
    stories().CheckStories(Story::StoryEvent::HourlyUpdate, {}, false);
    REQUIRE(stories().activeStories.size() == 1);
    const auto left = house.engine().eventController->LeftHalfway();
    REQUIRE(left);
    house.engine().eventController->GiveUp(*left);
    stories().CheckStories(Story::StoryEvent::HourlyUpdate, {}, false);
    CHECK(stories().activeStories.empty());
}

TEST_CASE("a friend who calls, and Mom who looks at the week, come again until they are heard") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1", "hour=10"});
    AI_Mom::ComeForTheWeek(12, 0);
    house.GoOnFrom(house.Save());
    CHECK(AI_Mom::numHoursStudy == 12);
    REQUIRE(house.LiveUntil(
        [] { return AI_Mom::Visiting() && UIController::instance->IsTherePopupVisible(); }, 90));
    Listener(house).Listen();
    house.GoOnFrom(house.Save());
    house.LiveSeconds(5);
    CHECK_FALSE(AI_Mom::Visiting());

    DAO::Friend_data& caller = *FriendData::FriendsALL().at(0);
    FriendCall::Ask({caller, *house.engine().npc->proactivesALL.at(0)});
    house.GoOnFrom(house.Save());
    CHECK(IsAsked(house));
    Listener(house).Listen();
    house.GoOnFrom(house.Save());
    CHECK_FALSE(IsAsked(house));
}

static std::vector<std::string> Question() {
    std::vector<std::string> words;
    for (const platform::Label* label :
         UIController::instance->canvasPopups->GetObject().FindComponents<platform::Label>())
        if (label->GetObject().IsActive()) words.push_back(label->text.Get());
    for (const platform::Button* answer :
         UIController::instance->canvasPopups->GetObject().FindComponents<platform::Button>())
        if (answer->GetObject().IsActive()) words.push_back(answer->text.Get());
    return words;
}

TEST_CASE("what was asked stays asked: a friend calls in the same words, a small story names the same one") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "good_friends=12"});
    const auto tell = [&](std::int64_t story) {
        house.engine().miniHistorias->GenerateNewMiniHistory(*DAO::DAOExcel::Mini_historia->getByid(story));
    };
    constexpr std::int64_t aboutFriend = 42, aboutLikedVideo = 48;
    const std::function<void()> questions[] = {
        [&] { FriendCall::Ask({*FriendData::FriendsALL().at(0), *house.engine().npc->proactivesALL.at(0)}); },
        [&] { tell(aboutFriend); }, [&] { tell(aboutLikedVideo); }};
    for (const auto& ask : questions) {
        ask();
        REQUIRE(IsAsked(house));
        const auto asked = Question();
        for (int times = 0; times < 3; ++times) {
            house.GoOnFrom(house.Save());
            REQUIRE(IsAsked(house));
            CHECK(Question() == asked);
        }
        Listener(house).Listen();
    }
}

TEST_CASE("whoever closes a small story's question has let it pass, and hears another one next") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "level=6", "quiet=1"});
    const DAO::Mini_historia& mayComeAgain = *DAO::DAOExcel::Mini_historia->getByid(92);
    house.engine().miniHistorias->GenerateNewMiniHistory(mayComeAgain);
    REQUIRE(IsAsked(house));
    REQUIRE(MiniHistorias::CanBeTold(mayComeAgain));
    house.LiveSeconds(1);
    static_cast<UIGenericPopup&>(*UIController::instance->popMiniHistorias).OnCancel();
    CHECK_FALSE(UIController::instance->IsTherePopupVisible());
    house.GoOnFrom(house.Save());
    CHECK_FALSE(IsAsked(house));
    CHECK_FALSE(MiniHistorias::CanBeTold(mayComeAgain));
}

TEST_CASE("who leaves over a meal has eaten it; a post that was being written gets on the wall") {
    LivingHouse house(ChannelType::Gaming, 5, {"house=2", "quiet=1"});
    house.engine().vidstar->SetHunger(20);
    const FoodDAO::Foods foods = FoodDAO::GetEndlessFoods();
    const auto most = std::ranges::max_element(
        foods, {}, [](const DAO::Food_data* food) { return std::int64_t(food->Hunger_reward); });
    house.player().EnqueueAction(
        {EOrderActions::OA_Eat, house.player(), platform::Ref<TObject>(FindThing<TFreezer>()), *most});
    const auto eats = [&] {
        const auto* meal = dynamic_cast<PlayerUseFreezerState*>(house.player().currentState);
        return meal && meal->isEating;
    };
    REQUIRE(house.LiveUntil(eats, 60));
    const float meal = dynamic_cast<PlayerUseFreezerState&>(*house.player().currentState).totalHungerReward,
                before = house.engine().vidstar->hunger();
    house.player().EnqueueAction(OrderQueue(EOrderActions::OA_Tweeting, house.player(), "Hello, you!", 10));
    house.GoOnFrom(house.Save());
    CHECK(house.engine().vidstar->hunger() > before + .8f * meal);
    CHECK(house.LiveUntil(
        [] {
            return std::ranges::any_of(DAO::DAOExcel::Social_network->fill(),
                                       [](const auto* post) { return post->Message == "Hello, you!"; });
        },
        60));
}

TEST_CASE("a guest is still there, and words that nobody has read are said again") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    const std::int64_t friendId = VidstarDAO::GetOtherVidstars()[0]->Id;
    Game& game = *Game::instance;
    game.StartRoutine(game.SpawnPlayer(VidstarDAO::GetVidstar(friendId), "AI_IntruderPlay", -1, -1, {}));
    const auto guest = [&] { return Game::instance->GetPlayerInSceneWithId(friendId); };
    const auto mind = [&] { return dynamic_cast<AI_IntruderPlay*>(guest()->currentAI.Get()); };
    house.GoOnFrom(house.Save());  // while the guest comes in
    REQUIRE(guest());
    CHECK(guest()->currentStateEnum == EPlayerStates::PS_EnterHouse);
    REQUIRE(IsAsked(house));  // the guest's greeting

    const auto said = [] { return std::string(UIController::instance->popBi->textDes->text); };
    const std::string words = said();
    const platform::vec3 place = guest()->GetObject().GetPosition();
    const float stayed = mind()->timeInHouse;
    Ui::ShowPopupCPM();
    house.GoOnFrom(house.Save());
    REQUIRE(guest());
    CHECK(glm::distance(guest()->GetObject().GetPosition(), place) < .5f);
    CHECK(mind()->timeInHouse == doctest::Approx(stayed).epsilon(.1));
    REQUIRE(IsAsked(house));
    CHECK(said() == words);
    house.LiveSeconds(1);
    UIController::instance->popBi->OnButtonOk();
    REQUIRE(house.LiveUntil([] { return UIController::instance->pupupCPM->isVisible; }, 10));
    house.LiveSeconds(1);
    UIController::instance->pupupCPM->OnButtonClose();

    house.GoOnFrom(house.Save());
    CHECK(guest());
    CHECK_FALSE(IsAsked(house));  // everything has been read
}

TEST_CASE("whoever waits to say something stands there again after leaving") {
    using Visitor = Game::Character;
    const auto storyteller = [] {
        const VidstarController* const one = Game::instance->engine->narrativa->GetWaitingVisitor();
        return one ? Game::instance->GetPlayerInSceneWithId(one->GetID()) : nullptr;
    };
    const auto asker = [] { return HasVisitor() ? Game::instance->friends[0] : nullptr; };
    const auto mom = [] { return AI_Mom::Visiting() ? Game::instance->momReference : nullptr; };
    const struct {
        ChannelType channel;
        std::vector<std::string> settings;
        std::function<Visitor()> visitor;
    } cases[] = {{ChannelType::Music, {"request=12"}, asker},
                 {ChannelType::Cocina, {"house=4", "story=Casa5_Festival", "money=9000"}, storyteller},
                 {ChannelType::Gaming, {}, mom}};
    for (const auto& one : cases) {
        CAPTURE(int(one.channel));
        std::vector<std::string> settings{"hour=10", "quiet=1"};
        settings.insert(settings.end(), one.settings.begin(), one.settings.end());
        LivingHouse house(one.channel, 5, settings);
        PlayerStateManager& star = house.player();  // who has no time for Mom
        star.BeginNow({EOrderActions::OA_CreateVideo, star}, EPlayerStates::PS_Idle, EPlayerActions::PA_None);
        if (one.settings.empty()) AI_Mom::ComeForTheWeek(12, 0);
        const auto isInside = [&] {
            const Visitor who = one.visitor();
            return who && who->currentStateEnum != EPlayerStates::PS_EnterHouse;
        };
        REQUIRE(house.LiveUntil(isInside, 40));
        const platform::vec3 place = one.visitor()->GetObject().GetPosition();
        house.engine().current_day = std::floor(house.engine().current_day) + 22.f / 24;
        const std::string saved = house.Save();
        for (int times = 0; times < 2; ++times) {
            house.GoOnFrom(saved);
            REQUIRE(isInside());
            CHECK(glm::distance(one.visitor()->GetObject().GetPosition(), place) < .5f);
        }
        if (one.settings.empty()) CHECK(AI_Mom::numHoursStudy == 12);
    }
}

TEST_CASE("what the older self said, and nobody has read, is said again by the older self") {
    for (const Escenario place : {Escenario::Casa1, Escenario::Restaurante1}) {
        CAPTURE(int(place));
        LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
        Loader::ActualScene = place;  // words wait until a night in the restaurant is over
        Ui::Say({.title = "Vlogs", .text = "Wave.", .speaker = Narrativa::GetOldMeController().Get()});
        house.GoOnFrom(house.Save());
        REQUIRE(IsAsked(house));
        const UIGenericPopupRival& popup = *UIController::instance->popRival;
        REQUIRE(popup.isVisible);
        CHECK(popup.yc == Narrativa::GetOldMeController().Get());
    }
}

TEST_CASE("the mark of an exam is shown again until its envelope was closed") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    const auto isShown = [] { return UIController::instance->popupMark->isVisible; };
    Ui::ShowPopupMark(7);
    for (int times = 0; times < 2; ++times) {
        REQUIRE(house.LiveUntil(isShown, 10));
        house.GoOnFrom(house.Save());
    }
    REQUIRE(house.LiveUntil(isShown, 10));
    house.LiveSeconds(2);
    UIController::instance->popupMark->ButtonClose();
    house.GoOnFrom(house.Save());
    CHECK_FALSE(house.LiveUntil(isShown, 10));
}

TEST_CASE("a friend asks again without a click if the game was left during the talk, also at night") {
    enum Moment { Waits, GivesUp, ComesCloser, Asks, ShowsCard };
    for (const Moment left : {Waits, GivesUp, ComesCloser, Asks, ShowsCard}) {
        CAPTURE(left);
        LivingHouse house(ChannelType::Music, 5, {"hour=10", "quiet=1", "request=12"});
        REQUIRE(IsVisited(house));
        house.LiveSeconds(5);
        house.engine().current_day = std::floor(house.engine().current_day) + 22.f / 24;
        AI_Talk& talk = Game::instance->friends[0]->GetObject().NeedComponent<AI_Talk>();
        if (left == GivesUp) talk.CancelTalk();
        if (left >= ComesCloser) talk.StartTalk();
        if (left >= Asks) REQUIRE(IsAsked(house));
        if (left == ShowsCard) {
            house.LiveSeconds(1);
            UIController::instance->popBi->OnButtonOk();
            REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::MissionBrief); }, 5));
        }
        house.GoOnFrom(house.Save());
        REQUIRE(house.LiveUntil(HasVisitor, 1));
        CHECK(IsAsked(house) == (left >= ComesCloser));
    }
}

TEST_CASE("who may ask only in the evening doesn't wait for a talk after coming back, and comes again then") {
    for (const bool hasSpoken : {true, false}) {
        CAPTURE(hasSpoken);
        LivingHouse house(ChannelType::Gaming, 5,
                          {"level=4", "good_friends=1", "asked_out=1", "hour=18", "quiet=1"});
        REQUIRE(IsVisited(house));
        const auto visitor = [] { return Game::instance->friends[0]; };
        REQUIRE(house.LiveUntil([&] { return visitor()->currentStateEnum == EPlayerStates::PS_Idle; }, 30));
        // As if the friend had already talked about something else.
        if (hasSpoken) visitor()->GetObject().NeedComponent<AI_Talk>().CancelTalk();
        house.engine().current_day = std::floor(house.engine().current_day) + 1 + 10.f / 24;
        house.GoOnFrom(house.Save());
        if (hasSpoken) CHECK(Game::instance->friends.empty());
        CHECK(house.LiveUntil([] { return Game::instance->friends.empty(); }, 30));
        REQUIRE(house.LiveUntil(HasVisitor, 300));
        CHECK(HourOf(house) >= 18);
        visitor()->GetObject().NeedComponent<AI_Talk>().StartTalk();
        CHECK(IsAsked(house));
    }
}

TEST_CASE("why an order was refused is said at once, and not again later, when it may not be true any more") {
    LivingHouse house(ChannelType::Gaming, 1, {"quiet=1"});
    TObject* const fridge = FindThing<TFreezer>();
    for (int meals = 0; meals < 4; ++meals) REQUIRE(house.Order(EOrderActions::OA_Eat, fridge));
    CHECK_FALSE(house.Order(EOrderActions::OA_Eat, fridge));
    REQUIRE(house.LiveUntil([] { return Ui::IsTherePopupVisible(); }, 1));
    house.GoOnFrom(house.Save());
    house.LiveSeconds(3);
    CHECK_FALSE(Ui::IsTherePopupOrQueue());
}

TEST_CASE("the shop that was chosen is the one that opens, also after leaving on the way to the computer") {
    LivingHouse house(ChannelType::Gaming, 1, {"quiet=1"});
    constexpr std::int64_t wanted = 7;
    HouseRules::OpenWebShop(StoreType::Technology, FindThing<TComputer>(), wanted);
    house.GoOnFrom(house.Save());
    REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::Shop); }, 30));
    CHECK(UIController::instance->activePopup->GetObject().NeedComponent<UIWebShopScreen>().current_screen ==
          StoreType::Technology);
    CHECK(Errands::Get().wantedInStore == wanted);
}

TEST_CASE("a shop that was open when the game was left doesn't open again") {
    LivingHouse house(ChannelType::Gaming, 1, {"quiet=1"});
    const auto isOpen = [] { return Ui::IsScreenActive(EPopup::Shop); };
    HouseRules::OpenWebShop(StoreType::Food);
    REQUIRE(house.LiveUntil(isOpen, 30));
    house.GoOnFrom(house.Save());
    CHECK_FALSE(house.LiveUntil(isOpen, 15));
}

TEST_CASE("who comes home from an evening or into the next house is saved there, whatever ends the program") {
    LivingHouse house(ChannelType::Gaming, 1, {"quiet=1", "house=1", "level=9"});
    house.engine().current_house = 2;
    house.engine().SetMoney(777);
    Game::currentEngine = Game::instance->engine;
    Loader::LoadRoom();
    REQUIRE(house.LiveUntil(
        [] { return Game::instance && Game::instance->num_house == 2 && Game::instance->loaded; }, 60));
    house.LiveSeconds(1);
    SaveThread::Finish();
    SaveGameDataManager::Instance().LoadSlot(GameSaver::loadedSaveFilename,
                                             [](bool isLoaded) { REQUIRE(isLoaded); });
    const DAO::Savegame& kept = *DAO::DAOExcel::Savegame->fill().front();
    CHECK(kept.House == 2);
    CHECK(kept.Money == 777);
}

TEST_CASE("Mom, who cleans, is still at it") {
    LivingHouse house(ChannelType::Gaming, 5, {"quiet=1"});
    const auto cleans = [] {
        const Game::Character& mom = Game::instance->momReference;
        return mom && mom->currentStateEnum == EPlayerStates::PS_Clean;
    };
    Game::instance->AppearMomClean();
    REQUIRE(house.LiveUntil(cleans, 30));
    house.GoOnFrom(house.Save());
    CHECK(house.LiveUntil(cleans, 15));
}

TEST_CASE("what the story says about a step that is done is said again after loading, until it is read") {
    const struct {
        ChannelType channel;
        std::vector<std::string> settings;
    } cases[] = {{ChannelType::Gaming, {"house=4", "level=20", "story=Casa5_Inicio"}},
                 {ChannelType::Music, {"house=5", "level=30", "story=Casa6_Inicio"}},
                 {ChannelType::Cocina, {"level=4", "money=500", "story=Casa1_Congreso"}}};
    for (const auto& [channel, settings] : cases) {
        CAPTURE(settings.back());
        std::vector<std::string> all = settings;
        all.insert(all.end(), {"hour=10", "untaught=Evento"});
        LivingHouse house(channel, 5, all);
        const auto words = [] {
            const UIController& screens = *UIController::instance;
            const bool isFace = screens.popBi->isVisible;
            const std::string text = (isFace ? screens.popBi->textDes : screens.popRival->textDes)->text;
            return isFace || screens.popRival->isVisible ? text : "";
        };
        REQUIRE(house.LiveUntil([&] { return !words().empty(); }, 60));
        const std::string said = words();
        for (int times = 0; times < 2; ++times) {
            house.GoOnFrom(house.Save());
            REQUIRE(house.LiveUntil([&] { return words() == said; }, 60));
        }
        house.LiveSeconds(1);
        platform::Focus::Controls().back()->Click();
        house.LiveSeconds(1);
        house.GoOnFrom(house.Save());
        CHECK_FALSE(house.LiveUntil([&] { return words() == said; }, 10));
        if (channel == ChannelType::Cocina)  // a lesson follows the invitation
            CHECK(house.LiveUntil([] { return Tutorial::IsRunning(PostTutorial::Evento); }, 300));
    }
}

TEST_SUITE_END();
