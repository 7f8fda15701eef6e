/*
 * Keeps the unlocked achievements as one setting, names parted by commas, and lets nothing be
 * unlocked or shown before Authenticate was called. GetUnlocked splits that setting afresh on each
 * call, so UnlockAchievement and the screen work from the same stored list.
 */
#include "services/online/GooglePlayGamesManager.h"

#include "platform/core/Log.h"
#include "platform/scene/World.h"
#include "services/saving/SaveGameDataManager.h"
#include "services/settings/PlayerPrefsCustom.h"

using namespace platform;

namespace {
constexpr const char* unlockedKey = "ACHIEVEMENTS";
}

GooglePlayGamesManager& GooglePlayGamesManager::Instance() {
    static GooglePlayGamesManager manager;
    return manager;
}

void GooglePlayGamesManager::Authenticate(std::function<void()> callbackInitSaves) {
    if (isSignedIn_ || mAuthenticating) {
        LogWarning("Ignoring repeated call to Authenticate().");
        return;
    }
    // Set before Init, so a call that comes back here from the save slots counts as repeated; its
    // callback is dropped, not queued.
    isSignedIn_ = true;
    SaveGameDataManager::Instance().Init(std::move(callbackInitSaves));
}

std::vector<std::string> GooglePlayGamesManager::GetUnlocked() const {
    std::vector<std::string> all;
    const std::string stored = PlayerPrefsCustom::GetString(unlockedKey);
    for (const std::string_view one : Words(stored)) all.emplace_back(one);
    return all;
}

void GooglePlayGamesManager::UnlockAchievement(std::string_view achId) {
    if (!isSignedIn_) return;
    const std::vector<std::string> all = GetUnlocked();
    if (std::find(all.begin(), all.end(), achId) != all.end()) return;
    // The first name stands alone, later ones follow a comma: "video", then "video,house2".
    PlayerPrefsCustom::SetString(
        unlockedKey, Join(PlayerPrefsCustom::GetString(unlockedKey), all.empty() ? "" : ",", achId));
    PlayerPrefsCustom::Save();
}

void GooglePlayGamesManager::ShowAchievementsUI() {
    if (isSignedIn_) World::Get().Instantiate("online/achievements");
}
