// What is known of the slot that was read last.
#pragma once
#include <string>

struct SaveGameDataManagerHelper {
    static bool lastSlotWasSQLite;  // it held a save of the oldest kind
    static bool isFromNewerGame;    // it can't be played before an update, but nothing is wrong with it
    static std::string currentSaveGamePath;
    static std::string problem;  // why the last game couldn't be loaded, with file, table and line; or empty
};
