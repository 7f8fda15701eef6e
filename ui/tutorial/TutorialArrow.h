// Points at what the tutorial asks for next: a control if one of them shows, else the thing in the house.
#pragma once
#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Widget;
}

struct ObjectivePlace;

class TutorialArrow : public platform::Component {
public:
    platform::Ref<platform::Widget> arrow;

    platform::SceneObject* GetTarget() const;  // none while it points at nothing
    void Awake() override;
    void LateUpdate() override;

private:
    enum Side { Above, Right, Left, Below };
    void Aim();
    void ChooseSide();
    platform::vec2 CornerAt(Side side, float away) const;  // of the arrow, beside its control
    platform::Ref<platform::Widget> control_;
    platform::Ref<platform::SceneObject> thing_;
    platform::vec3 spot_{0};                     // on the thing, from its place
    bool isAtHead_ = false;                      // the thing is a person's head
    const ObjectivePlace* lookedFor_ = nullptr;  // the view has gone once to whom this one is about
    Side side_ = Above;
    double aimedAt_ = -1;
};
