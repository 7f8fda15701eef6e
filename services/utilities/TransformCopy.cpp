#include "services/utilities/TransformCopy.h"

#include "platform/scene/SceneObject.h"

TransformCopy::TransformCopy(const platform::SceneObject& source)
    : pos(source.GetLocalPosition()), size(source.GetLocalScale()), rot(source.GetLocalTurn()) {}

void TransformCopy::Assign(platform::SceneObject& to) const {
    to.SetLocalPosition(pos);
    to.SetLocalTurn(rot);
    to.SetLocalScale(size);
}
void TransformCopy::GoToZero(platform::SceneObject& object) {
    object.SetLocalPosition(platform::vec3(0));
    object.SetLocalTurn({1, 0, 0, 0});
}
