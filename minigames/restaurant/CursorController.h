// The pointer grabs what can be taken in the kitchen.
#pragma once
#include "platform/core/Event.h"
#include "platform/scene/Component.h"

class UIBoxCursorPad;

class CursorController : public platform::Component {
public:
    void OnEnable() override;
    void OnDisable() override;
    void Update() override;

    bool fire = false;
    platform::Ref<UIBoxCursorPad> cursorPad;

private:
    platform::Subscription action_;
};
