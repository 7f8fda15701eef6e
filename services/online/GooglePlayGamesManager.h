// The platform's game service: sign-in and achievements. Here it is a local stand-in that keeps them on disk.
#pragma once
#include <functional>
#include <map>
#include <set>
#include <string>
#include <string_view>

class GooglePlayGamesManager {
public:
    static GooglePlayGamesManager& Instance();
    bool Authenticated() const;
    bool Authenticating() const { return mAuthenticating; }
    void Authenticate(std::function<void()> callbackInitSaves = {});
    bool UnlockAchievement(std::string_view achId);
    void IncrementAchievement(std::string_view achId, int steps);
    void SignOut();
    void ShowAchievementsUI();

private:
    bool mAuthenticating = false;
    std::set<std::string, std::less<>> mUnlockedAchievements;
    std::map<std::string, int, std::less<>> mPendingIncrements;
};
