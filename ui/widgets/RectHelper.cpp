#include "ui/widgets/RectHelper.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Widget.h"

platform::mat4 RectHelper::TransformTo(const platform::SceneObject& from, const platform::SceneObject& to) {
    return UNBUILT;
}
platform::Rect RectHelper::RectRelativeTo(const platform::Widget& widget, const platform::Widget& to) {
    return UNBUILT;
}
