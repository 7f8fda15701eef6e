/*
 * Passes pointing at a picture on to the thing it belongs to. Enabled components are kept in one
 * list, which a finder given to Pointer searches, putting the thing before the other hits.
 */
#include "ui/hud/people/StandsFor.h"

#include <vector>

#include "platform/input/Pointer.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Widget.h"
#include "world/objects/TActionObject.h"

using namespace platform;

COMPONENT(StandsFor)

static std::vector<StandsFor*> enabledOnes;

// Returns the point under the pointer that is as far away as the thing.
static vec3 PointBeside(const TActionObject& thing, vec2 pointer) {
    const Ray ray = Camera::Main()->ScreenToRay(pointer);
    // The dot product is the thing's depth along the ray, for a direction of length 1. Looking
    // along z from 0, a thing at (3, 0, 10) gives the point 10 along the ray.
    return ray.from + ray.direction * glm::dot(thing.GetObject().GetPosition() - ray.from, ray.direction);
}

static void FindUnderPointer(vec2 at, std::vector<Pointer::Hit>& hits) {
    if (!Camera::Main() || (!hits.empty() && hits.front().isInterface)) return;
    for (const StandsFor* const one : enabledOnes) {
        const Widget& picture = one->GetObject().NeedComponent<Widget>();
        if (!picture.IsVisible() || !picture.GetScreenRect().Contains(at)) continue;
        TActionObject* const thing = one->thing ? one->thing() : nullptr;
        if (!thing || thing->OptionsNow().empty()) continue;
        hits.insert(hits.begin(), {thing->GetObject(), PointBeside(*thing, at), false});
        return;
    }
}

void StandsFor::OnEnable() {
    constexpr int withThings = 10;
    // A static local is set once, so the finder is added at the first enabling and not again for
    // each picture.
    static const bool isKnown = (Pointer::AddFinder(withThings, FindUnderPointer), true);
    (void)isKnown;
    enabledOnes.push_back(this);
}
void StandsFor::OnDisable() {
    std::erase(enabledOnes, this);
}
