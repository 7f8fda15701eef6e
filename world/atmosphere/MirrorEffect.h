// A mirror on the inside of a wardrobe's door. It shows whoever stands before the wardrobe, sharp and moving,
// as long as somebody uses it. Otherwise it keeps a coarse picture, which costs nothing.
//     <Object name="Mirror" position="0.26 0.87 -0.016" degrees="0 180 0">
//       <MirrorEffect door="door_left" shows="MirrorSpot" width="0.38" height="1.5"/>
//     </Object>
#pragma once
#include <memory>
#include <string>

#include "platform/scene/Component.h"

namespace platform {
class Camera;
class SceneObject;
class SpriteRenderer;
}  // namespace platform

class MirrorEffect : public platform::Component {
public:
    std::string door;  // the part of the parent's model that it hangs on: its place is seen from there
    platform::Ref<platform::SceneObject> shows;
    float width = .4f, height = 1.5f;  // of the glass, which looks along the object's forward axis

    void Prepare();
    void Release();
    void Start() override;
    void LateUpdate() override;

private:
    void SetTextureSize(int pixels);

    platform::Ref<platform::Camera> mirrorReflection;
    platform::Ref<platform::SpriteRenderer> glass_;
};
