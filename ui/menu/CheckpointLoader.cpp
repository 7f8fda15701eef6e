#include "ui/menu/CheckpointLoader.h"

#include "data/DAOExcel.h"
#include "data/tables/Savegame.h"
#include "data/tables/SavegameQueries.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "services/saving/GameSaver.h"
#include "services/saving/SaveGameDataManager.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"

using namespace platform;
using DAO::DAOExcel;

COMPONENT(CheckpointLoader)

namespace {

void GoOn() {
    const auto saves = DAOExcel::Savegame->fill();
    if (saves.empty()) return Loader::LoadScene("main");
    DAO::Savegame& save = *saves.front();
    Game::currentEngine = nullptr;
    Game::slotToSave = Game::slotToLoad = save.Id;
    if (!DAO::Forgive(save)) return Loader::LoadScene("main");
    save.Save();
    Loader::LoadScene(Join("habitacio_tavo_house", save.House));
}

}  // namespace

void CheckpointLoader::Start() {
    SaveGameDataManager::Instance().LoadMostRecentSave(GameSaver::GetSaveGameName(), [](bool loaded) {
        const bool goesOn = loaded && Guarded(GoOn, [] { return "DEVELOPER INFO Checkpoint Loader -> "; });
        if (!goesOn) Loader::LoadScene("main");  // no save could be loaded
    });
}
