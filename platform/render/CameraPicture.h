// Shows what a camera sees on the sprite of its object: a monitor, a mirror, a webcam's view.
//     <SpriteRenderer size="0.6 0.4"/>  <CameraPicture camera="Webcam" size="256 170"/>
#pragma once
#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/render/Camera.h"

namespace platform {

class CameraPicture : public Component {
public:
    Ref<Camera> camera;
    vec2 size{256, 144};  // pixels

    void Start() override;
};

}  // namespace platform
