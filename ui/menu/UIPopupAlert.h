// Tells something that one can only accept; time stands still meanwhile. It stands on a Popup.
#pragma once
#include <functional>
#include <string>

#include "platform/scene/Component.h"

namespace platform {
class Button;
}  // namespace platform

class UIPopupAlert : public platform::Component {
public:
    using OnAlertAccept = std::function<void()>;
    platform::Ref<platform::Button> accept;
    bool hasButton = true;  // has the focus, so the accept button of every gamepad presses it
    void showAlertMessage(std::string text, bool hasButton = true, OnAlertAccept callback = {});
    void OnOkButton();
    void Hide();

    void OnEnable() override;
    void OnDisable() override;

private:
    OnAlertAccept callback;
    float previousTimeScale = 1;
};
