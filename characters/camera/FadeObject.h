// A wall or a shelf that becomes see-through while it stands between the camera and somebody.
//     <Object name="Wall"> ... <FadeObject forward="Outside"/><Object name="Outside"/></Object>
// Tall furniture sinks to a low block instead, like the wall behind it, and only what stands on it fades.
//     <FadeObject sinksTo="0.2" forward="Behind"/>
#pragma once
#include <memory>
#include <optional>
#include <vector>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Camera;
class Collider;
class SceneObject;
struct Veil;
}  // namespace platform

class FadeObject : public platform::Component {
public:
    float fadeAlfa = .2f;  // what is left of it; with 0 it has no shadow then, and clicks go through it
    float sinksTo = 0;     // so much of its height is left; 0: it fades
    // A webcam may stand outside: it looks past the end of a wall, which goes on there for it alone.
    bool onlyForWebcam = false;
    // Looks away from its back: it fades whenever it is seen from there.
    platform::Ref<platform::SceneObject> forward;

    bool IsGoneFrom(platform::vec3 place, platform::vec3 towards) const;  // for a camera there
    // How far somebody within sees that way; nothing if the wall isn't there.
    std::optional<float> MetresFrom(platform::vec3 place, platform::vec3 towards) const;
    // Says if this stands between somebody within and the spot, whether or not it has faded.
    bool StandsBetween(platform::vec3 place, platform::vec3 spot) const;
    void Hide();                              // for this frame
    void Collect();                           // again, when something was hung on it
    void MakeRoom(bool forBackdrop);          // which hangs before a webcam, and which it would cut in two
    void CutTo(const platform::Camera& eye);  // which begins to film

    bool isOverlapingPlayer = false;
    void Start() override;
    void Update() override;
    void LateUpdate() override;

private:
    void FadeBefore(const platform::Camera& eye);
    bool IsGoneBeforeMonitor(const platform::Camera& eye) const;
    bool IsPassedAt(platform::vec3 place) const;  // that is outside of it

    float Least() const { return sinksTo > 0 ? sinksTo : fadeAlfa; }
    void Show(float share);
    void ShowAtOnce();

    void LetClicksThrough(bool through);
    void Sink(float height);
    void MeetPointer();

    std::shared_ptr<platform::Veil> veil_;  // over all that fades with this
    std::vector<platform::Ref<platform::Collider>> toClick_;
    platform::Ref<platform::SceneObject> sinking_;  // the model without what belongs to its place
    bool isInView_ = false;                         // of the house's own camera
    bool isBeforeBackdrop_ = false;
    float alpha_ = 1;           // or height
    int framesOverlapping = 0;  // since it was last asked to fade
};
