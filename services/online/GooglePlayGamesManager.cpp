#include "services/online/GooglePlayGamesManager.h"

#include "platform/core/Unbuilt.h"

GooglePlayGamesManager& GooglePlayGamesManager::Instance() {
    UNBUILT;
    static GooglePlayGamesManager none;
    return none;
}
bool GooglePlayGamesManager::Authenticated() const {
    return UNBUILT;
}
void GooglePlayGamesManager::Authenticate(std::function<void()> callbackInitSaves) {
    UNBUILT;
}
bool GooglePlayGamesManager::UnlockAchievement(std::string_view achId) {
    return UNBUILT;
}
void GooglePlayGamesManager::IncrementAchievement(std::string_view achId, int steps) {
    UNBUILT;
}
void GooglePlayGamesManager::SignOut() {
    UNBUILT;
}
void GooglePlayGamesManager::ShowAchievementsUI() {
    UNBUILT;
}
