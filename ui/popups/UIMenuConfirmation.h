// The game's one alert and confirmation dialog. Its buttons ignore what comes in the first moment. If the
// answer is red, that moment is longer, because a quick second click would lose something for good.
#pragma once
#include <functional>
#include <string>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
class Control;
class Popup;
}  // namespace platform

class UIMenuConfirmation : public platform::Component {
public:
    using delegate_Result = std::function<void(bool accepted)>;
    platform::Ref<platform::Popup> popup;  // shows the question
    platform::Ref<platform::Button> acceptBut, cancelBut;
    float WaitUntilInteractable = 1;  // real seconds before a red answer counts
    bool isVisible() const;

    void In(std::string title, std::string acceptBut, delegate_Result callback);
    void In(std::string title, std::string acceptBut, std::string cancelBut, delegate_Result callback);
    void Out();
    // A screen has opened below: keys and gamepad still choose the answer, from the one that had the focus.
    void KeepKeys(platform::Control* answer);
    void OnButtonAccept();
    void OnButtonCancel();
    void OnEnable() override;
    void OnDisable() override;

private:
    void Answer(bool accepted);
    void TakeKeys();
    delegate_Result callbackResult;
    double openTime = 0;
    float waits_ = 0;  // real seconds after it opened
    bool isAboveNewScreen_ = false;
};
