#include "data/DAOExcel.h"

#include "data/CDAOList.h"
#include "data/DB2JSONConverter.h"
#include "data/DatabaseVersionUpdater.h"
#include "data/DesignTexts.h"
#include "data/OfThisGame.h"
#include "data/OldSaveRepair.h"
#include "data/SaveGameDataManagerHelper.h"
#include "data/TableStore.h"
#include "data/WhenAnotherGameBegins.h"
#include "data/tables/Savegame.h"
#include "platform/core/Files.h"
#include "platform/core/Log.h"

bool SaveGameDataManagerHelper::lastSlotWasSQLite = false, SaveGameDataManagerHelper::isFromNewerGame = false;
std::string SaveGameDataManagerHelper::currentSaveGamePath;
std::string SaveGameDataManagerHelper::problem;

namespace DAO {
namespace {

std::vector<std::unique_ptr<TableStore>> stores;      // of the game that is loaded
std::vector<std::unique_ptr<TableStore>> leftStores;  // of the game before that one

void loadDefaultEst() {
    CDAOList list;
    list.parse(DesignText("datos_est"), "assets/" + std::string(DesignFolder("datos_est")));
    for (const TextFlaw& flaw : list.flaws()) platform::LogError(flaw.text);
    DAOExcel::load(list);
}

// Refuses a save that ends within a table, has a table without ids, or has text in place of a number, because
// playing on would spoil the rest. Other flaws are only warnings, because old saves have them.
void Refuse(std::string_view text, const CDAOList& list, std::string_view source) {
    for (const TextFlaw& flaw : list.flaws()) {
        if (flaw.kind == TextFlaw::NotANumber || flaw.kind == TextFlaw::NoId)
            throw std::runtime_error(flaw.text);
        platform::LogWarning(flaw.text);
    }
    const std::size_t lines = std::count(text.begin(), text.end(), '\n') + 1;
    if (!text.ends_with("\n\n") && !text.ends_with("\n\r\n"))
        throw std::runtime_error(
            platform::Join(source, ":", lines, ": the text ends in the middle of a table"));
}

void loadDinData(std::string_view text) {
    if (text.empty()) return;
    const bool isNewGame = text == DAOExcel::getDefaultDinData();
    std::string source = SaveGameDataManagerHelper::currentSaveGamePath;
    if (source.empty() || isNewGame) source = "assets/" + std::string(DesignFolder("datos_din"));
    CDAOList list;
    list.parse(text, source);
    Refuse(text, list, source);
    try {
        DAOExcel::load(list);
    } catch (const std::length_error& error) {
        throw std::runtime_error(source + ": " + error.what());
    }

    const Link<Savegame> save = DAOExcel::Savegame->fill().front();
    if (!save) throw std::runtime_error(source + ": table Savegame: no row, so this is no save of this game");
    if (isNewGame) save->Db_version = DatabaseVersionUpdater::currentVersion;
    SaveGameDataManagerHelper::isFromNewerGame = save->Db_version > DatabaseVersionUpdater::currentVersion;
    if (SaveGameDataManagerHelper::isFromNewerGame)
        throw std::runtime_error(platform::Join(
            source, ": table Savegame: this save comes from a newer version of the game (", save->Db_version,
            "; this one reads up to ", DatabaseVersionUpdater::currentVersion, ")"));
    DatabaseVersionUpdater::ChechdatabaseVersion(*save);
}

void LogSaves() {
    platform::LogInfo("saves ", DAOExcel::Savegame->size());
}

void RepairOldDB() {
    platform::LogInfo("<color=green>------------------- Converting oldDB --------------------</color>");
    DB2JSONConverter::ConvertDB(SaveGameDataManagerHelper::currentSaveGamePath);
    loadDefaultEst();
    LogSaves();
    if (const Link<Savegame> save = DAOExcel::Savegame->fill().front()) {
        RepairOwnedCardsOnDBChange(*save);
        RepairNarrativaState(*save);
        DatabaseVersionUpdater::ChechdatabaseVersion(*save);
    }
}

template <class Wanted>
CDAOList ListTables(const Wanted& wanted) {
    CDAOList list;
    for (int i = 0; i < tableCount; ++i)
        if (wanted(*DAOExcel::layouts[i]))
            list.lists[i].emplace(ReadRows{DAOExcel::layouts[i]->store()->rows(), {}});
    return list;
}

}  // namespace

void DAOExcel::loadGame(std::optional<std::string_view> dinamic_data, const onLoadDelegate& onLoadGame,
                        bool convert_old_bd) {
    leftStores.clear();
    SaveGameDataManagerHelper::lastSlotWasSQLite = SaveGameDataManagerHelper::isFromNewerGame = false;
    SaveGameDataManagerHelper::problem.clear();
    try {
        createEmpty();
        if (convert_old_bd) {
            SaveGameDataManagerHelper::lastSlotWasSQLite = true;
            RepairOldDB();
        } else {
            loadDefaultEst();
            if (dinamic_data) {
                platform::LogInfo("Loading DinData");
                loadDinData(*dinamic_data);
            }
        }
    } catch (const std::exception& error) {
        SaveGameDataManagerHelper::lastSlotWasSQLite = true;
        SaveGameDataManagerHelper::problem = error.what();
        platform::LogWarning("<color=red>", error.what(), "</color>");
        DB2JSONConverter::ConvertDB(SaveGameDataManagerHelper::currentSaveGamePath);
        LogSaves();
    }
    if (onLoadGame) onLoadGame();
}

std::string DAOExcel::getSaveGameData() {
    return getDAOListByReadOnly(false).formatData();
}
std::string DAOExcel::getDefaultDinData() {
    return DesignText("datos_din");
}

static int gameNumber = 0;
int GameNumber() {
    return gameNumber;
}

void DAOExcel::createEmpty() {
    ++gameNumber;
    WhenAnotherGameBegins::Now();
    std::move(stores.begin(), stores.end(), std::back_inserter(leftStores));
    stores.clear();
    for (const TableLayout* layout : layouts) stores.emplace_back(layout->renew());
}

CDAOList DAOExcel::getDAOList() {
    return ListTables([](const TableLayout&) { return true; });
}

CDAOList DAOExcel::getDAOListByReadOnly(bool ro) {
    return ListTables([ro](const TableLayout& layout) { return layout.isReadOnly == ro; });
}

void DAOExcel::load(CDAOList& tablas) {
    for (int i = 0; i < tableCount; ++i) {
        if (!layouts[i]->store()) stores.emplace_back(layouts[i]->renew());
        if (tablas.lists[i]) layouts[i]->store()->load(std::move(*tablas.lists[i]));
        tablas.lists[i].reset();
    }
}

void DAOExcel::clean() {
    for (const TableLayout* layout : layouts) {
        if (!layout->isReadOnly) continue;
        if (layout->store()) layout->store()->clear();
        layout->drop();
    }
}

bool DAOExcel::valueInList(std::int64_t value, std::string_view list) {
    const std::vector<std::string_view> items = platform::Split(list, ',');
    return std::find(items.begin(), items.end(), std::to_string(value)) != items.end();
}

}  // namespace DAO
