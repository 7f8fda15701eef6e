// Putting things where they belong.
#pragma once
#include <functional>
#include <memory>
#include <string_view>

#include "world/SceneRefs.h"

namespace platform {
class Picture;
class Renderer;
}  // namespace platform

namespace Placing {

// A copy of a template, without a parent in the scene; none, and no message, if there is no such template.
Node Create(std::string_view path);

void PutAt(platform::SceneObject& thing, platform::SceneObject& anchor);        // exactly there
void PutUnder(platform::SceneObject& thing, platform::SceneObject& anchor);     // as its template has it
void PutByOffset(platform::SceneObject& thing, platform::SceneObject& anchor);  // as its first child says

// On the surface of its model that is called "picture".
void PutPicture(platform::Renderer& renderer, const platform::Picture& picture);
// Puts a cover on a box as soon as it is drawn:  covers.GetCaratulaForGame(*game, Placing::CoverFor(box));
std::function<void(std::shared_ptr<platform::Picture>)> CoverFor(Node box);

}  // namespace Placing
