// Somebody or something that a camera leaves out: they fade, and later they are seen as before.
#pragma once
#include <vector>

#include "platform/core/Ref.h"

namespace platform {
class Renderer;
class SceneObject;
}  // namespace platform

class LeftOut {
public:
    explicit LeftOut(const platform::SceneObject& whole);
    void Fade(float wantedShare, float perSecond);  // one frame's step
    void Show(float newShare);

    platform::Ref<const platform::SceneObject> whole;  // none once they are gone
    float share = 1;                                   // of what is seen otherwise

private:
    struct Part {
        platform::Ref<platform::Renderer> renderer;
        float alpha;  // both as they were
        bool castsShadow;
    };
    void Collect();

    std::vector<Part> parts_;
};
