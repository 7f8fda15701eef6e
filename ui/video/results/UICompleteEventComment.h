// What somebody said about an event.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

class UICompleteEventScreen;
class VidstarController;

class UICompleteEventComment : public platform::Component {
public:
    void ButtonClick();  // their profile

    platform::Ref<VidstarController> vidstar;
    platform::Ref<UICompleteEventScreen> parentScreen;
};
