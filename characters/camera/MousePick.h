// Finds out which thing of the world a click meant, and tells it.
#pragma once
#include <string>
#include <vector>

#include "platform/core/Math.h"
#include "platform/input/Pointer.h"
#include "platform/scene/Component.h"

namespace platform {
class Camera;
}  // namespace platform
class TObject;

class MousePick : public platform::Component {
public:
    platform::Ref<platform::Camera> cam;
    platform::Ref<TObject> currentTObject;  // the last one that was clicked
    std::vector<std::string> mask;          // layers; none: all

    void Action();
    // The nearest; but stairs win over the floor that hides them. None if there are no hits.
    static const platform::Pointer::Hit* Choose(const std::vector<platform::Pointer::Hit>& hits);
    // Lets clicks through people and things that have faded because they are in the way of a close-up.
    static void LookThroughTheFaded(std::vector<platform::Pointer::Hit>& hits);
    // What one can use behind faded stairs comes first, for the outline as for the click.
    static void LookThroughStairs(std::vector<platform::Pointer::Hit>& hits);
    static TObject* ThingOf(const platform::Pointer::Hit& hit);  // what the hit part belongs to
    static platform::vec2 CursorPosition();                      // of the mouse or of the gamepad's cursor
    static inline bool isDebugMenuOpen = false;                  // then clicks are meant for it

    void Awake() override;
    void OnEnable() override;
    void OnDisable() override;
};
