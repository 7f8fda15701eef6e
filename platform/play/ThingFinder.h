// Finds what a script names: a widget or a thing of the scene, by its name, its path or the text it shows.
#pragma once
#include <optional>
#include <string>
#include <string_view>

#include "platform/core/Math.h"

namespace platform {

class SceneObject;
class Widget;

namespace ThingFinder {

// What can be seen now; none if there is none.
SceneObject* Find(std::string_view name);
// How many buttons of that name, or with that text, a press could reach.
int CountButtons(std::string_view name);
// Everything that is written on it.
std::string TextOn(const SceneObject& thing);
// `pattern` may hold * for anything.
bool Matches(std::string_view text, std::string_view pattern);

// A point of the window where a press would reach it; without one, `problem` says why.
std::optional<vec2> FindSpot(std::string_view name, std::string& problem);
std::optional<vec2> FindSpot(const SceneObject& thing, std::string& problem);

Rect ShownPart(const Widget& widget);  // pixels of the window, without what a list cuts off

}  // namespace ThingFinder
}  // namespace platform
