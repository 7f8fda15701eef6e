// How the camera shows two people who do something together: near, and from the side, so that both faces are
// seen; two who talk a little from behind the star, or long hair hides who speaks; or one who speaks, from
// the front. Afterwards it goes back, unless the player has moved the view meanwhile.
#pragma once
#include <array>
#include <optional>
#include <span>

#include "characters/camera/CameraView.h"
#include "platform/core/Ref.h"

namespace platform {
class SceneObject;
}
class CameraMove;

class PairShot {
public:
    explicit PairShot(CameraMove& camera) : camera_(camera) {}
    void Begin(const platform::SceneObject& one, const platform::SceneObject& other);
    void BeginTalk(const platform::SceneObject& star, const platform::SceneObject& speaker);
    void Begin(const platform::SceneObject& speaker);  // unless a pair with them is on show
    void End();
    void EndOfWords();  // two who talk are shown until they have done with it
    bool IsOnShow() const;

private:
    void Show(const platform::SceneObject& one, const platform::SceneObject& other,
              std::span<const float> sides);  // headings to look along
    void GoBack();
    bool IsUntouched() const;
    CameraMove& camera_;
    std::optional<CameraView> before_;  // none while it shows no pair
    CameraView shown_{};
    std::array<platform::Ref<const platform::SceneObject>, 2> people_;  // whom it shows
};
