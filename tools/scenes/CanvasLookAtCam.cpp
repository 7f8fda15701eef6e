#include "tools/scenes/CanvasLookAtCam.h"

#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Widget.h"

using namespace platform;

COMPONENT(CanvasLookAtCam, follow)

void CanvasLookAtCam::Start() {
    if (!follow) Hide();
}

// Moves the widget to where `pos` is seen. Its offset is counted from the middle of the canvas.
void CanvasLookAtCam::setPosition(vec3 pos) {
    GetObject().SetActive(true);
    Widget& mark = GetObject().NeedComponent<Widget>();
    const Camera& eye = *Camera::Main();
    const vec2 part = vec2(eye.WorldToScreen(pos)) / vec2(eye.GetPictureSize());
    mark.offset = (part - .5f) * GetObject().FindComponentAbove<Canvas>()->GetSize();
}
void CanvasLookAtCam::Hide() {
    GetObject().SetActive(false);
}
void CanvasLookAtCam::Update() {
    if (follow) setPosition(follow->GetPosition() + vec3(0, 1, 0));
}
