#include "services/online/Logros.h"

#include <set>

#include "platform/core/Log.h"
#include "services/online/GooglePlayGamesManager.h"

namespace {
std::optional<std::set<LogroID>> thisExecutionAchievements;  // none before the first game
}

void Logros::Init() {
    thisExecutionAchievements.emplace();
}

// Gives the name of each achievement in small letters, such as "video" or "house2". The list of unlocked
// achievements in the settings and the keys of the texts use these names.
const std::map<LogroID, std::string>& Logros::LogrosKeys() {
    static const std::map<LogroID, std::string> keys = [] {
        std::map<LogroID, std::string> all;
        for (const platform::EnumMember& member : platform::AllOf<LogroID>())
            if (LogroID(member.value) != LogroID::NONE)
                all.emplace(LogroID(member.value), platform::Lower(member.name.substr(4)));
        return all;
    }();
    return keys;
}

void Logros::Unlock(LogroID lID) {
    const auto key = LogrosKeys().find(lID);
    if (key == LogrosKeys().end())
        return platform::LogError("There is no achievement with the number ", int(lID));
    if (thisExecutionAchievements && !thisExecutionAchievements->insert(lID).second) return;
    GooglePlayGamesManager::Instance().UnlockAchievement(key->second);
}
