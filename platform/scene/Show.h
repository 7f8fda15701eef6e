// For the parts of a screen or a thing that its template may leave out.
#pragma once
#include <concepts>

#include "platform/scene/SceneObject.h"

namespace platform {

// Makes it active or inactive, if it is there. A component stands for its object.
inline void Show(const Ref<SceneObject>& object, bool shown) {
    if (object) object->SetActive(shown);
}

template <std::derived_from<Component> T>
void Show(const Ref<T>& part, bool shown) {
    if (part) part->GetObject().SetActive(shown);
}

}  // namespace platform
