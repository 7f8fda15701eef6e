// A wall or a shelf that becomes see-through while it stands between the camera and somebody.
//     <Object name="Wall"> ... <FadeObject forward="Outside"/><Object name="Outside"/></Object>
#pragma once
#include <vector>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Collider;
class Renderer;
class SceneObject;
}  // namespace platform

class FadeObject : public platform::Component {
public:
    float fadeAlfa = .2f;  // what is left of it; with 0 it has no shadow then, and clicks go through it
    // Looks away from its back: it fades whenever it is seen from there.
    platform::Ref<platform::SceneObject> forward;

    bool IsGoneFrom(platform::vec3 place, platform::vec3 towards) const;  // for a camera there
    void Hide();                                                          // for this frame
    void Collect();  // again, when something was hung on it

    bool isOverlapingPlayer = false;
    void Start() override;
    void Update() override;
    void LateUpdate() override;

private:
    void Show(float alpha);

    void SetGone(bool gone);

    std::vector<platform::Ref<platform::Renderer>> renderers, withShadow_;
    std::vector<platform::Ref<platform::Collider>> toClick_;
    float alpha_ = 1;
    int framesOverlapping = 0;  // since it was last asked to fade
};
