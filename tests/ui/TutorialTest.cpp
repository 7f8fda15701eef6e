#include <doctest/doctest.h>

#include <set>

#include "characters/camera/CameraControllers.h"
#include "characters/camera/CameraMove.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Collaborator_contract.h"
#include "data/tables/Course.h"
#include "data/tables/Event.h"
#include "data/tables/Exam.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_set_owned.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Savegame.h"
#include "platform/input/Input.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/EventBooking.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/market/CourseType.h"
#include "simulation/market/Courses.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/Paso.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/shops/cooking/RecipeToTaste.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaSetCreatorDAO.h"
#include "simulation/shops/fashion/ModaSetOwnedDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/stories/MissionDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/Listener.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/simulation/video/Videos.h"
#include "tests/world/GoingOut.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIWindowScreen.h"
#include "ui/hud/HudRules.h"
#include "ui/hud/UIGame.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/notifications/UINotificationsManager.h"
#include "ui/tutorial/Curriculum.h"
#include "ui/tutorial/TutorialManager.h"
#include "ui/tutorial/UITutorial.h"
#include "ui/tutorial/states/MainTutorial.h"
#include "ui/video/setup/UIVideoCreativity.h"
#include "world/objects/FindThing.h"
#include "world/objects/collections/TCollectionGames.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/furniture/TBed.h"
#include "world/objects/furniture/TShelvesBooks.h"
#include "world/objects/ways/TDoor.h"

using namespace platform;

namespace {

void CheckTextsOf(const TutorialStep& step) {
    std::vector<std::string> keys{step.literal, step.literalTitle};
    for (const TutorialObjective& objective : step.miniObjectives)
        keys.insert(keys.end(), {objective.literal, objective.hintLiteral});
    for (const std::string& key : keys)
        CHECK_MESSAGE((key.empty() || LocaleManager::existsLiteral(key)), key);
}

const TutorialStep* StepOf(const LivingHouse& house) {
    const TutorialState* const state = house.engine().tutorial->actualTutorial;
    return state ? state->actualStep : nullptr;
}

// Closes a popup, or reports all tasks of the step at once, because the step begins again if only its first
// task is done and no page is open.
void DoAsAsked(const TutorialStep& step) {
    if (!step.FirstOpen()) return UITutorial::Get()->ButtonPopupOK();
    while (const TutorialObjective* open = step.FirstOpen()) Tutorial::CompleteObjective(open->id);
}

void CheckNothingIsLocked() {
    CHECK_FALSE(Tutorial::IsRunning());
    CHECK(FindThing<TBed>()->canDoClick);
    CHECK(FindThing<TDoor>()->canDoClick);
}

void GoThrough(LivingHouse& house) {
    for (int turn = 0; turn < 100 && Tutorial::IsRunning(); ++turn) {
        house.LiveSeconds(.6f);
        const TutorialStep* const step = StepOf(house);
        if (!step) continue;
        CheckTextsOf(*step);
        DoAsAsked(*step);
    }
    CheckNothingIsLocked();
}

// Clicks on everything that is locked, opens and leaves the pause, and presses a button of the gamepad.
void DoAnythingElse(LivingHouse& house) {
    for (TActionObject* thing : FindThings<TActionObject>()) {
        if (thing->canDoClick) continue;
        thing->ClickedObject(thing->GetObject().GetPosition());
        CHECK_MESSAGE(!UISpawner::IsMenuOpen(), thing->GetObject().Path());
    }
    const auto press = [&](auto feed, auto button) {
        feed(button, true);
        house.LiveSeconds(.1f);
        feed(button, false);
        house.LiveSeconds(.7f);
    };
    const auto feedKey = [](Key key, bool down) { Input::FeedKey(key, down); };
    const auto pauseAndGoOn = [&] {
        if (UITutorial::Get()->IsSpeaking()) return;  // Escape would be an answer
        press(feedKey, Key::Escape);
        press(feedKey, Key::Escape);
    };
    pauseAndGoOn();
    press(Input::FeedPadButton, PadButton::Left);
    pauseAndGoOn();
}

}  // namespace

TEST_SUITE("tutorial") {
    TEST_CASE("every kind of channel gets through the tutorial, and its story goes on") {
        for (const ChannelType type :
             {ChannelType::Gaming, ChannelType::Music, ChannelType::Cocina, ChannelType::Moda}) {
            CAPTURE(NameOf(type));
            LivingHouse house(type, 1, {"tutorial=1", "story=Casa1_Inicio"});
            REQUIRE(Tutorial::IsMainRunning());
            CHECK_FALSE(FindThing<TBed>()->canDoClick);
            CHECK_FALSE(house.engine().narrativa->IsPasoCompleted(Paso::Casa1_FinTutorial));
            GoThrough(house);
            CHECK(house.engine().narrativa->IsPasoCompleted(Paso::Casa1_FinTutorial));
        }
    }

    TEST_CASE(
        "a loaded game takes the tutorial up at the stage it was in, with only that stage's thing free") {
        LivingHouse house(ChannelType::Gaming, 1, {"tutorial=3"});
        UITutorial::Get()->ButtonPopupOK();
        house.LiveSeconds(1);
        house.GoOnFrom(house.Save());
        REQUIRE(house.engine().tutorial->IsActive<TutorialStateEstudiar>());
        UITutorial::Get()->ButtonPopupOK();
        house.LiveSeconds(1);
        CHECK(FindThing<TDoor>()->canDoClick);
        CHECK_FALSE(FindThing<TBed>()->canDoClick);

        Tutorial::SkipTutorial();
        CHECK(FindThing<TBed>()->canDoClick);
        house.GoOnFrom(house.Save());
        CHECK_FALSE(Tutorial::IsRunning());
    }

    TEST_CASE("who leaves on the way to the guide's lesson at school, or back, isn't sent there again") {
        LivingHouse house(ChannelType::Gaming, 1, {"tutorial=3"});
        const auto isAtSchool = [&] { return house.engine().vidstar->action() == VidstarAction::DoingJob; };
        UITutorial::Get()->ButtonPopupOK();
        house.LiveSeconds(1);
        constexpr int study = 0;  // an option of the door's menu
        FindThing<TDoor>()->OnActionClicked(study);
        house.LiveSeconds(.5f);
        house.GoOnFrom(house.Save());
        REQUIRE(house.LiveUntil(isAtSchool, 30));
        house.GoOnFrom(house.Save());
        REQUIRE(house.LiveUntil(isAtSchool, 30));
        REQUIRE(house.LiveUntil([&] { return !isAtSchool(); }, 60));
        CHECK(ExamDAO::nextExam->Times_study_month == 1);
        house.GoOnFrom(house.Save());
        house.LiveSeconds(1);
        REQUIRE(StepOf(house));
        CHECK(StepOf(house)->literal == "tutorial_introduction_events_study_002");
    }

    TEST_CASE("who leaves while looking round finds ticked what they did, and isn't welcomed again") {
        LivingHouse house(ChannelType::Gaming, 1, {"tutorial=1"});
        UITutorial::Get()->ButtonPopupOK();
        house.LiveSeconds(1);
        for (const EObjective done : {EObjective::RotaCamara, EObjective::HazZoom}) {
            Tutorial::CompleteObjective(done);
            house.GoOnFrom(house.Save());
            house.LiveSeconds(1);
            const auto& tasks = StepOf(house)->miniObjectives;
            REQUIRE(StepOf(house)->Holds(done));
            CHECK(std::ranges::find(tasks, done, &TutorialObjective::id)->completed);
        }
        CHECK(std::ranges::count(StepOf(house)->miniObjectives, true, &TutorialObjective::completed) == 2);
        while (const TutorialObjective* const open = StepOf(house)->FirstOpen())
            Tutorial::CompleteObjective(open->id);
        house.GoOnFrom(house.Save());
        CHECK(house.LiveUntil([&] { return house.engine().tutorial->IsActive<TutorialStateVideo>(); }, 4));
    }

    TEST_CASE("the next stage doesn't open over a pause") {
        LivingHouse house(ChannelType::Gaming, 1, {"tutorial=1"});
        const TutorialManager& tutorial = *house.engine().tutorial;
        UITutorial::Get()->ButtonPopupOK();
        while (const TutorialObjective* const open = StepOf(house)->FirstOpen())
            Tutorial::CompleteObjective(open->id);
        UIController::instance->ShowPause();
        house.LiveSeconds(4);
        CHECK(tutorial.IsActive<TutorialStateMove>());
        UIController::instance->HidePause();
        CHECK(house.LiveUntil([&] { return tutorial.IsActive<TutorialStateVideo>(); }, 4));
    }

    TEST_CASE("pages that the tutorial doesn't ask for can be left while it runs") {
        LivingHouse house(ChannelType::Gaming, 1, {"tutorial=3"});
        UITutorial::Get()->ButtonPopupOK();
        UIController& screens = *UIController::instance;
        for (const EPopup page : {EPopup::InfoPC, EPopup::MissionPopup, EPopup::Stats}) {
            CAPTURE(NameOf(page));
            screens.ShowScreen(page);
            REQUIRE(house.LiveUntil([&] { return screens.IsScreenActive(page); }, 5));
            house.LiveSeconds(1);
            dynamic_cast<UIWindowScreen&>(*screens.GetScreen(page)).OnButtonClose();
            CHECK_FALSE(screens.IsScreenActive(page));
        }
    }

    TEST_CASE("every lesson has its texts and an end") {
        std::vector<std::string> settings{"house=2", "level=12", "team=1"};
        for (const EnumMember& lesson : AllOf<PostTutorial>())
            if (Curriculum::HasLesson(PostTutorial(lesson.value)))
                settings.push_back(Join("lesson=", lesson.name));
        LivingHouse house(ChannelType::Music, 1, settings);
        EventDAO::CreateConcert(EventDAO::EType::Concierto1, house.engine().current_day + 30, true, -1);
        house.engine().events->SyncEvents();
        for (int turn = 0; turn < 60; ++turn) {
            house.engine().vidstar->SetEnergy(Tutorial::IsPostTutorialfinished(PostTutorial::Dormir) ? 100
                                                                                                     : 15);
            GoThrough(house);
            house.LiveSeconds(1.1f);
        }
        for (const EnumMember& lesson : AllOf<PostTutorial>())
            if (const auto key = PostTutorial(lesson.value);
                Curriculum::HasLesson(key) && key != PostTutorial::PantallaCartas)
                CHECK_MESSAGE(Tutorial::IsPostTutorialfinished(key), lesson.name);
    }

    TEST_CASE("wrong clicks, Escape, another device or a load at any step leave no tutorial without an end") {
        struct Course {
            ChannelType type;
            std::vector<std::string> settings;
        };
        std::vector<Course> courses{{ChannelType::Music, {"house=2", "level=12", "team=1"}}};
        for (const EnumMember& lesson : AllOf<PostTutorial>())
            if (Curriculum::HasLesson(PostTutorial(lesson.value)))
                courses.front().settings.push_back(Join("lesson=", lesson.name));
        for (const ChannelType type : {ChannelType::Cocina, ChannelType::Moda})
            courses.push_back({type, {"tutorial=1", "story=Casa1_Inicio"}});

        for (const auto& [type, settings] : courses) {
            CAPTURE(NameOf(type));
            LivingHouse house(type, 1, settings);
            std::set<std::string> disturbed;
            double lastSeen = 0;
            for (int turn = 0; turn < 2000 && lastSeen < 5; ++turn) {
                house.LiveSeconds(.6f);
                const TutorialStep* const step = StepOf(house);
                lastSeen = step ? 0 : lastSeen + .6;
                if (!step) continue;
                const TutorialManager& tutorial = *house.engine().tutorial;
                const std::string place =
                    Join(NameOf(tutorial.actualPostTutorialKey), tutorial.actualTutorialNum, " ",
                         tutorial.actualTutorial->actualStepNum);
                CAPTURE(place);
                if (!disturbed.insert(place).second) {
                    DoAsAsked(*step);
                    continue;
                }
                DoAnythingElse(house);
                CHECK(Tutorial::IsRunning());
                house.GoOnFrom(house.Save());
            }
            CHECK(lastSeen >= 5);
            CHECK(disturbed.size() > 20);
            CheckNothingIsLocked();
        }
    }

    TEST_CASE("a loaded tutorial asks for nothing that is done already") {
        const auto asksFor = [](LivingHouse& house, EObjective objective) {
            house.GoOnFrom(house.Save());
            house.LiveSeconds(1);
            REQUIRE(StepOf(house));
            return StepOf(house)->Holds(objective);
        };
        SUBCASE("an outfit") {
            LivingHouse house(ChannelType::Moda, 1, {"tutorial=2"});
            REQUIRE(house.engine().tutorial->IsActive<TutorialStateModaCrear>());
            DAO::Moda_set& design = *DAO::DAOExcel::Moda_set->New();
            design.Id_vidstar_creator = house.engine().vidstar->GetID();
            ModaSetCreatorDAO::BeginModaSetCreation(*house.engine().vidstar, design);
            CHECK(asksFor(house, EObjective::ModaCrearPaso2));
        }
        SUBCASE("a recipe") {
            LivingHouse house(ChannelType::Cocina, 1, {"tutorial=2"});
            REQUIRE(house.engine().tutorial->IsActive<TutorialStateCrearReceta>());
            house.engine().vidstar->SetCreateRecipeInfo({"Soup", 1});
            RecipeToTaste::Serve(*house.engine().vidstar);
            CHECK(asksFor(house, EObjective::RecetaFinalizaCreacion));
        }
        SUBCASE("the tasks before the last words") {
            LivingHouse house(ChannelType::Gaming, 1, {"tutorial=3"});
            for (const std::string words : {"tutorial_introduction_events_study_002", "tutorial_ending"}) {
                CAPTURE(words);
                for (int turn = 0; turn < 10 && StepOf(house)->literal != words; ++turn) {
                    DoAsAsked(*StepOf(house));
                    house.LiveSeconds(1);
                }
                house.GoOnFrom(house.Save());
                house.LiveSeconds(1);
                CHECK(StepOf(house)->literal == words);
            }
            DoAsAsked(*StepOf(house));
            CheckNothingIsLocked();
        }
        SUBCASE("the words and tasks of a lesson, which goes on before others begin") {
            struct Left {
                std::string lesson;
                EObjective at;
            };
            for (const auto& [lesson, at] : {Left{"Casa2Inicio", EObjective::AbreNevera},
                                             {"Casa2Inicio", EObjective::AbreTiendaComida},
                                             {"ModaMaquillaje", EObjective::AbreMesaModa},
                                             {"Trabajar", EObjective::Trabajar}}) {
                CAPTURE(NameOf(at));
                LivingHouse house(ChannelType::Moda, 1, {"house=1", "food=60", "lesson=" + lesson});
                REQUIRE(house.LiveUntil([&] { return StepOf(house); }, 3));
                Tutorial::StartPostTutorial(PostTutorial::Dormir);  // this lesson has to wait
                for (int turn = 0; turn < 10 && !StepOf(house)->Holds(at); ++turn) {
                    DoAsAsked(*StepOf(house));
                    house.LiveSeconds(1);
                }
                house.GoOnFrom(house.Save());
                REQUIRE(house.LiveUntil([&] { return StepOf(house); }, 3));
                CHECK(StepOf(house)->Holds(at));
            }
        }
        SUBCASE("the task before the last words of a lesson") {
            LivingHouse house(ChannelType::Gaming, 1, {"lesson=Trabajar"});
            const auto isRunning = [] { return Tutorial::IsRunning(PostTutorial::Trabajar); };
            REQUIRE(house.LiveUntil(isRunning, 3));
            Tutorial::CompleteObjective(EObjective::Trabajar);
            house.GoOnFrom(house.Save());
            REQUIRE(house.LiveUntil(isRunning, 3));
            CHECK(StepOf(house)->literal == "tutorial_end_works");
        }
    }

    TEST_CASE("lessons that wait survive each other and a load, and skipping one leaves the goals alone") {
        LivingHouse house(ChannelType::Gaming, 1,
                          {"goal=1", "lesson=Trabajar", "lesson=Cine", "lesson=Dresscolor"});
        REQUIRE(house.LiveUntil([] { return Tutorial::IsRunning(PostTutorial::Trabajar); }, 3));
        house.GoOnFrom(house.Save());
        const auto goals = MissionDAO::GetActiveMissions();
        REQUIRE_FALSE(goals.empty());
        for (const PostTutorial lesson :
             {PostTutorial::Trabajar, PostTutorial::Cine, PostTutorial::Dresscolor}) {
            REQUIRE(house.LiveUntil([=] { return Tutorial::IsRunning(lesson); }, 3));
            Tutorial::SkipTutorial();
            CHECK(Tutorial::IsPostTutorialfinished(lesson));
            house.Frame();
            CHECK_FALSE(house.engine().game_paused);
        }
        CHECK(MissionDAO::GetActiveMissions() == goals);
    }

    TEST_CASE("a lesson about a teammate waits until the holidays are over, and lets the others go first") {
        LivingHouse house(
            ChannelType::Moda, 1,
            {"house=2", "team=1", "untaught=ModaCrearColaborador_Curso", "untaught=ModaPasarela"});
        Engine& engine = *Engine::Get();
        VidstarController& teammate = *engine.collaborators->collaborators.back();
        engine.collaborators->SendToVacation(teammate);
        REQUIRE(house.LiveUntil([] { return !HudRules::TeammateAtHome(); }, 60));
        Tutorial::StartPostTutorial(PostTutorial::ModaCrearColaborador_Curso);
        Tutorial::StartPostTutorial(PostTutorial::ModaPasarela);
        REQUIRE(Tutorial::IsRunning(PostTutorial::ModaPasarela));
        Tutorial::SkipTutorial();
        house.LiveSeconds(3);
        CHECK_FALSE(Tutorial::IsRunning());
        engine.collaborators->GetContract(teammate.GetID())->End_vacation = engine.current_day;
        CHECK(house.LiveUntil([] { return Tutorial::IsRunning(PostTutorial::ModaCrearColaborador_Curso); },
                              300));
    }

    TEST_CASE(
        "the lesson in a teammate's video begins again when its shelf was closed, they were out, or "
        "the video was dropped") {
        LivingHouse house(ChannelType::Gaming, 1,
                          {"house=2", "team=1", "games=3", "lesson=ColaboradorVideo"});
        Engine& engine = house.engine();
        VidstarController& teammate = *engine.collaborators->collaborators.back();
        const auto asksToClickTeammate = [&] {
            const TutorialObjective* const open = StepOf(house) ? StepOf(house)->FirstOpen() : nullptr;
            return open && open->id == EObjective::SeleccionarColaborador_Video;
        };
        for (int turn = 0; turn < 10 && !asksToClickTeammate(); ++turn) {
            house.LiveSeconds(1);
            if (StepOf(house) && !asksToClickTeammate()) UITutorial::Get()->ButtonPopupOK();
        }
        REQUIRE(asksToClickTeammate());

        UIController& screens = *UIController::instance;
        house.player().EnqueueAction(OrderQueue(EOrderActions::OA_Collection, house.player(),
                                                FindThing<TCollectionGames>(), teammate.GetID()));
        Tutorial::CompleteObjective(EObjective::SeleccionarColaborador_Video);
        REQUIRE(house.LiveUntil([&] { return screens.IsScreenActive(EPopup::CollectionGames); }, 5));
        house.LiveSeconds(3);
        CHECK_FALSE(asksToClickTeammate());
        screens.HideActiveScreen();
        CHECK(house.LiveUntil(asksToClickTeammate, 5));

        engine.collaborators->SendToVacation(teammate);
        CHECK(house.LiveUntil([] { return !HudRules::TeammateAtHome() && !Tutorial::IsRunning(); }, 60));
        engine.collaborators->GetContract(teammate.GetID())->End_vacation = engine.current_day;
        CHECK(house.LiveUntil(asksToClickTeammate, 300));

        DoAsAsked(*StepOf(house));
        CHECK(Tutorial::IsActiveObjective(EObjective::Creatividad));
        CHECK(house.LiveUntil(asksToClickTeammate, 5));
    }

    TEST_CASE("a teammate may decide about the video of the lesson while the star needs the only computer") {
        LivingHouse house(ChannelType::Gaming, 1,
                          {"house=2", "team=1", "console=18", "quiet=1", "lesson=ColaboradorVideo"});
        for (int turn = 0; turn < 20 && !Tutorial::IsActiveObjective(EObjective::Creatividad); ++turn) {
            house.LiveSeconds(1);
            if (StepOf(house)) DoAsAsked(*StepOf(house));
        }
        REQUIRE(Tutorial::IsActiveObjective(EObjective::Creatividad));
        PlayerStateManager& teammate = *Game::instance->player.at(1);
        house.Order(EOrderActions::OA_Shop, FindThing<TComputer>());
        const auto video = std::make_shared<VideoMakerGaming>(
            VideoType::Gameplay, ChannelDAO::getChannel()->Id, teammate.vidstarID, &Videos::NewestGame());
        VideoOrder::Begin(teammate, video);
        REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::Creativity); }, 20));
        house.LiveSeconds(.5f);
        auto& setUp =
            dynamic_cast<UIVideoCreativity&>(*UIController::instance->GetScreen(EPopup::Creativity));
        REQUIRE_FALSE(setUp.buttonAuto->interactable);
        SUBCASE("in the lesson") {}
        SUBCASE("after it was skipped") {
            Tutorial::SkipTutorial();
            CHECK(setUp.closeButton->interactable);
        }
        setUp.buttonChange->Click();
        CHECK_FALSE(Tutorial::IsRunning());  // nor is the lesson given again after this video
        CHECK(Tutorial::IsPostTutorialfinished(PostTutorial::ColaboradorVideo));
        CHECK(house.LiveUntil([&] { return video->status == VideoMaker::EState::Recording; }, 100));
    }

    TEST_CASE("a teammate's video holds up the first lesson about them, and once it is out ends the second") {
        LivingHouse house(ChannelType::Gaming, 1,
                          {"house=2", "team=1", "games=3", "quiet=1", "untaught=ColaboradorVideo",
                           "untaught=ColaboradorVideoEnd"});
        Engine& engine = house.engine();
        const auto video = std::make_shared<VideoMakerGaming>(
            VideoType::Gameplay, ChannelDAO::getChannel()->Id,
            engine.collaborators->collaborators.back()->GetID(), &Videos::NewestGame());
        engine.videoMaker.push_back(video);
        Videos::SetUp(*video);
        house.LiveSeconds(1);
        video->status = VideoMaker::EState::Pending;
        CHECK_FALSE(Tutorial::StartPostTutorial(PostTutorial::ColaboradorVideo));
        CHECK_FALSE(Tutorial::IsPostTutorialfinished(PostTutorial::ColaboradorVideo));
        REQUIRE(Tutorial::StartPostTutorial(PostTutorial::ColaboradorVideoEnd));

        video->status = VideoMaker::EState::Published;
        CHECK(house.LiveUntil([] { return Tutorial::IsRunning(PostTutorial::ColaboradorVideo); }, 10));
        CHECK(Tutorial::IsPostTutorialfinished(PostTutorial::ColaboradorVideoEnd));
    }

    TEST_CASE("a lesson gives way when the star is due at an evening or an exam, and comes again") {
        const auto isRunning = [] { return Tutorial::IsRunning(PostTutorial::Decoracion); };
        for (const EOrderActions leaving : {EOrderActions::OA_GoParty, EOrderActions::OA_GoExam}) {
            CAPTURE(NameOf(leaving));
            LivingHouse house(ChannelType::Gaming, 1, {"quiet=1", "lesson=Decoracion"});
            REQUIRE(house.LiveUntil(isRunning, 3));
            UITutorial::Get()->ButtonPopupOK();
            Engine& engine = house.engine();
            const float soon = engine.current_day + .2f;
            if (leaving == EOrderActions::OA_GoExam) {
                ExamDAO::nextExam->Day = soon;
            } else {
                DAO::Event& evening = *EventDAO::CreateDisco(engine.current_day);
                evening.Day = soon;
                evening.Payed = 1;
                engine.events->AddIncomingEvent(&evening);
            }
            house.LiveSeconds(2);
            CHECK(isRunning());  // there is enough time before the star has to leave
            CHECK(house.LiveUntil([&] { return house.player().IsOrderEnqueued(leaving); }, 60));
            CHECK_FALSE(Tutorial::IsRunning());

            if (leaving == EOrderActions::OA_GoExam)
                ExamDAO::nextExam->Day += 20;
            else
                engine.events->PlayerCancelledEvent(engine.events->GetNextEvent()->Id);
            house.player().CancelAllOrders();
            CHECK(house.LiveUntil(isRunning, 60));
        }
    }

    TEST_CASE("a lesson takes the gamepad out of the list of videos, which nobody can leave meanwhile") {
        LivingHouse house(ChannelType::Gaming, 1, {"untaught=Trabajar"});
        GamepadGUIController& navigator = *GamepadGUIController::instance;
        SceneObject* const videos = UIController::instance->uiGame->uiVideosPanel.Get();
        navigator.StartPanel(videos);
        REQUIRE(Tutorial::StartPostTutorial(PostTutorial::Trabajar));
        UITutorial::Get()->ButtonPopupOK();
        CHECK_FALSE(navigator.IsPanelActive(videos));
    }

    TEST_CASE("whoever closes the guide's words about jobs by gamepad takes no job behind them") {
        LivingHouse house(ChannelType::Gaming, 1, {"lesson=Trabajar"});
        REQUIRE(house.LiveUntil([] { return Tutorial::IsActiveObjective(EObjective::Trabajar); }, 5));
        const auto press = [&](PadButton button) {
            Input::FeedPadButton(button, true);
            house.LiveSeconds(.1f);
            Input::FeedPadButton(button, false);
            house.LiveSeconds(.5f);
        };
        press(PadButton::Left);  // the gamepad is in use
        constexpr int job = 1;   // an option of the door's menu
        FindThing<TDoor>()->OnActionClicked(job);
        REQUIRE(house.LiveUntil([] { return UIController::instance->IsScreenActive(EPopup::Work); }, 5));
        house.LiveSeconds(1);
        REQUIRE(UITutorial::Get()->IsSpeaking());
        press(PadButton::A);
        CHECK_FALSE(UITutorial::Get()->IsSpeaking());
        CHECK(UIController::instance->IsScreenActive(EPopup::Work));
        CHECK_FALSE(house.player().is_action_in_queue(EOrderActions::OA_Job));
    }

    TEST_CASE("a lesson that waited while its task was done is over") {
        struct Course {
            PostTutorial lesson;
            ChannelType type;
            std::vector<std::string> settings;
            std::function<void(Engine&)> doTask;
        };
        const Course courses[] = {
            {PostTutorial::CrearConcierto,
             ChannelType::Music,
             {"house=1"},
             [](Engine&) { ConcertDAO::OrganizeConcert(1, 1, 0, false); }},
            {PostTutorial::CrearRestaurante,
             ChannelType::Cocina,
             {"house=1"},
             [](Engine&) { DesafioDAO::OrganizeDesafio(0, false); }},
            {PostTutorial::ModaPasarela, ChannelType::Moda, {"house=1", "catwalk=0"}, [](Engine&) {}},
            {PostTutorial::ModaCrearColaborador_Curso,
             ChannelType::Moda,
             {"house=2", "team=1"},
             [](Engine& engine) {
                 engine.courses->StartCourse(*engine.courses->GetCourse(int(CourseType::CrearModaSet_bas)),
                                             engine.collaborators->collaborators.back()->GetID());
             }},
            {PostTutorial::ModaCrearColaborador_CrearStart,
             ChannelType::Moda,
             {"house=2", "team=1", "designers=1"},
             [](Engine& engine) { engine.collaborators->collaborators.back()->hasModaSetReady = true; }},
            {PostTutorial::ModaCrearColaborador_CrearEnd,
             ChannelType::Moda,
             {"house=2", "team=1", "designers=1"},
             [](Engine&) {}},
            {PostTutorial::ModaComprarMesa,
             ChannelType::Moda,
             {"house=1", "level=12", "money=9000"},
             [](Engine& engine) {
                 engine.PurchaseModaWorkshop(
                     *ModaShopDAO::GetWorkshop(ModaShopDAO::WorkshopName::desk_slot_1), false);
             }},
            {PostTutorial::Reparar, ChannelType::Gaming, {}, [](Engine&) {}},
            {PostTutorial::ComerInicio, ChannelType::Gaming, {}, [](Engine&) {}},
        };
        for (const auto& [lesson, type, settings, doTask] : courses) {
            CAPTURE(NameOf(lesson));
            std::vector<std::string> all = settings;
            all.push_back(Join("untaught=", NameOf(lesson)));
            LivingHouse house(type, 1, all);
            doTask(house.engine());
            CHECK_FALSE(Tutorial::StartPostTutorial(lesson));
            CHECK(Tutorial::IsPostTutorialfinished(lesson));
        }
    }

    TEST_CASE(
        "while the shelf has no room for an outfit by the team, the goal says so, and its lesson waits") {
        constexpr PostTutorial lesson = PostTutorial::ModaCrearColaborador_CrearStart;
        LivingHouse house(ChannelType::Moda, 1,
                          {"house=2", "team=1", "designers=1", "outfits=51", "quiet=1", "hour=10",
                           Join("untaught=", NameOf(lesson))});
        const auto goalEndsWith = [&](std::string_view words) {
            return house.engine()
                .narrativa->GetObjectiveDesc(EObjetivo::ModaCasa3ConjuntosColaborador)
                .ends_with(words);
        };
        const auto removeOutfit = [] {
            ModaLibraryDAO::RemoveModaSet(ModaSetOwnedDAO::GetSetsOwned().front()->Id_set);
        };
        CHECK(goalEndsWith("Remove 2 outfits to make room."));
        removeOutfit();
        CHECK(goalEndsWith("Remove an outfit to make room."));
        CHECK_FALSE(Tutorial::StartPostTutorial(lesson));
        CHECK_FALSE(Tutorial::IsPostTutorialfinished(lesson));
        removeOutfit();
        CHECK_FALSE(goalEndsWith("to make room."));
        CHECK(house.LiveUntil([&] { return Tutorial::IsRunning(lesson); }, 20));
    }

    TEST_CASE(
        "a lesson waits until the star has done all it was told, and whoever goes to bed needs none in it") {
        for (const PostTutorial lesson : {PostTutorial::Decoracion, PostTutorial::Dormir}) {
            CAPTURE(NameOf(lesson));
            LivingHouse house(ChannelType::Gaming, 1, {"quiet=1", Join("untaught=", NameOf(lesson))});
            VidstarController& star = *house.engine().vidstar;
            REQUIRE(house.Order(EOrderActions::OA_Rest, FindThing<TBed>()));
            star.SetEnergy(star.minEnergyToTutorial - 1);
            CHECK_FALSE(Tutorial::StartPostTutorial(lesson));
            CHECK(house.LiveUntil([&] { return !house.player().HasOrders(); }, 200));
            CHECK(star.energy() > 95);
            const bool isTaught = house.LiveUntil([&] { return Tutorial::IsRunning(lesson); }, 5);
            CHECK(isTaught == (lesson != PostTutorial::Dormir));
        }
    }

    TEST_CASE("a star who is always busy is taught between two orders, and then goes on with them") {
        using enum EOrderActions;
        LivingHouse house(ChannelType::Gaming, 1, {"quiet=1", "energy=70", "untaught=Decoracion"});
        PlayerStateManager& star = house.player();
        REQUIRE(house.Order(OA_Rest, FindThing<TBed>()));
        REQUIRE(house.Order(OA_Study, FindThing<TShelvesBooks>()));
        CHECK_FALSE(Tutorial::StartPostTutorial(PostTutorial::Decoracion));
        REQUIRE(house.LiveUntil([] { return Tutorial::IsRunning(PostTutorial::Decoracion); }, 200));
        CHECK(house.engine().vidstar->energy() > 95);
        UITutorial::Get()->ButtonPopupOK();
        house.LiveSeconds(3);
        CHECK(star.currentOrder == OA_None);
        Tutorial::SkipTutorial();
        CHECK(house.LiveUntil([&] { return star.currentOrder == OA_Study; }, 5));
    }

    TEST_CASE("who has school ahead is sent to look for work only afterwards") {
        using enum EOrderActions;
        LivingHouse house(ChannelType::Gaming, 1, {"quiet=1", "energy=70", "hour=9", "untaught=Trabajar"});
        PlayerStateManager& star = house.player();
        REQUIRE(house.Order(OA_Rest, FindThing<TBed>()));
        FindThing<TDoor>()->OnActionClicked(0);
        REQUIRE(star.QueueContainsAction(OA_Job));
        REQUIRE(house.Order(OA_Study, FindThing<TShelvesBooks>()));
        CHECK_FALSE(Tutorial::StartPostTutorial(PostTutorial::Trabajar));
        REQUIRE(house.LiveUntil([] { return Tutorial::IsRunning(PostTutorial::Trabajar); }, 300));
        CHECK_FALSE(star.QueueContainsAction(OA_Job));
        CHECK(star.QueueContainsAction(OA_Study));
    }

    TEST_CASE("in the new flat, the friend of the story doesn't come before the lesson that waits there") {
        LivingHouse house(ChannelType::Gaming, 1,
                          {"house=1", "hour=9", "quiet=1", "energy=15", "food=60", "untaught=Casa2Inicio",
                           "story=Casa2_Inicio"});
        const Narrativa& story = *house.engine().narrativa;
        Listener(house).Listen();
        REQUIRE(story.IsPasoCompleted(Paso::Casa2_Inicio));
        CHECK_FALSE(story.IsVisitorComing());
        house.engine().vidstar->SetMaxStats();
        REQUIRE(house.LiveUntil([] { return Tutorial::IsRunning(PostTutorial::Casa2Inicio); }, 60));
        Tutorial::SkipTutorial();
        CHECK(house.LiveUntil([&] { return story.IsVisitorComing(); }, 60));
    }

    TEST_CASE("a lesson waits until the shelf that is about to open has been closed again") {
        LivingHouse house(ChannelType::Gaming, 1, {"games=3", "untaught=Trabajar"});
        house.Order(EOrderActions::OA_Collection, FindThing<TCollectionGames>());
        REQUIRE(Game::instance->cameras->IsMovingCamera());
        CHECK_FALSE(Tutorial::StartPostTutorial(PostTutorial::Trabajar));
        const auto isOpen = [] { return UIController::instance->IsScreenActive(EPopup::CollectionGames); };
        REQUIRE(house.LiveUntil(isOpen, 5));
        house.LiveSeconds(3);
        CHECK_FALSE(Tutorial::IsRunning());
        CHECK(isOpen());
        UIController::instance->HideActiveScreen();
        REQUIRE(house.LiveUntil([] { return Tutorial::IsRunning(PostTutorial::Trabajar); }, 10));
        Tutorial::SkipTutorial();
        house.LiveSeconds(1);
        CHECK_FALSE(house.engine().game_paused);
    }

    TEST_CASE("a lesson leaves the phone open, and comes once it is put away") {
        LivingHouse house(ChannelType::Gaming, 1, {"phone=1", "untaught=Trabajar"});
        UIController& screens = *UIController::instance;
        screens.ShowScreen(EPopup::Mobile);
        CHECK_FALSE(Tutorial::StartPostTutorial(PostTutorial::Trabajar));
        REQUIRE(house.LiveUntil([&] { return screens.isMobileActive(); }, 5));
        house.LiveSeconds(3);
        CHECK(screens.isMobileActive());
        screens.HideActiveScreen();
        CHECK(house.LiveUntil([] { return Tutorial::IsRunning(PostTutorial::Trabajar); }, 10));
    }

    TEST_CASE("the album is explained when it is first opened, whatever else waits to be told") {
        LivingHouse house(ChannelType::Gaming, 1, {"untaught=PantallaCartas"});
        UIController& screens = *UIController::instance;
        Ui::Say({.title = "News", .text = "Later"});
        screens.ShowScreen(EPopup::CardsAlbum);
        CHECK(house.LiveUntil([] { return Tutorial::IsRunning(PostTutorial::PantallaCartas); }, 5));
        CHECK(screens.IsScreenActive(EPopup::CardsAlbum));
        Tutorial::SkipTutorial();
        screens.HideActiveScreen();
        CHECK(screens.uiNotificationsManager->IsActive());  // news can be told again
        CHECK(house.LiveUntil([&] { return screens.IsTherePopupVisible(); }, 15));
    }

    TEST_CASE("the lesson in repairs is about the computer that smokes") {
        LivingHouse house(ChannelType::Gaming, 1, {"house=2", "furnished=1", "untaught=Reparar"});
        const std::vector<TComputer*> computers = FindThings<TComputer>();
        REQUIRE(computers.size() > 1);
        computers[1]->SetRemainingLifetime(computers[1]->GetLifeTimeRepair() - 1);
        REQUIRE(house.LiveUntil([] { return Tutorial::IsRunning(PostTutorial::Reparar); }, 5));
        CHECK_FALSE(computers[0]->GetPossibleRepairs().repair);
        CHECK_FALSE(computers[0]->IsWorn());
        CHECK(computers[1]->GetPossibleRepairs().repair);
    }

    TEST_CASE(
        "who repairs the computer unasked needs no lesson in it, which would wait for a second repair") {
        LivingHouse house(ChannelType::Gaming, 1, {"level=5", "money=500"});
        TComputer& computer = *FindThing<TComputer>();
        computer.SetRemainingLifetime(computer.GetLifeTimeRepair() - 1);
        computer.ChooseRepair();
        house.LiveSeconds(2);
        CHECK_FALSE(Tutorial::IsRunning());
        CHECK(Tutorial::IsPostTutorialfinished(PostTutorial::Reparar));
    }

    TEST_CASE("a lesson shows the floor on which it has something to do") {
        LivingHouse house(ChannelType::Music, 1, {"house=5", "untaught=Reparar"});
        Game::instance->SetCurrentFloor(1);
        TComputer& computer = *FindThing<TComputer>();
        computer.SetRemainingLifetime(computer.GetLifeTimeRepair() - 1);
        REQUIRE(house.LiveUntil([] { return Tutorial::IsRunning(PostTutorial::Reparar); }, 5));
        CHECK(Game::instance->currentActiveFloor == 0);
    }

    TEST_CASE("a lesson gives the view back, unless the player has taken it in hand meanwhile") {
        const struct {
            bool followsTalk, isTakenInHand;
        } lessons[] = {{false, false}, {false, true}, {true, false}};
        for (const auto& [followsTalk, isTakenInHand] : lessons) {
            CAPTURE(followsTalk);
            CAPTURE(isTakenInHand);
            LivingHouse house(ChannelType::Gaming, 1, {"untaught=Decoracion"});
            house.LiveSeconds(1);
            CameraMove& camera = *CameraMove::instance;
            const auto isAt = [&](const CameraView& view) {
                return glm::distance(camera.GetView().center, view.center) < .1f &&
                       std::abs(camera.GetView().steepness - view.steepness) < 1;
            };
            const CameraView before = camera.GetView();
            if (followsTalk) {
                camera.pairShot.Begin(house.player().GetObject(), house.player().GetObject());
                camera.pairShot.End();
            }
            Tutorial::StartPostTutorial(PostTutorial::Decoracion);
            REQUIRE(house.LiveUntil([] { return Tutorial::IsRunning(); }, 5));
            UITutorial::Get()->ButtonPopupOK();
            house.LiveSeconds(2);
            CHECK_FALSE(isAt(before));
            if (isTakenInHand) CameraMove::viewTurned.Raise();
            Tutorial::SkipTutorial();
            house.LiveSeconds(3);
            CHECK(isAt(before) != isTakenInHand);
        }
    }

    TEST_CASE("who leaves when only the phone is left to be put away isn't sent through the agenda again") {
        LivingHouse house(ChannelType::Gaming, 1, {"invited=10", "lesson=Evento"});
        const auto isTaught = [] { return Tutorial::IsRunning(PostTutorial::Evento); };
        REQUIRE(house.LiveUntil(isTaught, 3));
        UITutorial::Get()->ButtonPopupOK();
        while (!Tutorial::IsActiveObjective(EObjective::CerraraMobil))
            Tutorial::CompleteObjective(StepOf(house)->FirstOpen()->id);
        house.GoOnFrom(house.Save());
        REQUIRE(house.LiveUntil(isTaught, 3));
        CHECK(StepOf(house)->miniObjectives.empty());
        UITutorial::Get()->ButtonPopupOK();
        CheckNothingIsLocked();
    }

    TEST_CASE("the lesson about the agenda waits for an event, and is over with it") {
        LivingHouse house(ChannelType::Gaming, 1, {"invited=10", "lesson=Evento"});
        REQUIRE(house.LiveUntil([] { return Tutorial::IsRunning(PostTutorial::Evento); }, 3));
        Events& calendar = *house.engine().events;
        while (const auto event = calendar.GetNextEvent()) {
            event->Assisted = 1;
            calendar.SyncEvents();
        }
        CHECK(house.LiveUntil([] { return !Tutorial::IsRunning(); }, 3));
    }

    TEST_CASE("whoever has booked an evening isn't taught how") {
        for (const bool hasBooked : {false, true}) {
            CAPTURE(hasBooked);
            LivingHouse house(ChannelType::Gaming, 5,
                              {"house=2", "quiet=1", "invited=10", "untaught=Evento"});
            if (hasBooked) REQUIRE(EventBooking::Book(*house.engine().events->GetNextEvent()));
            Tutorial::StartPostTutorial(PostTutorial::Evento);
            CHECK(house.LiveUntil([] { return Tutorial::IsRunning(); }, 5) != hasBooked);
        }
    }

    TEST_CASE("whoever is expected somewhere goes there before a lesson begins") {
        LivingHouse house(ChannelType::Gaming, 1, {"untaught=Trabajar"});
        const auto party = EventDAO::CreateDisco(house.engine().current_day);
        party->Day = house.engine().current_day + .1f;
        house.engine().events->SyncEvents();
        DAO::Event& unbooked = *EventDAO::CreateDisco(house.engine().current_day);
        unbooked.Day = party->Day - .05f;
        unbooked.Payed = 0;
        house.engine().events->AddIncomingEvent(&unbooked);
        CHECK_FALSE(Tutorial::StartPostTutorial(PostTutorial::Trabajar));
        CHECK(house.LiveUntil([&] { return house.player().IsOrderEnqueued(EOrderActions::OA_GoParty); }, 30));
        house.engine().events->PlayerCancelledEvent(party->Id);
        house.player().CancelAllOrders();
        CHECK(house.LiveUntil([] { return Tutorial::IsRunning(PostTutorial::Trabajar); }, 30));
    }

    TEST_CASE("a lesson waits until the guests have left") {
        LivingHouse house(ChannelType::Gaming, 1, {"house=2", "quiet=1", "untaught=Decoracion"});
        BeginParty(house.engine(), .1f);
        CHECK_FALSE(Tutorial::StartPostTutorial(PostTutorial::Decoracion));
        house.engine().eventController->End();
        CHECK(house.LiveUntil([] { return Tutorial::IsRunning(PostTutorial::Decoracion); }, 10));
    }

    TEST_CASE("the hairdresser's page has its way back again when its lesson is skipped") {
        LivingHouse house(ChannelType::Moda, 5,
                          {"house=3", "level=20", "furnished=1", "lesson=ModaPeluqueria"});
        REQUIRE(house.LiveUntil([] { return Tutorial::IsRunning(); }, 20));
        Ui::ShowScreen(EPopup::HairStyleWorkSpace);
        REQUIRE(house.LiveUntil([] { return Ui::IsScreenActive(EPopup::HairStyleWorkSpace); }, 5));
        const SceneObject& close =
            dynamic_cast<UIWindowScreen&>(*UIController::instance->GetScreen(EPopup::HairStyleWorkSpace))
                .closeButton->GetObject();
        CHECK_FALSE(close.IsActive());
        Tutorial::SkipTutorial();
        CHECK(close.IsActive());
    }

    TEST_CASE("a teammate who can't be sent to the course isn't said to come back from it") {
        LivingHouse house(ChannelType::Moda, 5,
                          {"house=2", "level=20", "team=1", "money=0", "lesson=ModaCrearColaborador_Curso"});
        REQUIRE(house.LiveUntil([] { return Tutorial::IsRunning(); }, 20));
        UITutorial::Get()->ButtonPopupOK();
        Tutorial::CompleteObjective(EObjective::SeleccionarColaborador_ModaCurso);
        Tutorial::CompleteObjective(EObjective::SeleccionarCurso);  // the page was closed
        CHECK(Tutorial::IsPostTutorialfinished(PostTutorial::ModaCrearColaborador_Curso));
    }

    TEST_CASE("who leaves the shop without the desk that a lesson asks for gets on") {
        LivingHouse house(ChannelType::Moda, 1, {"money=0", "lesson=ModaComprarMesa"});
        REQUIRE(house.LiveUntil([] { return Tutorial::IsRunning(); }, 3));
        UITutorial::Get()->ButtonPopupOK();
        Tutorial::CompleteObjective(EObjective::AbreTienda);
        Tutorial::CompleteObjective(EObjective::CierraTienda);
        UITutorial::Get()->ButtonPopupOK();
        CHECK(Tutorial::IsPostTutorialfinished(PostTutorial::ModaComprarMesa));
    }
}
