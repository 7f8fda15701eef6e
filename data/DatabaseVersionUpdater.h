// Brings the rows of older saves up to date.
#pragma once
#include <cstdint>

namespace DAO {

struct Savegame;

struct DatabaseVersionUpdater {
    static const std::int64_t currentVersion;  // follows from the list of steps

    static void ChechdatabaseVersion(Savegame& save);  // the save's header row
    static void ProcessDatabaseUpdate(const Savegame& save);
};

}  // namespace DAO
