// Checks that every kind of work can be finished after every interruption.
#include "characters/content/fashion/GoToWorkbench.h"
#include "data/tables/Exam.h"
#include "data/tables/Food_data.h"
#include "data/tables/Jobs_data.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Story_data.h"
#include "minigames/arcade/MiniGameAbstract.h"
#include "minigames/arcade/MiniGameController.h"
#include "platform/ui/widgets/Button.h"
#include "services/interface/Tutorial.h"
#include "simulation/channel/Strikes.h"
#include "simulation/market/Courses.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/FoodDAO.h"
#include "simulation/shops/cooking/RecipeToTaste.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/music/Composing.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "tests/characters/Workplace.h"
#include "tests/world/GoingOut.h"
#include "ui/fashion/sets/UIModaSetCreation.h"
#include "ui/hud/actions/UIGameBoxAction.h"
#include "ui/input/InputEventManager.h"
#include "ui/popups/UIMenuConfirmation.h"
#include "ui/video/recording/UIVideoCardsGame.h"
#include "ui/video/results/UIVideoResult.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/furniture/TBed.h"
#include "world/objects/furniture/TClothCloset.h"
#include "world/objects/furniture/TFreezer.h"
#include "world/objects/furniture/TRecreativa.h"
#include "world/objects/furniture/TShelvesBooks.h"
#include "world/objects/people/TPlayer.h"
#include "world/objects/people/UnexpectedIntruders.h"
#include "world/objects/ways/TDoor.h"
#include "world/objects/work/TGenericInstrument.h"
#include "world/objects/work/TGenericTaller.h"
#include "world/places/Place.h"

using namespace platform;
using enum EOrderActions;
using Step = VideoMaker::EState;

namespace {

struct Work {
    std::string name;
    ChannelType channel;
    void (*begin)(Workplace&);
    bool (*isFinished)(Workplace&);
    void (*putAway)(Workplace&);
};

VidstarController& Star(const Workplace& house) {
    return *house.engine().vidstar;
}

void GoOnWithWhatWaits(Workplace& house) {
    for (const auto& order : std::vector(house.player().actionQueue))
        if (!order->isActive) house.player().ResumAction(order->id);
}

void BeginVideo(Workplace& house) {
    house.Begin(Plan(house.player()));
    REQUIRE(house.Until([&] {
        GoOnWithWhatWaits(house);  // the video had to wait if a teammate was at the console
        return Ui::IsScreenLoadedAndActive(EPopup::VideoCardsGame);
    }));
    house.LiveSeconds(.5f);
}
void BeginCutting(Workplace& house) {
    BeginVideo(house);
    const Engine::Video video = house.engine().GetMyVidstarWorkingVideo();
    Videos::AddClip(*video);
    house.GoOn(*video, EPopup::VideoCardsGame);
    REQUIRE(house.Opens(EPopup::CreateVideo));
    house.LiveSeconds(.5f);
}
bool AreVideosCut(Workplace& house) {
    return std::ranges::none_of(house.engine().videoMaker, [&](const Engine::Video& video) {
        return video->status <= Step::Editing && video->data->Id_vidstar == Star(house).GetID();
    });
}
void PutVideosAway(Workplace& house) {
    house.player().CancelAllOrders();
    house.engine().videoMaker.clear();
    Ui::HideAllScreens();
}

void BeginOutfit(Workplace& house) {
    house.Order(OA_CreateModaSet, nullptr);
    REQUIRE(house.Opens(EPopup::CreateModaSet));
    house.LiveSeconds(1);
    auto& screen = dynamic_cast<UIModaSetCreation&>(*UIController::instance->activePopup);
    for (const DAO::Cloth_item* top : ClothDAO::GetClothPurchased(ClothType::torso, 0))
        if (!ClothDAO::IsBasicCloth(*top) && !screen.SelectedClothsCount()) screen.SelectNewCloth(*top);
    REQUIRE(screen.OpenCreationResult());
    house.LiveSeconds(4);
}

const Work works[] = {
    {"recording games", ChannelType::Gaming, BeginVideo, AreVideosCut, PutVideosAway},
    {"recording music", ChannelType::Music, BeginVideo, AreVideosCut, PutVideosAway},
    {"recording a recipe", ChannelType::Cocina, BeginVideo, AreVideosCut, PutVideosAway},
    {"recording fashion", ChannelType::Moda, BeginVideo, AreVideosCut, PutVideosAway},
    {"cutting", ChannelType::Gaming, BeginCutting, AreVideosCut, PutVideosAway},
    {"a song", ChannelType::Music,
     [](Workplace& house) {
         const CreateMusicInfo idea{"Goose Step", "", 4, 7, int(MusicLibraryDAO::MusicSongGenre::Rock)};
         Star(house).SetCreateMusicInfo(idea);
         Composing::Begin(idea);
         house.Order(OA_CreateMusic, nullptr);
         house.LiveSeconds(2);
     },
     [](Workplace&) { return Ui::IsScreenActive(EPopup::CreateComposition); },
     [](Workplace&) { Ui::HideAllScreens(); }},
    {"a recipe", ChannelType::Cocina,
     [](Workplace& house) {
         Star(house).SetCreateRecipeInfo({"Fog Soup", 1, 6, 1, 1, 2, 3, 4});
         RecipeToTaste::Serve(Star(house));
         Star(house).isDiscoveringReceta = true;
         house.Order(OA_CreateRecetaAuto, nullptr);
         house.LiveSeconds(2);
     },
     [](Workplace& house) { return Star(house).hasRecetaReady; },
     [](Workplace& house) {
         Star(house).hasRecetaReady = false;
         RecipeToTaste::Clear();
     }},
    {"an outfit", ChannelType::Moda, BeginOutfit,
     [](Workplace& house) { return Star(house).hasModaSetReady; },
     [](Workplace& house) {
         Star(house).hasModaSetReady = false;
         std::exchange(Star(house).createModaSetInfo, nullptr)->Delete();
     }},
};

const struct {
    std::string name;
    void (*happens)(Workplace&);
} causes[] = {
    {"the player", [](Workplace& house) { house.player().CancelCurrentAction(); }},
    {"a lesson", [](Workplace&) { Tutorial::StartPostTutorial(PostTutorial::Decoracion); }},
    {"an evening out", [](Workplace& house) { house.engine().events->letsParty(Evening(garageFair)); }},
    {"Mom",
     [](Workplace& house) {
         house.engine().unexpectedIntruders->MakeMomAppearence(AI_Mom::WhatToDo::WEEKLY_PAY);
     }},
    {"a visitor",
     [](Workplace& house) {
         house.engine().unexpectedIntruders->MakeAppearence(
             int(MakeFriend(EFriendRelation::More_than_friends).Vidstar));
     }},
    {"a film from outside", [](Workplace& house) { house.BringFilm(); }},
    {"a save", [](Workplace& house) { house.GoOnFrom(house.Save()); }},
    {"tiredness", [](Workplace& house) { Star(house).SetEnergy(1); }},
    {"moving house", [](Workplace&) { Game::instance->ChangeHouse(-1); }},
};

void FinishScreen(Workplace& house) {
    const auto screen = UIController::instance->activePopup;
    if (!screen || !screen->IsShown() || screen->kind == EPopup::TimeWait) return;
    const Engine::Video video = house.engine().GetMyVidstarWorkingVideo();
    if (video && screen->kind == EPopup::VideoCardsGame) {
        Videos::AddClip(*video);
        house.GoOn(*video, EPopup::VideoCardsGame);
    } else if (video && screen->kind == EPopup::CreateVideo) {
        house.Edit(*video);
    } else if (screen->kind == EPopup::CreateModaSet) {
        dynamic_cast<UIModaSetCreation&>(*screen).OpenCreationResult();
    } else {
        screen->Out({});
    }
}

// Brings the player home, answers questions, and goes on with the work that waits.
void GoOn(Workplace& house) {
    if (Tutorial::IsRunning()) Tutorial::SkipTutorial();
    AgreeToAll();
    if (!Loader::IsInHouse()) return Game::instance->OnPartyOutsideFinished();
    GoOnWithWhatWaits(house);
    FinishScreen(house);
}

bool GoOnUntil(Workplace& house, bool (*isSo)(Workplace&)) {
    constexpr int longest = 300;  // seconds
    for (int passed = 0; passed < longest; ++passed) {
        house.LiveSeconds(1);
        if (IsAtHome() && isSo(house)) return true;
        if (Game::instance && Game::instance->loaded && !Game::instance->loading) GoOn(house);
    }
    return false;
}
bool IsAtRest(Workplace& house) {
    return IsFree(house.player()) && !Tutorial::IsRunning() && !house.engine().game_paused;
}

}  // namespace

TEST_CASE(
    "whoever was at a video when the game was left goes on by herself, unless it was put on \"Later\"") {
    for (const Work& work : works) {
        if (work.putAway != PutVideosAway) continue;
        CAPTURE(work.name);
        Workplace house(work.channel);
        Star(house).SetMaxStats();
        work.begin(house);
        const EPopup screen = UIController::instance->activePopup->kind;
        house.GoOnFrom(house.Save());
        CHECK(house.Opens(screen));
        house.LiveSeconds(.5f);
        house.Pause();
        house.GoOnFrom(house.Save());
        house.LiveSeconds(20);
        CHECK_FALSE(Ui::IsScreenActive(screen));
        CHECK_FALSE(house.player().actionQueue.front()->isActive);
    }
}

TEST_CASE("whatever breaks off the work of the player's star, it can be finished afterwards") {
    for (const Work& work : works) {
        Workplace house(work.channel);
        for (const auto& cause : causes) {
            INFO(work.name, ", broken off by ", cause.name);
            Star(house).SetMaxStats();
            work.begin(house);
            CHECK_FALSE(work.isFinished(house));
            cause.happens(house);
            CHECK(GoOnUntil(house, work.isFinished));
            work.putAway(house);
            REQUIRE(GoOnUntil(house, IsAtRest));
        }
    }
}

namespace {

void BeginAutomaticVideo(Workplace& house) {
    const Engine::Video video = house.Begin(Plan(house.player()), nullptr, true);
    REQUIRE(house.Until([&] { return video->data->Rendered_time > 0; }));
}
void BeginJob(Workplace& house, std::int64_t job, float days) {
    OrderQueue order(OA_Job, house.player(), Ref<TObject>(FindThing<TDoor>()));
    order.jobData = std::make_shared<OrderQueue::JobData>(DAO::DAOExcel::Jobs_data->getByid(job), days);
    house.player().EnqueueAction(std::move(order));
}
void BeginCourse(Workplace& house) {
    Star(house).futureCourse = house.engine().courses->GetCourse(1);
    house.Order(OA_Course, FindThing<TShelvesBooks>());
    REQUIRE(house.Until([&] { return Star(house).action() == VidstarAction::Coursing; }));
}
void AcceptInvitation(Workplace& house) {
    const Engine& engine = house.engine();
    engine.talentController->rankUp(int(TalentTree::TalentType::Capitulos), true);
    engine.storyFactory
        ->createStory(*StoryDAO::GetStoryData(EStoryType::MakeVideoOutside), -1, nullptr, false)
        ->AcceptStory();
}
void PlayArcadeGame(Workplace& house) {
    SceneObject& machine = World::Get().Instantiate("DecoRoom6/arcade_machine");
    machine.SetPosition(house.player().GetObject().GetPosition());
    house.Order(OA_Recreativa, machine.GetComponent<TRecreativa>());
    REQUIRE(house.Until([] { return bool(MiniGameController::currentMiniGame); }));
    InputEventManager::OnAnyButton.Raise();
}

}  // namespace

TEST_CASE(
    "whatever the star is at, it reaches an evening within half an hour, at any speed, and long work goes on "
    "afterwards") {
    const struct {
        std::string name;
        void (*begin)(Workplace&);
        EOrderActions goesOn = OA_None;
    } pastimes[] = {
        {"a nap",
         [](Workplace& house) {
             Star(house).SetEnergy(40);
             house.Order(OA_Rest, FindThing<TBed>());
             REQUIRE(house.Until([&] { return Star(house).action() == VidstarAction::Resting; }));
         }},
        {"a meal",
         [](Workplace& house) {
             Star(house).SetHunger(10);
             house.player().EnqueueAction(OrderQueue(OA_Eat, house.player(),
                                                     Ref<TObject>(FindThing<TFreezer>()),
                                                     FoodDAO::GetEndlessFoods().front()));
             REQUIRE(house.Until([&] { return house.player().currentOrder == OA_Eat; }));
         }},
        {"shopping", [](Workplace& house) { house.Order(OA_Shop, FindThing<TComputer>()); }},
        {"a round at the arcade machine", PlayArcadeGame},
        {"a chat",
         [](Workplace& house) {
             house.player().EnqueueAction(OrderQueue(OA_ChatWithFriend, house.player(), Ref<TObject>(),
                                                     &MakeFriend(EFriendRelation::Friend)));
             REQUIRE(house.Until([&] { return Star(house).action() == VidstarAction::ChatingFriend; }));
         }},
        {"a hug that waits for a teammate who has gone home",
         [](Workplace& house) {
             PlayerStateManager& teammate = *Game::instance->player.at(1);
             teammate.vidstar->SetEnergy(5);
             REQUIRE(house.Until([&] { return !teammate.IsActive(); }));
             Ask(house, teammate, EFriendActions::Hug);
             house.LiveSeconds(2);
             REQUIRE(house.player().currentOrder == OA_Hug);
         }},
        {"a shift that was ordered",
         [](Workplace& house) {
             BeginJob(house, 1, .3f);
             house.LiveSeconds(1);
         },
         OA_Job},
        {"an invitation to film elsewhere",
         [](Workplace& house) {
             AcceptInvitation(house);
             REQUIRE(house.Until([&] { return house.player().currentOrder == OA_VideoOutside; }));
         },
         OA_VideoOutside},
        {"a course", BeginCourse, OA_Course},
        {"an automatic video", BeginAutomaticVideo, OA_CreateVideo},
        {"a recording", BeginVideo},
    };
    const auto isAtFair = [] {
        return Game::instance && Game::instance->loaded && !Game::instance->loading &&
               World::Get().GetSceneName() == "convenciones1";
    };
    for (const auto& pastime : pastimes)
        for (const float speed : {1.f, 3.f}) {
            CAPTURE(pastime.name);
            CAPTURE(speed);
            Workplace house(ChannelType::Gaming);
            Star(house).SetMaxStats();
            pastime.begin(house);
            house.engine().SetSpeedFactor(speed);
            DAO::Event& fair = Evening(garageFair);
            house.engine().events->letsParty(fair);
            for (int passed = 0; passed < 120 && !isAtFair(); ++passed) {
                house.LiveSeconds(1);
                if (!IsAtHome()) continue;
                AgreeToAll();
                FinishScreen(house);
            }
            CHECK(isAtFair());
            CHECK(house.engine().current_day - fair.Day < .5f / 24);
            if (pastime.goesOn == OA_None || !isAtFair()) continue;
            Game::instance->OnPartyOutsideFinished();
            REQUIRE(LiveUntilScene(house, "habitacio_tavo_house2"));
            CHECK(house.Until(
                [&] {
                    Ui::HideScreen(EPopup::EventComplete);  // time goes on, and an invitation is repeated
                    return house.player().currentOrder == pastime.goesOn;
                },
                20));
        }
}

TEST_CASE(
    "a host who is invited to film elsewhere reads that the guests come first, and goes there after them") {
    Workplace house(ChannelType::Gaming);
    Star(house).SetMaxStats();
    house.engine().events->letsParty(Evening(partyAtHome));
    AcceptInvitation(house);
    REQUIRE(house.Until([] { return AgreeToAll(), Game::instance->IsPartyOn(); }, 60));
    const auto leaves = [&] { return house.player().currentOrder == OA_VideoOutside; };
    CHECK_FALSE(house.Until(leaves, 5));
    CHECK(std::ranges::any_of(World::Get().FindComponents<UIGameBoxAction>(), [](const auto* box) {
        return box->button->tooltip.Get() == "The guests come first";
    }));
    Star(house).partyRemainingTime = 0;
    CHECK(house.Until(leaves, 5));
}

TEST_CASE(
    "an invitation to film elsewhere, which is repeated, takes no other work's place before an evening") {
    Workplace house(ChannelType::Gaming);
    AcceptInvitation(house);
    BeginJob(house, 1, .1f);
    house.Order(OA_ResponseComents, FindThing<TComputer>());
    house.engine().events->letsParty(Evening(garageFair));
    CHECK(house.player().IsOrderEnqueued(OA_Job));
    CHECK(house.player().IsOrderEnqueued(OA_ResponseComents));
}

TEST_CASE(
    "a song, a recipe or an outfit that an evening interrupts is finished afterwards, and isn't begun anew") {
    static constexpr auto hostParty = [](Workplace& house) {
        house.engine().events->letsParty(Evening(partyAtHome));
        REQUIRE(house.Until([] { return AgreeToAll(), Game::instance->IsPartyOn(); }, 60));
    };
    const struct {
        std::string name;
        void (*passes)(Workplace&);
    } evenings[] = {
        {"out",
         [](Workplace& house) {
             house.engine().events->letsParty(Evening(garageFair));
             REQUIRE(LiveUntilScene(house, "convenciones1"));
             Game::instance->OnPartyOutsideFinished();
             REQUIRE(LiveUntilScene(house, "habitacio_tavo_house2"));
         }},
        {"that is off", [](Workplace& house) { house.player().GiveWayToEvent(); }},
        {"at home, where the host gets tired",
         [](Workplace& house) {
             hostParty(house);
             Star(house).SetEnergy(5);
             CHECK(house.Until([&] {
                 house.player().timeIdle += .1f;  // otherwise the party may be over first
                 return house.player().IsOrderEnqueued(OA_Rest);
             }));
         }},
        {"at home, with two more orders",
         [](Workplace& house) {
             house.Order(OA_Shop, FindThing<TComputer>());
             house.Order(OA_ChangeAppearance, FindThing<TClothCloset>());
             hostParty(house);
         }},
        {"to which the archery club comes",
         [](Workplace& house) {
             house.player().GiveWayToEvent();
             house.engine().unexpectedIntruders->MakeArrowAppearence();
         }},
    };
    for (const Work& work : works)
        for (const auto& evening : evenings) {
            if (work.putAway == PutVideosAway) continue;
            CAPTURE(work.name);
            CAPTURE(evening.name);
            Workplace house(work.channel);
            Star(house).SetMaxStats();
            work.begin(house);
            evening.passes(house);
            CHECK_FALSE(work.isFinished(house));
            if (Game::instance->IsPartyOn()) Star(house).partyRemainingTime = 0;
            CHECK(house.Until([&] { return Ui::HideScreen(EPopup::EventComplete), work.isFinished(house); }));
        }
}

TEST_CASE("a shift or a school day that ends when an evening or an exam has begun isn't done again") {
    constexpr std::int64_t shift = 1, school = 8;  // rows of Jobs_data
    for (const auto& [job, number] : {std::pair{shift, 2}, {school, 0}}) {
        CAPTURE(job);
        Workplace house(ChannelType::Gaming, number);
        Star(house).SetMaxStats();
        BeginJob(house, job, .05f);
        const auto works = [&] { return IsAtHome() && Star(house).action() == VidstarAction::DoingJob; };
        REQUIRE(house.Until(works));
        DAO::Exam* const exam = number == 0 ? &*ExamDAO::nextExam : nullptr;
        if (exam)
            exam->Day = house.engine().current_day + .01f;
        else
            Evening(garageFair);
        REQUIRE(house.Until([&] { return !works(); }));
        if (exam) {
            exam->Times_study_month = 20;  // Mom punishes bad marks
            REQUIRE(house.Until([&] { return exam->Done == 1; }, 60));
        } else {
            REQUIRE(LiveUntilScene(house, "convenciones1"));
            Game::instance->OnPartyOutsideFinished();
            REQUIRE(LiveUntilScene(house, "habitacio_tavo_house2"));
        }
        CHECK_FALSE(house.Until([&] { return house.player().IsOrderEnqueued(OA_Job); }, 20));
    }
}

TEST_CASE("a shift isn't done again if the star goes to the sewing bench on the way in") {
    Workplace house(ChannelType::Moda);
    Star(house).SetMaxStats();
    BeginJob(house, 1, .05f);
    const auto works = [&] { return Star(house).action() == VidstarAction::DoingJob; };
    REQUIRE(house.Until(works));
    REQUIRE(house.Until([&] { return !works(); }));
    GoToWorkbench(ModaShopDAO::WorkshopType::sewing, EPlayerStates::PS_DyeCloth);
    REQUIRE(house.player().currentOrder == OA_CreateModaSet);
    CHECK_FALSE(house.player().IsOrderEnqueued(OA_Job));
}

TEST_CASE(
    "if the game is left during a shift, the shift goes on, and an automatic video on \"Later\" stays "
    "there") {
    Workplace house(ChannelType::Gaming);
    Star(house).SetMaxStats();
    BeginAutomaticVideo(house);
    house.Pause();
    BeginJob(house, 1, .2f);
    const auto works = [&] { return IsAtHome() && Star(house).action() == VidstarAction::DoingJob; };
    REQUIRE(house.Until(works));
    house.GoOnFrom(house.Save());
    const auto films = [&] { return house.player().currentOrder == OA_CreateVideo; };
    bool hasFilmed = false;
    CHECK(house.Until([&] { return hasFilmed = hasFilmed || films(), works(); }, 20));
    CHECK(house.Until([&] { return !works(); }, 60));
    CHECK_FALSE(house.Until([&] { return hasFilmed = hasFilmed || films(); }, 10));
    CHECK(house.player().IsOrderEnqueued(OA_CreateVideo));
}

TEST_CASE("a shift that waits behind another one keeps its length when the game is left") {
    Workplace house(ChannelType::Gaming);
    Star(house).SetMaxStats();
    BeginJob(house, 1, .1f);
    BeginJob(house, 1, .3f);
    REQUIRE(house.Until([&] { return Star(house).action() == VidstarAction::DoingJob; }));
    house.GoOnFrom(house.Save());
    const auto& orders = house.player().actionQueue;
    REQUIRE(orders.size() == 2);
    CHECK(orders.front()->jobData->remaining < .11f);
    CHECK(orders.back()->jobData->remaining == doctest::Approx(.3).epsilon(.01));
}

TEST_CASE("what waits moves house along: comments for a computer, and an automatic video on \"Later\"") {
    Workplace house(ChannelType::Gaming);
    Star(house).SetMaxStats();
    const std::int64_t online = Videos::Sent(Videos::Edited(Plan(house.player())))->data->Id;
    house.engine().pendingWorkingVideoMaker = nullptr;
    BeginAutomaticVideo(house);
    house.Pause();
    house.player().EnqueueAction({OA_ResponseComents, house.player(), online});
    Game::instance->ChangeHouse(-1);
    REQUIRE(house.Until([] {
        const auto game = Game::instance;
        if (game && game->loaded && game->num_house == 3) return true;
        for (TComputer* computer : FindThings<TComputer>()) computer->SetRemainingLifetime(0);
        return false;
    }));
    CHECK_FALSE(house.Until([&] { return house.player().currentOrder == OA_CreateVideo; }, 20));
    CHECK(house.player().IsOrderEnqueued(OA_CreateVideo));
    CHECK(house.player().IsOrderEnqueued(OA_ResponseComents));
}

TEST_CASE("what the star is asked to do on the way out of the house is done in the next one") {
    Workplace house(ChannelType::Moda);
    Game::instance->ChangeHouse(-1);
    Ask(house, *Game::instance->player.at(1), EFriendActions::Hug);
    house.Order(OA_Rest, FindThing<TBed>());
    house.Order(OA_CreateModaSet, FindThing<TGenericTaller>());
    house.AwaitHouse(3);
    CHECK(house.player().currentOrder == OA_Hug);
    CHECK(house.player().IsOrderEnqueued(OA_Rest));
    CHECK(house.player().IsOrderEnqueued(OA_CreateModaSet));
}

TEST_CASE("an exam doesn't wait for a course or an automatic video, which go on afterwards") {
    for (const auto& [begin, work] :
         {std::pair{&BeginCourse, OA_Course}, {&BeginAutomaticVideo, OA_CreateVideo}}) {
        CAPTURE(NameOf(work));
        Workplace house(ChannelType::Moda, 0);
        Star(house).SetMaxStats();
        begin(house);
        DAO::Exam& exam = *ExamDAO::nextExam;
        exam.Day = house.engine().current_day + .1f;
        exam.Times_study_month = 20;  // Mom punishes bad marks
        CHECK(house.Until([&] { return exam.Done == 1; }, 30));
        CHECK(house.engine().current_day < exam.Day + .1f);
        CHECK(house.Until([&] { return house.player().currentOrder == work; }, 60));
    }
}

TEST_CASE(
    "what waits for an evening goes on once the star stays at home or the guests have gone, saved or not") {
    for (const auto& [event, isLeft] :
         {std::pair{garageFair, false}, {garageFair, true}, {partyAtHome, true}}) {
        CAPTURE(event);
        CAPTURE(isLeft);
        Workplace house(ChannelType::Gaming);
        BeginAutomaticVideo(house);
        house.engine().events->letsParty(Evening(event));
        const auto dresses = [&] { return house.player().currentStateEnum == EPlayerStates::PS_ClosetUse; };
        const auto films = [&] { return house.player().currentOrder == OA_CreateVideo; };
        REQUIRE(house.Until(dresses, 30));
        if (isLeft) {
            house.GoOnFrom(house.Save());
            bool hasFilmed = false;
            REQUIRE(house.Until([&] { return hasFilmed = hasFilmed || films(), dresses(); }, 30));
            CHECK_FALSE(hasFilmed);
        }
        if (event == partyAtHome) {
            REQUIRE(house.Until([&] { return AgreeToAll(), Game::instance->IsPartyOn(); }, 60));
            house.GoOnFrom(house.Save());
            CHECK_FALSE(house.Until(films, 10));
            house.engine().vidstar->partyRemainingTime = 0;
        } else {
            REQUIRE(house.Opens(EPopup::Closet));
            house.LiveSeconds(1);
            dynamic_cast<UIClosetScreen&>(*UIController::instance->activePopup).OnButtonCancelParty();
            house.LiveSeconds(1);
            UIController::instance->globalAlertPopup->OnButtonAccept();
        }
        CHECK(house.Until(films, 30));
        house.player().PauseCurrentAction();
        CHECK_FALSE(house.Until(films, 10));
    }
}

TEST_CASE("an automatic video whose computer is repaired when an evening has begun is made afterwards") {
    Workplace house(ChannelType::Gaming);
    const Engine::Video video = house.Begin(Plan(house.player()), nullptr, true);
    REQUIRE(house.Until([&] { return video->data->Rendered_time > .49f; }));
    for (TComputer* computer : FindThings<TComputer>()) computer->SetRemainingLifetime(0);
    REQUIRE(house.Until(
        [&] { return video->status == Step::Editing && house.player().currentOrder == OA_None; }));
    REQUIRE(house.player().QueueContainsAction(OA_CreateVideo));
    house.engine().events->letsParty(Evening(garageFair));
    for (TComputer* computer : FindThings<TComputer>()) computer->Repair();
    REQUIRE(LiveUntilScene(house, "convenciones1", 40));
    Game::instance->OnPartyOutsideFinished();
    REQUIRE(LiveUntilScene(house, "habitacio_tavo_house2"));
    CHECK(house.Until([&] { return house.player().currentOrder == OA_CreateVideo; }, 20));
}

TEST_CASE("a video that made itself goes on online after another scene and a save, unless it is deleted") {
    for (const bool isDeleted : {false, true}) {
        CAPTURE(isDeleted);
        Workplace house(ChannelType::Gaming);
        Star(house).SetMaxStats();
        const Engine::Video made = house.Begin(Plan(house.player()), nullptr, true);
        REQUIRE(house.Until([&] { return made->status == Step::Pending; }, 200));
        Ui::ShowVideoResult(made.get());
        REQUIRE(house.Opens(EPopup::VideoResult));
        const auto& result = dynamic_cast<UIVideoResult&>(*UIController::instance->activePopup);
        REQUIRE(house.LiveUntil([&] { return result.goButtonPublish->IsActive(); }, 10));
        result.goButtonPublish->Click();
        REQUIRE(house.LiveUntil([&] { return made->status == Step::Rendering; }, 5));
        const std::int64_t id = made->data->Id;
        house.ComeHome();
        const Engine::Video online = house.engine().GetVideoInProgressByID(id);
        house.SeeOnline(*online);
        online->GiveStrike(1);
        if (isDeleted) REQUIRE(Strikes::Delete(*online->data));
        house.GoOnFrom(house.Save());
        const Engine::Video loaded = house.engine().GetVideoInProgressByID(id);
        CHECK((loaded && loaded->status == Step::Published) == !isDeleted);
        CHECK(ChannelDAO::num_strikes == !isDeleted);
    }
}

TEST_CASE("a vlog or an interview at an event replaces the automatic video at home only after one question") {
    constexpr int recordVlog = 0, interview = 995;  // options in the menus of people
    for (const int films : {recordVlog, interview})
        for (const bool isDropped : {false, true}) {
            CAPTURE(films);
            CAPTURE(isDropped);
            Workplace house(ChannelType::Gaming);
            BeginAutomaticVideo(house);
            house.engine().events->letsParty(Evening(garageFair));
            REQUIRE(LiveUntilScene(house, "convenciones1"));
            house.LiveSeconds(3);
            const auto menuOf = [](const PlayerStateManager& who) {
                return who.GetObject().FindComponent<TPlayer>();
            };
            if (films == recordVlog)
                menuOf(house.player())->ClickedPlayerChar(films);
            else
                menuOf(*Game::instance->friends.front())->OnActionClicked(films);
            auto& question = *UIController::instance->globalAlertPopup;
            REQUIRE(question.isVisible());
            house.LiveSeconds(1);
            isDropped ? question.OnButtonAccept() : question.OnButtonCancel();
            house.LiveSeconds(1);
            CHECK_FALSE(question.isVisible());
            CHECK(IsAboutStar(house.engine().GetMyVidstarWorkingVideo()->videoType) == isDropped);
        }
}

TEST_CASE("the order of a video that was thrown away for a vlog doesn't go on with the vlog at home") {
    constexpr int recordVlog = 0;  // an option in the star's own menu
    Workplace house(ChannelType::Gaming);
    BeginAutomaticVideo(house);
    house.engine().events->letsParty(Evening(garageFair));
    REQUIRE(LiveUntilScene(house, "convenciones1"));
    house.LiveSeconds(3);
    house.player().GetObject().FindComponent<TPlayer>()->ClickedPlayerChar(recordVlog);
    house.LiveSeconds(1);
    UIController::instance->globalAlertPopup->OnButtonAccept();
    const auto isFilmed = [&] {
        const Engine::Video video = house.engine().GetMyVidstarWorkingVideo();
        return video && IsAboutStar(video->videoType) && video->status == Step::Recording;
    };
    REQUIRE(house.Until(isFilmed, 20));
    Place::GoHome();
    REQUIRE(LiveUntilScene(house, "habitacio_tavo_house2"));
    CHECK(isFilmed());
    CHECK_FALSE(house.Until([&] { return house.player().currentOrder == OA_CreateVideo; }, 10));
}

TEST_CASE("a vlog that waits for the next event before it is finished goes on afterwards") {
    constexpr int recordVlog = 0;  // an option in the star's own menu
    Workplace house(ChannelType::Gaming);
    const auto films = [&] { return house.player().currentOrder == OA_CreateVideo; };
    for (const bool isFilming : {true, false}) {
        house.engine().events->letsParty(Evening(garageFair));
        REQUIRE(LiveUntilScene(house, "convenciones1"));
        house.LiveSeconds(3);
        if (isFilming) {
            house.player().GetObject().FindComponent<TPlayer>()->ClickedPlayerChar(recordVlog);
            REQUIRE(house.Opens(EPopup::VideoCardsGame));
            const Engine::Video vlog = house.engine().GetMyVidstarWorkingVideo();
            Videos::AddClip(*vlog);
            house.GoOn(*vlog, EPopup::VideoCardsGame);
            CHECK(vlog->status == Step::Thinking);
        }
        Place::GoHome();
        REQUIRE(LiveUntilScene(house, "habitacio_tavo_house2"));
        REQUIRE(house.Opens(EPopup::EventComplete));
        Ui::HideAllScreens();
        if (isFilming) {
            CHECK_FALSE(house.Until(films, 5));
            GoOnWithWhatWaits(house);
        }
    }
    CHECK(house.Until(films, 10));
}

TEST_CASE("a vlog without a clip takes no film along that waits at home") {
    Workplace house(ChannelType::Gaming);
    house.engine().events->letsParty(Evening(garageFair));
    REQUIRE(LiveUntilScene(house, "convenciones1"));
    house.LiveSeconds(3);
    Ui::HideAllPopups();
    const Engine::Video older = Videos::Edited(Plan(house.player()));
    Videos::Edited(Plan(house.player()));  // the player has agreed to drop this one for the vlog
    house.player().GetObject().FindComponent<TPlayer>()->RecordVLog();
    REQUIRE(house.Opens(EPopup::VideoCardsGame));
    World::Get().FindComponent<UIVideoCardsGame>()->ButtonNext();
    CHECK(house.engine().videoMaker == std::vector{older});
}

TEST_CASE("a film that was cut before an older one sends the star away from the desk until it is uploaded") {
    Workplace house(ChannelType::Moda);
    BeginCutting(house);
    const Engine::Video older = house.engine().GetMyVidstarWorkingVideo(), film = house.BringFilm();
    GoOnWithWhatWaits(house);
    REQUIRE(house.Opens(EPopup::CreateVideo));
    film->calculateEditionScore(film->clips, {});
    film->readyToPublish();
    film->data->Upload_time = 1;
    house.engine().pendingWorkingVideoMaker = nullptr;
    house.GoOn(*film, EPopup::CreateVideo);
    REQUIRE(house.Until([&] { return film->status == Step::Rendering; }, 5));
    REQUIRE(house.Until([&] { return house.player().GoesOnWith(OA_CreateVideo); }, 20));
    CHECK(VideoOrder::WhatItWaitsFor(house.player(), *house.player().actionQueue.front()) ==
          "order_waits_upload");
    CHECK(house.Until([&] { return house.player().currentStateEnum == EPlayerStates::PS_Idle; }, 10));
    film->data->Render_time = film->data->Upload_time = .001f;
    CHECK(house.Opens(EPopup::CreateVideo));
    CHECK(house.engine().GetMyVidstarWorkingVideo() == older);
}

TEST_CASE("a vlog that was left half filmed at one event doesn't keep the star at the next") {
    constexpr int recordVlog = 0;  // an option in the star's own menu
    Workplace house(ChannelType::Gaming);
    for (const bool films : {true, false}) {
        house.engine().events->letsParty(Evening(garageFair));
        REQUIRE(LiveUntilScene(house, "convenciones1"));
        house.LiveSeconds(3);
        if (!films) break;
        house.player().GetObject().FindComponent<TPlayer>()->ClickedPlayerChar(recordVlog);
        const auto isFilmed = [&] {
            const Engine::Video video = house.engine().GetMyVidstarWorkingVideo();
            return video && video->status == Step::Recording;
        };
        REQUIRE(house.Until(isFilmed, 20));
        Place::GoHome();
        REQUIRE(LiveUntilScene(house, "habitacio_tavo_house2"));
        CHECK(isFilmed());
        REQUIRE(house.Opens(EPopup::EventComplete));
        Ui::HideAllScreens();
    }
    Game::instance->OnPartyOutsideFinished();
    CHECK(LiveUntilScene(house, "habitacio_tavo_house2"));
}

TEST_CASE("the friend who was left behind takes no instrument that an unfinished video needs") {
    Workplace house(ChannelType::Music, 3);
    Narrativa& story = *house.engine().narrativa;
    TGenericInstrument* const instrument = story.GetOneRemovableInstrument();
    REQUIRE(instrument);
    const auto film = OfLesson(ChannelDAO::getChannel()->Id, house.player().vidstarID);
    film->instrument = InstrumentDAO::GetInstrument(int(instrument->instrument));
    film->status = VideoMaker::EState::Editing;
    house.engine().videoMaker.push_back(film);
    CHECK(story.GetOneRemovableInstrument() != instrument);
}
