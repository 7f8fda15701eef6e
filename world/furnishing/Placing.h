// Putting things where they belong.
#pragma once
#include <string_view>

#include "world/SceneRefs.h"

namespace Placing {

// A copy of a template, without a parent in the scene; none, and no message, if there is no such template.
Node Create(std::string_view path);

void PutAt(platform::SceneObject& thing, platform::SceneObject& anchor);     // exactly there
void PutUnder(platform::SceneObject& thing, platform::SceneObject& anchor);  // as its template has it

}  // namespace Placing
