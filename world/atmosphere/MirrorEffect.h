// A mirror: the glass of a wardrobe's door. It is sharp, and moves, while somebody uses it.
//     <Object name="Mirror" position="0.3 1 0.32"><MirrorEffect width="0.4" height="1.5"/></Object>
#pragma once
#include <memory>

#include "platform/scene/Component.h"

namespace platform {
class Camera;
class SpriteRenderer;
}  // namespace platform

class MirrorEffect : public platform::Component {
public:
    float width = .4f, height = 1.5f;  // of the glass, which looks along the object's forward axis

    void Prepare();
    void Release();
    void Start() override;

private:
    void SetTextureSize(int pixels);

    platform::Ref<platform::Camera> mirrorReflection;
    platform::Ref<platform::SpriteRenderer> glass_;
};
