/*
 * Projects the target's position plus an offset onto the screen each frame and centres the widget
 * there, in LateUpdate. Without a target, camera or canvas the widget stays as it was.
 */
#include "ui/widgets/UIFollowWorld.h"

#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Canvas.h"

using namespace platform;

COMPONENT(UIFollowWorld, target, offset)

void UIFollowWorld::LateUpdate() {
    const Camera* const camera = Camera::Main();
    Widget& widget = GetObject().NeedComponent<Widget>();
    const Canvas* const canvas = widget.GetCanvas();
    if (!target || !camera || !canvas) return;
    const vec3 seen = camera->WorldToScreen(target->GetPosition() + offset);
    widget.alpha = seen.z < 0 ? 0 : 1;  // behind the camera
    widget.anchor = Anchor::TopLeft;
    // Pixels are divided by the canvas scale: x 600 at scale 2 is 300, and a widget 100 wide then
    // starts at 250.
    widget.offset = vec2(seen) / canvas->GetScale() - widget.GetSize() / 2.f;
}
