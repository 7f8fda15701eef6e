#include "services/utilities/TransformCopy.h"

#include "platform/core/Unbuilt.h"

TransformCopy::TransformCopy(const platform::SceneObject& source) {
    UNBUILT;
}
void TransformCopy::Assign(platform::SceneObject& to) const {
    UNBUILT;
}
void TransformCopy::GoToZero(platform::SceneObject& object) {
    UNBUILT;
}
