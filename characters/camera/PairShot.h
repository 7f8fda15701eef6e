// How the camera shows two people who do something together: near, and from the side, so that both faces are
// seen; two who talk a little from behind the star, or long hair hides who speaks; or one who speaks, from
// the front. Afterwards it goes back, but for what the player has dragged, turned or zoomed meanwhile.
#pragma once
#include <array>
#include <optional>
#include <span>

#include "characters/camera/CameraView.h"
#include "characters/camera/ClearSight.h"
#include "platform/core/Ref.h"

namespace platform {
class SceneObject;
}
class CameraMove;

class PairShot {
public:
    static constexpr float speed = 1;  // flights there and back take 1 second

    explicit PairShot(CameraMove& camera) : camera_(camera) {}
    void Begin(const platform::SceneObject& one, const platform::SceneObject& other);
    void BeginTalk(const platform::SceneObject& star, const platform::SceneObject& speaker);
    // Unless a pair with them is on show; the star is shown with whoever speaks to them from near.
    void BeginWords(const platform::SceneObject& speaker, const platform::SceneObject* star);
    void End();
    void EndOfWords();  // two who talk are shown until they have done with it
    bool IsOnShow() const;
    bool IsNear();                                                 // also on the way there and back
    platform::vec3 KeepInMiddle(const CameraView& turned);         // the point to look at, then
    CameraView ViewAfterwards() const;                             // as now while no pair is shown
    void ClearTheWay();                                            // in each frame
    void LeaveToOtherCamera();                                     // which shows everybody
    float ShareSeenOf(const platform::SceneObject& person) const;  // 0: they were in the way

private:
    void Show(const platform::SceneObject& one, const platform::SceneObject& other,
              std::span<const float> sides,        // headings to look along
              float legs = 1,                      // how much it matters that hips and feet are seen
              std::span<const float> spare = {});  // more headings, if it is dark behind them
    void Linger();
    void GoBack();
    bool IsMoved() const;
    CameraMove& camera_;
    std::optional<CameraView> before_;  // none while it shows no pair
    CameraView shown_{};
    platform::vec3 middle_{0};                                          // between them
    std::array<platform::Ref<const platform::SceneObject>, 2> people_;  // whom it shows
    ClearSight clearSight_;
    bool endsWithWords_ = false, isNear_ = false;
    int looksLeft_ = 0;  // whether more is said at once
};
