// Where one widget lies as seen from another.
#pragma once

#include "platform/core/Math.h"

namespace platform {
class SceneObject;
class Widget;
}  // namespace platform

struct RectHelper {
    static platform::mat4 TransformTo(const platform::SceneObject& from, const platform::SceneObject& to);
    static platform::Rect RectRelativeTo(const platform::Widget& widget, const platform::Widget& to);
};
