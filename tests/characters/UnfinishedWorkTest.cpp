// Checks that every kind of work can be finished after every interruption.
#include "data/tables/Moda_set.h"
#include "services/interface/Tutorial.h"
#include "simulation/market/Courses.h"
#include "simulation/shops/cooking/RecipeToTaste.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ClothType.h"
#include "simulation/shops/music/Composing.h"
#include "tests/characters/Workplace.h"
#include "tests/world/GoingOut.h"
#include "ui/fashion/sets/UIModaSetCreation.h"
#include "world/objects/furniture/TBed.h"
#include "world/objects/furniture/TShelvesBooks.h"
#include "world/objects/people/UnexpectedIntruders.h"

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

TEST_CASE("whatever the star is at, it reaches an evening within two hours of its beginning, at any speed") {
    const struct {
        std::string name;
        void (*begin)(Workplace&);
    } pastimes[] = {
        {"a nap",
         [](Workplace& house) {
             Star(house).SetEnergy(40);
             house.Order(OA_Rest, FindThing<TBed>());
             REQUIRE(house.Until([&] { return Star(house).action() == VidstarAction::Resting; }));
         }},
        {"a course",
         [](Workplace& house) {
             Star(house).futureCourse = house.engine().courses->GetCourse(1);
             house.Order(OA_Course, FindThing<TShelvesBooks>());
             REQUIRE(house.Until([&] { return Star(house).action() == VidstarAction::Coursing; }));
         }},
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
            CHECK(house.engine().current_day - fair.Day < 2.f / 24);
        }
}
