// Things on display: only to be looked at, and as large as their stand allows.
#pragma once
#include <string_view>

#include "platform/core/Math.h"

namespace platform {
class SceneObject;
}

namespace Showpiece {

// Only what one sees of a thing: its other components need a house.
void CopyModels(const platform::SceneObject& from, platform::SceneObject& parent);
platform::Box BoundsOf(const platform::SceneObject& thing);

// It stands on the stand's origin, and its longest side is a metre at the stand's scale.
void Exhibit(platform::SceneObject& thing, platform::SceneObject& stand, platform::vec3 degrees = {});
void Exhibit(std::string_view templatePath, platform::SceneObject& stand, platform::vec3 degrees = {});

}  // namespace Showpiece
