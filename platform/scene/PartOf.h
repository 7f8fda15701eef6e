// Whether something is the other thing, or stands somewhere below it.
#pragma once
#include "platform/scene/SceneObject.h"

namespace platform {

inline bool IsPartOf(const SceneObject& part, const SceneObject& whole) {
    for (const SceneObject* at = &part; at; at = at->GetParent())
        if (at == &whole) return true;
    return false;
}

}  // namespace platform
