#include "services/online/Logros.h"

#include <set>

#include "platform/core/Log.h"
#include "services/online/AnalyticsTracker.h"
#include "services/online/GooglePlayGamesManager.h"

namespace {
std::optional<std::set<LogroID>> thisExecutionAchievements;  // none before the first game
}

void Logros::Init() {
    thisExecutionAchievements.emplace();
}

// The service knows those that this platform offers, by their names in small letters: "video", "house2".
const std::map<LogroID, std::string>& Logros::LogrosKeys() {
    static const std::map<LogroID, std::string> keys = [] {
        std::map<LogroID, std::string> all;
        for (const platform::EnumMember& member : platform::AllOf<LogroID>())
            if ((member.value >= 1 && member.value <= 35) || (member.value >= 50 && member.value <= 52))
                all.emplace(LogroID(member.value), platform::Lower(member.name.substr(4)));
        return all;
    }();
    return keys;
}

void Logros::Unlock(LogroID lID) {
    if (thisExecutionAchievements && !thisExecutionAchievements->insert(lID).second) return;
    const auto key = LogrosKeys().find(lID);
    if (key == LogrosKeys().end())
        platform::LogInfo("The game service has no achievement ", platform::NameOf(lID));
    else if (GooglePlayGamesManager::Instance().UnlockAchievement(key->second))
        AnalyticsTracker::TrackEvent("Game", "Achievement", key->second, 1);
}
