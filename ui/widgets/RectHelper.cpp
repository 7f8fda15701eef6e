/*
 * Expresses the transform or the box of one object in the space of another, and keeps no state.
 */
#include "ui/widgets/RectHelper.h"

#include "platform/scene/SceneObject.h"
#include "platform/ui/Widget.h"

using namespace platform;

// The right-hand matrix acts first: out of `from`, then into `to`, whose matrix must be
// invertible.
mat4 RectHelper::TransformTo(const SceneObject& from, const SceneObject& to) {
    return glm::inverse(to.GetMatrix()) * from.GetMatrix();
}

Rect RectHelper::RectRelativeTo(const Widget& widget, const Widget& to) {
    const Rect box = widget.GetRect(), origin = to.GetRect();
    return {box.x - origin.x, box.y - origin.y, box.width, box.height};
}
