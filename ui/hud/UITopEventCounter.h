// How long a party or an event outside still goes on, and a button to leave at once.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Control;
class Label;
class SceneObject;
}  // namespace platform

class UITopEventCounter : public platform::Component {
public:
    void CheckHasToShow();
    void ButtonIrseYa();

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> panel, clock;
    platform::Ref<platform::Label> timeLeftBox;
    platform::Ref<platform::Control> leave;

    void Awake() override;
    void Update() override;

private:
    bool active_ = false;
    int shown_ = -1;  // seconds
};
