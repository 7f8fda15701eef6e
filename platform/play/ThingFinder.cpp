/*
 * Turns a name from a script into an object, and an object into a point where a press reaches it.
 * Find looks among the widgets first and then in the scene; FindSpot takes the object's rectangle
 * in the window from FindArea and asks Pointer at points inside it what a press would hit.
 * CountButtons uses the same test, so it counts just what FindSpot can reach. Nothing is kept
 * between calls, so an answer holds only for the moment of asking.
 */
#include "platform/play/ThingFinder.h"

#include "platform/core/Text.h"
#include "platform/input/Pointer.h"
#include "platform/render/Camera.h"
#include "platform/render/Renderer.h"
#include "platform/render/Screen.h"
#include "platform/scene/PartOf.h"
#include "platform/scene/World.h"
#include "platform/space/Collider.h"
#include "platform/space/NavAgent.h"
#include "platform/ui/Canvas.h"
#include "platform/ui/Control.h"
#include "platform/ui/Interface.h"
#include "platform/ui/Widget.h"
#include "platform/ui/widgets/ScrollView.h"

namespace platform::ThingFinder {

// Gives the part of a widget that the lists and panels around it don't cut off.
Rect ShownPart(const Widget& widget) {
    // Each clipping ancestor can only make the rectangle smaller, so the order of the walk doesn't
    // matter.
    Rect shown = widget.GetScreenRect();
    for (const SceneObject* at = widget.GetObject().GetParent(); at; at = at->GetParent()) {
        const Widget* const around = at->GetComponent<Widget>();
        if (!around || !(around->clip || around->clipRadius > 0 || at->GetComponent<ScrollView>())) continue;
        const Rect edge = around->GetScreenRect();
        const vec2 low(std::max(shown.x, edge.x), std::max(shown.y, edge.y));
        const vec2 high(std::min(shown.Right(), edge.Right()), std::min(shown.Bottom(), edge.Bottom()));
        // If the two don't overlap, the size becomes 0 and not negative: 0 to 100 within 150 to
        // 250 gives x = 150 and width = 0.
        shown = {low.x, low.y, std::max(high.x - low.x, 0.f), std::max(high.y - low.y, 0.f)};
    }
    return shown;
}

namespace {

// Gives the rectangle that a thing takes up in the picture.
std::optional<Rect> FindArea(const SceneObject& thing) {
    // A widget has its place in the window already and needs no camera.
    if (const Widget* widget = thing.GetComponent<Widget>()) return ShownPart(*widget);
    const Camera* camera = Camera::Main();
    if (!camera) return {};
    std::vector<Box> boxes;
    // Colliders come first, then the bounds of renderers. A thing with neither counts as a single
    // point at its position.
    for (const Collider* collider : thing.FindComponents<Collider>(false))
        boxes.push_back(collider->GetBox());
    if (boxes.empty())
        for (const Renderer* renderer : thing.FindComponents<Renderer>(false))
            boxes.push_back(renderer->GetBounds());
    if (boxes.empty()) boxes.push_back({thing.GetPosition(), thing.GetPosition()});
    // Starts inside out, so that the first corner sets both ends.
    vec2 low(1e9f), high(-1e9f);
    for (const Box& box : boxes)
        for (int corner = 0; corner < 8; ++corner) {
            // The three bits of `corner` choose low or high for x, y and z: 5 is 101 in binary, so
            // it takes high x, low y and high z.
            const vec3 point =
                glm::mix(box.low, box.high, vec3(corner & 1, corner >> 1 & 1, corner >> 2 & 1));
            const vec3 seen = camera->WorldToScreen(point);
            // One corner level with the camera or behind it is enough to give up, because its x
            // and y would make the rectangle meaningless.
            if (seen.z <= 0) return {};
            low = glm::min(low, vec2(seen));
            high = glm::max(high, vec2(seen));
        }
    const vec2 size = Screen::Size();
    low = glm::max(low, vec2(0));
    high = glm::min(high, size - 1.f);
    // Only a rectangle wholly outside is turned down. The comparison is strict, so a single point,
    // with width and height 0, still passes.
    if (low.x > high.x || low.y > high.y) return {};
    return Rect{low.x, low.y, high.x - low.x, high.y - low.y};
}

// Gives the active agent nearest to the named place, or null if none is closer than a metre.
SceneObject* WhoStandsAt(std::string_view place) {
    const SceneObject* point = World::Get().Find(place);
    SceneObject* nearest = nullptr;
    float least = 1;  // metres
    for (const NavAgent* agent : World::Get().GetScene().FindComponents<NavAgent>()) {
        SceneObject* one = &agent->GetObject();
        // Without such a place, or for an inactive agent, the distance equals `least`. The strict
        // comparison below then never picks it.
        const float away =
            point && one->IsActive() ? glm::distance(one->GetPosition(), point->GetPosition()) : least;
        if (away < least) least = away, nearest = one;
    }
    return nearest;
}

}  // namespace

SceneObject* Find(std::string_view name) {
    // "@Door" means whoever stands at the thing called "Door", not that thing itself.
    if (name.starts_with('@')) return WhoStandsAt(name.substr(1));
    if (Widget* widget = Interface::Find(name)) return &widget->GetObject();
    SceneObject* thing = World::Get().Find(name);
    // `Interface::Find` has found no visible widget of this name. So if the thing is a widget, it is
    // hidden and doesn't count.
    return thing && !thing->GetComponent<Widget>() ? thing : nullptr;
}

// The first widget found decides how the rest are compared: by object name if that is how it was
// found, or else by the text shown. If that first one is no Control, or there is none, the count
// is 0.
int CountButtons(std::string_view name) {
    const Widget* const first = Interface::Find(name);
    if (!dynamic_cast<const Control*>(first)) return 0;
    const bool isNamed = first->GetObject().name == name;
    int count = 0;
    for (Canvas* const canvas : Interface::Canvases())
        for (const Widget* widget : canvas->GetPainted()) {
            const bool isMeant = isNamed ? widget->GetObject().name == name : widget->ShownText() == name;
            std::string problem;
            // `problem` is thrown away here: only whether there is a spot matters.
            count += isMeant && dynamic_cast<const Control*>(widget) && widget->IsVisible() &&
                     FindSpot(widget->GetObject(), problem);
        }
    return count;
}

// Joins the texts of the visible widgets with single spaces; empty ones leave no double space.
std::string TextOn(const SceneObject& thing) {
    std::string all;
    for (const Widget* widget : thing.FindComponents<Widget>(false)) {
        const std::string text = widget->IsVisible() ? widget->ShownText() : "";
        if (!text.empty()) all += (all.empty() ? "" : " ") + text;
    }
    return all;
}

// Text before the first star must match exactly, and the rest is tried by recursion at each later
// position. "Room 12 open" fits "Room*open": after "Room" is cut off, "open" fits at position 4 of
// " 12 open".
bool Matches(std::string_view text, std::string_view pattern) {
    const std::size_t star = pattern.find('*');
    if (star == pattern.npos) return text == pattern;
    if (!text.starts_with(pattern.substr(0, star))) return false;
    text.remove_prefix(star);
    pattern.remove_prefix(star + 1);
    // Goes up to and including the end, so that a star can also stand for nothing or for the whole
    // rest: "ab" fits "ab*".
    for (std::size_t at = 0; at <= text.size(); ++at)
        if (Matches(text.substr(at), pattern)) return true;
    return false;
}

std::optional<vec2> FindSpot(std::string_view name, std::string& problem) {
    if (const SceneObject* thing = Find(name)) return FindSpot(*thing, problem);
    // The comma sets `problem` first and then returns no point.
    return problem = Join("nothing called \"", name, "\" can be seen"), std::nullopt;
}

// Gives the first point tried that works, and leaves `problem` as it was in that case.
std::optional<vec2> FindSpot(const SceneObject& thing, std::string& problem) {
    const Widget* widget = thing.GetComponent<Widget>();
    if (widget && !widget->IsUsable())
        return problem = Join(thing.Path(), " can't be used now"), std::nullopt;
    const std::optional<Rect> area = FindArea(thing);
    if (!area) return problem = Join(thing.Path(), " is outside the picture"), std::nullopt;

    // Try the middle first, then other points, until a click there would reach the thing.
    const bool isControl = dynamic_cast<const Control*>(widget) != nullptr;
    const SceneObject* cover = nullptr;
    // Used for both axes, which makes up to 81 points, row by row from the middle height. In an
    // area from x = 100 that is 200 wide, the first row tries 200, 160, 240 and so on.
    constexpr float parts[] = {.5f, .3f, .7f, .1f, .9f, .2f, .8f, .4f, .6f};
    for (const float y : parts)
        for (const float x : parts) {
            const vec2 spot = {area->x + area->width * x, area->y + area->height * y};
            const std::vector<Pointer::Hit> hits = Pointer::HitsAt(spot);
            const SceneObject* hit = hits.empty() ? nullptr : hits.front().object.Get();
            if (!hit) continue;
            // A hit on a parent counts only for a widget that is no Control, such as the label of
            // a button. For a Control it would mean that the press goes to something around it.
            if (IsPartOf(*hit, thing) || (widget && !isControl && IsPartOf(thing, *hit)))
                return spot;  // the thing itself, or the button around a text
            // Keeps the first obstacle, which is the one closest to the start of the search in the
            // middle, for the message.
            if (!cover) cover = hit;
        }
    problem = cover ? Join(thing.Path(), " is covered by ", cover->Path())
                    : Join(thing.Path(), " doesn't notice the pointer");
    return {};
}

}  // namespace platform::ThingFinder
