// The platform's game service: sign-in and achievements. Here a stand-in on this machine: the player is
// always known, and achievements are kept with the settings.
#pragma once
#include <functional>
#include <string>
#include <string_view>
#include <vector>

class GooglePlayGamesManager {
public:
    static GooglePlayGamesManager& Instance();
    bool Authenticated() const { return isSignedIn_; }
    bool Authenticating() const { return mAuthenticating; }
    // Signs in, gets the save slots ready, then calls. A repeated call does nothing.
    void Authenticate(std::function<void()> callbackInitSaves = {});
    void UnlockAchievement(std::string_view achId);
    void ShowAchievementsUI();
    std::vector<std::string> GetUnlocked() const;

private:
    bool mAuthenticating = false, isSignedIn_ = false;
};
