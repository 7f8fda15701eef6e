// Tells something that one can only accept; time stands still meanwhile.
#pragma once
#include <functional>
#include <string>

#include "platform/scene/Component.h"

namespace platform {
class Label;
}  // namespace platform

class UIPopupAlert : public platform::Component {
public:
    using OnAlertAccept = std::function<void()>;
    platform::Ref<platform::Label> message;
    bool listenAllJoysticks = false, hasButton = true;
    void showAlertMessage(std::string text, bool hasButton = true, OnAlertAccept callback = {});
    void OnOkButton();
    void Hide();

private:
    OnAlertAccept callback;
    float previousTimeScale = 1;
};
