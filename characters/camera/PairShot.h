// How the camera shows two people who do something together: near, and from the side, so that both faces are
// seen. Afterwards it goes back, unless the player has moved the view meanwhile.
#pragma once
#include <optional>

#include "characters/camera/CameraView.h"

namespace platform {
class SceneObject;
}
class CameraMove;

class PairShot {
public:
    explicit PairShot(CameraMove& camera) : camera_(camera) {}
    void Begin(const platform::SceneObject& one, const platform::SceneObject& other);
    void End();
    bool IsOnShow() const;

private:
    void GoBack();
    bool IsUntouched() const;
    CameraMove& camera_;
    std::optional<CameraView> before_;  // none while it shows no pair
    CameraView shown_{};
};
