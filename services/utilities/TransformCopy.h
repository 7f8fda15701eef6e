// Remembers where a thing was in its parent.
#pragma once
#include "platform/core/Math.h"

namespace platform {
class SceneObject;
}  // namespace platform

class TransformCopy {
public:
    TransformCopy() = default;
    explicit TransformCopy(const platform::SceneObject& source);
    void Assign(platform::SceneObject& to) const;
    static void GoToZero(platform::SceneObject& object);  // its size stays

    platform::vec3 pos{0}, size{1};
    platform::quat rot{1, 0, 0, 0};
};
