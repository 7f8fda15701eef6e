// Brings presses, drags and the wheel to what lies under the pointer: the callbacks OnPointer…,
// On…Drag, OnDrop and OnScroll of Component. An event climbs from the thing that was hit to its
// parents until one sets `used`.
//
// A click needs press and release on the same thing (or on parts of one thing, which then gets it).
// Who uses OnBeginDrag gets the OnDrag and OnEndDrag that follow, and no click comes of that press;
// what lies below at the end hears OnDrop first. Enter and exit reach every parent and can't be used up.
#pragma once
#include <functional>
#include <vector>

#include "platform/scene/PointerEvent.h"

namespace platform {

class Component;
class SceneObject;

namespace Pointer {

struct Hit {
    Ref<SceneObject> object;
    vec3 worldPoint{0};
    bool isInterface = false;
};

// Something that can be hit adds itself once: the interface (order 0), the things of the scene (order 10).
// `find` appends what lies under the position, the uppermost first.
using Find = std::function<void(vec2 position, std::vector<Hit>& hits)>;
void AddFinder(int order, Find find);

std::vector<Hit> HitsAt(vec2 position);
Hit Current();               // under the mouse in this frame; its object may be none
bool IsOverInterface();      // the mouse is over a widget: the scene behind doesn't react
bool WasInterfacePressed();  // in this frame; what was pressed may be gone already
bool WasClickUsed();         // the last one; a plain text uses none
SceneObject* Dragged();

// Sends an event by hand, as if it came from the mouse. Gives who used it, or none.
using Callback = void (Component::*)(PointerEvent&);
SceneObject* Send(SceneObject& target, Callback callback, PointerEvent& event);
void Click(SceneObject& target);

// What was clicked is gone: the second click of a double click, at the same place, does nothing. Slow hands
// may take longer for it, where nobody would click twice on purpose.
inline constexpr double doubleClick = .4, slowDoubleClick = .9;  // seconds
inline constexpr float dragDistance = 8;  // pixels; a shorter way is neither a drag nor another place
void EndClicks(double within = doubleClick);
bool IgnoresPress();  // a press here and now would be such a second one

void Update();  // called by the main loop after Input::BeginFrame
void Reset();   // forgets what is pressed or dragged

}  // namespace Pointer
}  // namespace platform
