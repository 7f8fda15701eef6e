// Brings the rows of older saves up to date.
#pragma once
#include <cstdint>

namespace DAO {

struct Savegame;

struct DatabaseVersionUpdater {
    static constexpr std::int64_t currentVersion = 10002;

    static void ChechdatabaseVersion(Savegame& save);  // the save's header row
    static void ProcessDatabaseUpdate(const Savegame& save);
};

}  // namespace DAO
