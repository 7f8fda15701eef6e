#include "platform/play/ThingFinder.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/World.h"

namespace platform::ThingFinder {

SceneObject* Find(std::string_view name) { return World::Get().Find(name); }
std::string TextOn(const SceneObject&) { return UNBUILT; }
bool Matches(std::string_view, std::string_view) { return UNBUILT; }
std::optional<vec2> FindSpot(std::string_view, std::string& problem) {
    problem = "finding things on the screen isn't built yet";
    return {};
}

}  // namespace platform::ThingFinder
