/*
 * Marks the main tutorial as finished and writes a Post_tutorial_state row for each lesson the
 * Curriculum has, which makes it count as taught. The settings take parts of this back, so they
 * only have an effect if they are applied after PutTutorialsBehind.
 */
#include "tools/scenes/PreparedTutorial.h"

#include "data/DAOExcel.h"
#include "data/tables/Post_tutorial_state.h"
#include "data/tables/Savegame.h"
#include "services/interface/Tutorial.h"
#include "simulation/engine/Engine.h"
#include "tools/scenes/PreparedGame.h"
#include "ui/tutorial/Curriculum.h"
#include "ui/tutorial/TutorialState.h"

using DAO::DAOExcel;
using PreparedGame::Setting;

void PutTutorialsBehind(Engine& engine) {
    // Stages count from 0, so their number is one past the last stage.
    engine.savegameData->Tutorial =
        std::to_string(Curriculum::MainTutorial(Engine::InitialChannelType).size());
    for (const platform::EnumMember& lesson : platform::AllOf<PostTutorial>()) {
        if (!Curriculum::HasLesson(PostTutorial(lesson.value))) continue;
        DAO::Post_tutorial_state& row = *DAOExcel::Post_tutorial_state->New();
        row.Id_savegame = Engine::savegame;
        row.Step = lesson.value;
        row.Save();
    }
}

static const Setting tutorial(
    "tutorial",
    [](Engine& engine, double stage) {
        // The script's numbers are two ahead of the stored ones: 2 is stored as 0, and 5 as 3.
        engine.savegameData->Tutorial = stage > 1 ? std::to_string(int(stage) - 2) : "";
    },
    Setting::BeforeManagers);

static void Unlearn(double key) {
    DAOExcel::Post_tutorial_state->DeleteData(
        [key](const DAO::Post_tutorial_state& row) { return row.Step == int(key); });
}

// This lesson hasn't been taught yet, so it can begin at its usual moment.
static const Setting untaught(
    "untaught", [](Engine&, double key) { Unlearn(key); }, Setting::BeforeManagers,
    platform::AllOf<PostTutorial>());

static const Setting lesson(
    "lesson",
    [](Engine&, double key) {
        // The row goes at once, before the managers; the lesson itself has to wait for the house.
        Unlearn(key);
        PreparedGame::OnceTheHouseIsReady(
            [key](Game&) { Tutorial::StartPostTutorial(PostTutorial(int(key))); });
    },
    Setting::BeforeManagers, platform::AllOf<PostTutorial>());
