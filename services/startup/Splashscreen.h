// The splash: prepares saves, settings and input, then waits for a key, a click or a button.
#pragma once
#include <memory>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Sound;
}
class UISplashScreen;

class Splashscreen : public platform::Component {
public:
    platform::Ref<UISplashScreen> uiSplash;
    static bool bAutoAuthenticate;  // the sign-in is still to come in this run

    void CanJumpNow();
    void OnSkipSplashScreen();
    void JumpToSaveInfo();
    void JumpToMain();
    void GamepadDisconnected();

    void Awake() override;
    void Start() override;

private:
    void OfferToGoOn();
    std::shared_ptr<platform::Sound> menuMusic_;  // read while one looks at the splash
    bool has_jumped = false, hasJumped = false;
};
