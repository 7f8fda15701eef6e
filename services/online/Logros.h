// Achievements. Each is reported once for each game that is begun or loaded.
//     Logros::Unlock(LogroID::ACH_VIDEO);
#pragma once
#include <map>
#include <string>

#include "services/online/LogroID.h"

struct Logros {
    using LogroID = ::LogroID;
    static void Init();
    static void Unlock(LogroID lID);
    static const std::map<LogroID, std::string>& LogrosKeys();  // how the game service knows them
};
