// Visits every screen as a player with a gamepad: each opens in a game that has come far, the focus walks to
// all its controls, and B leads back into the house. New kinds of screens are included automatically.
#pragma once
#include <string>
#include <vector>

#include "platform/core/Files.h"
#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/play/AutomaticPlayer.h"
#include "tests/ui/EveryScreen.h"

namespace platform {
class SceneObject;
class ScrollView;
}  // namespace platform

class ScreenTour : public platform::AutomaticPlayer {
public:
    ScreenTour(std::vector<ScreenExample> screens, platform::Path shots);  // no pictures if `shots` is empty

    void Update() override { routines_.Update(); }
    void GameEnds() override {}
    bool IsDone() const override { return !routines_.IsRunning(visiting_); }
    bool HasFailed() const override { return hasFailed_; }
    bool WantsPicture() const override { return wantsPicture_; }

private:
    platform::Routine Visit();
    platform::Routine Open(ScreenExample screen);
    platform::Routine Turn(std::string page, platform::Ref<platform::SceneObject> button);
    platform::Routine LookAround(std::string page);
    platform::Routine Shoot(std::string name);
    platform::Routine Walk();
    platform::Routine GoToBeginning(platform::Ref<platform::ScrollView> list);
    platform::Routine GoThrough(platform::Ref<platform::ScrollView> list);
    platform::Routine Leave(ScreenExample screen);
    void Fault(std::string what);

    std::vector<ScreenExample> screens_;
    platform::Path shots_;
    platform::Routines routines_;
    platform::Routines::Id visiting_ = 0;
    std::string_view screen_;  // the name of the open one
    bool wantsPicture_ = false, hasFailed_ = false;
};
