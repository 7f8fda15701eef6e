#include "services/saving/GameSaver.h"

#include "data/DAOExcel.h"
#include "data/tables/Agenda.h"
#include "data/tables/Channel.h"
#include "data/tables/Course.h"
#include "data/tables/Delivery_data.h"
#include "data/tables/Event.h"
#include "data/tables/Savegame.h"
#include "data/tables/SavegameQueries.h"
#include "data/tables/Social_network.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "services/startup/Loader.h"
#include "services/utilities/FileCacheManager.h"
#include "services/utilities/MathFuncs.h"
#include "services/utilities/Utils.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;
using platform::Join;
using platform::LogInfo;

static constexpr std::string_view pictureSections[] = {"faces", "games", "videos", "social", "clips"};

std::string GameSaver::loadedSaveFilename;
std::int64_t GameSaver::lastSave = 0;
bool GameSaver::wasUnplayable = false;

std::string GameSaver::GetSaveGameName() {
    return loadedSaveFilename;
}

// After an automatic save was loaded, the game goes on in its usual slot.
void GameSaver::SetSaveGameName(std::string_view _name) {
    if (_name.starts_with(SaveGameDataManager::autoPrefix))
        _name.remove_prefix(SaveGameDataManager::autoPrefix.size());
    loadedSaveFilename = _name;
}

std::optional<SaveMetadata> GameSaver::GetMetadata() {
    const platform::Ref<Engine> engine = Engine::Get();
    if (!engine) return {};
    const auto channel = ChannelDAO::getChannel();
    if (!channel) return {};
    return SaveMetadata{engine->vidstar->name(), channel->Name, int(Engine::GetChannelType()),
                        engine->vidstar->GetLevel()};
}

namespace {

using Save = void (SaveGameDataManager::*)(const std::string&, GameSaver::OnGameSaved,
                                           std::optional<SaveMetadata>);

void SaveEngine(Save save, GameSaver::OnGameSaved callback) {
    const platform::Ref<Engine> engine = Engine::Get();
    if (!engine) return;
    engine->save([save, callback = std::move(callback)] {
        if (GameSaver::loadedSaveFilename.empty()) return;  // the game has no slot yet
        LogInfo("Saving ", GameSaver::loadedSaveFilename);
        GameSaver::lastSave = platform::Time::CalendarSeconds();
        (SaveGameDataManager::Instance().*save)(GameSaver::loadedSaveFilename, callback,
                                                GameSaver::GetMetadata());
    });
}

}  // namespace

void GameSaver::SaveGame(OnGameSaved _callback) {
    SaveEngine(&SaveGameDataManager::SaveSlot, std::move(_callback));
}
void GameSaver::SaveGameAuto(OnGameSaved _callback) {
    SaveEngine(&SaveGameDataManager::AutoSaveSlot, std::move(_callback));
}

void GameSaver::LoadGame(int) {
    constexpr std::int64_t onlyGame = 1;  // every save holds one game, under this id
    Engine::SetSavegame(onlyGame);
    const auto engine = std::make_shared<Engine>();
    Game::instance->SetEngine(engine);
    engine->load(onlyGame);
}

bool GameSaver::StartGameLoaded(const std::string& filename) {
    return platform::Guarded(
        [&] {
            SetSaveGameName(filename);
            const auto saves = DAOExcel::Savegame->fill();
            const bool hasChannel = bool(DAOExcel::Channel->getById_vidstar(1));
            LogInfo("gameloaded4. Saves: ", saves.size(), " Channels: ", int(hasChannel),
                    " Courses: ", DAOExcel::Course->size());
            if (saves.empty() || !hasChannel || DAOExcel::Course->size() == 0)
                throw std::runtime_error("gameloaded5: Wrong savegame");
            DAO::Savegame& save = *saves.front();
            Game::currentEngine = nullptr;
            Game::slotToSave = Game::slotToLoad = save.Id;
            if (SaveGameDataManager::IsDebtForgiven(filename)) DAO::Forgive(save);
            if (save.Random_hash.empty()) {
                save.Random_hash = Utils::Md5Sum(Join(MathFuncs::RandomRange(1000000, 9999999), save.Name));
                save.Save();
            }
            for (const std::string_view section : pictureSections)
                FileCacheManager::RemoveDrafts(section, save.Random_hash);
            Loader::LoadScene(Join("habitacio_tavo_house", save.House));
        },
        [&] { return Join("Can't play the save ", filename); });
}

void GameSaver::DeleteSlot(std::string_view hash) {
    for (const std::string_view section : pictureSections)
        FileCacheManager::ClearSavegameDirectory(section, hash);
}

// Deletes old rows, but keeps unopened parcels, events that were attended, and the player's own posts.
void GameSaver::ClearOldSavegameData(float currentdate) {
    constexpr std::int64_t unpacked = 1;
    const std::int64_t own = Engine::GetSavegame();
    DAOExcel::Agenda->DeleteData(
        [=](const DAO::Agenda& row) { return row.Id_savegame == own && row.Day < currentdate - 30; });
    DAOExcel::Delivery_data->DeleteData([=](const DAO::Delivery_data& row) {
        return row.Id_savegame == own && row.Delivered == unpacked && row.Delivery_day < currentdate - 30;
    });
    DAOExcel::Event->DeleteData([=](const DAO::Event& row) {
        return row.Id_savegame == own && row.Day < currentdate - 65 && row.Assisted != 1;
    });
    DAOExcel::Social_network->DeleteData([=](const DAO::Social_network& row) {
        return row.Id_savegame == own && row.Date < currentdate - 30 &&
               row.Type != int(Socialmedia_Type::own);
    });
}
