#include <doctest/doctest.h>

#include "data/tables/Savegame.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Tutorial.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/stories/MissionDAO.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/tutorial/Curriculum.h"
#include "ui/tutorial/TutorialManager.h"
#include "ui/tutorial/UITutorial.h"
#include "ui/tutorial/states/MainTutorial.h"
#include "world/objects/FindThing.h"
#include "world/objects/furniture/TBed.h"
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

// Reads every popup and reports whatever is asked for.
void GoThrough(LivingHouse& house) {
    for (int turn = 0; turn < 100 && Tutorial::IsRunning(); ++turn) {
        house.LiveSeconds(.6f);
        const TutorialState* const state = house.engine().tutorial->actualTutorial;
        if (!state || !state->actualStep) continue;
        CheckTextsOf(*state->actualStep);
        if (const TutorialObjective* open = state->actualStep->FirstOpen())
            Tutorial::CompleteObjective(open->id);
        else
            UITutorial::Get()->ButtonPopupOK();
    }
    CHECK_FALSE(Tutorial::IsRunning());
    CHECK(FindThing<TBed>()->canDoClick);
    CHECK(FindThing<TDoor>()->canDoClick);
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

    TEST_CASE("every lesson has its texts and an end") {
        std::vector<std::string> settings{"house=2", "level=12", "team=1"};
        for (const EnumMember& lesson : AllOf<PostTutorial>())
            if (Curriculum::HasLesson(PostTutorial(lesson.value)))
                settings.push_back(Join("lesson=", lesson.name));
        LivingHouse house(ChannelType::Music, 1, settings);
        for (int turn = 0; turn < 60; ++turn) {
            GoThrough(house);
            house.LiveSeconds(1.1f);
        }
        for (const EnumMember& lesson : AllOf<PostTutorial>())
            if (const auto key = PostTutorial(lesson.value);
                Curriculum::HasLesson(key) && key != PostTutorial::PantallaCartas)
                CHECK_MESSAGE(Tutorial::IsPostTutorialfinished(key), lesson.name);
    }

    TEST_CASE("lessons that wait survive each other and a load, and skipping one leaves the goals alone") {
        LivingHouse house(ChannelType::Gaming, 1,
                          {"goal=1", "lesson=Dormir", "lesson=Cine", "lesson=Dresscolor"});
        REQUIRE(house.LiveUntil([] { return Tutorial::IsRunning(PostTutorial::Dormir); }, 3));
        house.GoOnFrom(house.Save());
        const auto goals = MissionDAO::GetActiveMissions();
        REQUIRE_FALSE(goals.empty());
        for (const PostTutorial lesson :
             {PostTutorial::Dormir, PostTutorial::Cine, PostTutorial::Dresscolor}) {
            REQUIRE(house.LiveUntil([=] { return Tutorial::IsRunning(lesson); }, 3));
            Tutorial::SkipTutorial();
            CHECK(Tutorial::IsPostTutorialfinished(lesson));
            CHECK_FALSE(house.engine().game_paused);
        }
        CHECK(MissionDAO::GetActiveMissions() == goals);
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
