// A box in the scene that things bump into.
#pragma once
#include <string>

#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/space/Collider.h"

// Adds a named child to the scene with a collider of the given size and returns that collider.
// Changed() comes last, once position, layer and size are all set.
inline platform::Collider& AddBox(std::string name, platform::vec3 middle, platform::vec3 size,
                                  int layer = 0) {
    platform::SceneObject& object = platform::World::Get().GetScene().AddChild(std::move(name));
    object.SetLocalPosition(middle);
    object.layer = layer;
    platform::Collider& box = object.AddComponent<platform::Collider>();
    box.size = size;
    box.Changed();
    return box;
}
