// Somebody or something that a camera leaves out. They are seen as before when this object is gone.
#pragma once
#include <memory>

#include "platform/core/Ref.h"

namespace platform {
class SceneObject;
struct Veil;
}  // namespace platform

class LeftOut {
public:
    explicit LeftOut(const platform::SceneObject& whole);
    void Fade(float wantedShare, float perSecond);  // one frame's step
    void Show(float newShare);

    platform::Ref<const platform::SceneObject> whole;  // none once they are gone
    float share = 1;                                   // of what is seen otherwise

private:
    std::shared_ptr<platform::Veil> veil_;
};
