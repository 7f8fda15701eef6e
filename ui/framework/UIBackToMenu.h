// Asks whether one really wants to leave for the menu.
#pragma once
#include <functional>
#include <string>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
class Label;
}  // namespace platform

class UIBackToMenu : public platform::Component {
public:
    using delegate_Result = std::function<void(bool accepted)>;
    platform::Ref<platform::Label> title;
    platform::Ref<platform::Button> acceptBut, cancelBut;
    void In(std::string title, std::string acceptBut, std::string cancelBut, delegate_Result callback);
    void Out();
    void OnButtonAccept();
    void OnButtonCancel();
    void OnEnable() override;
    void OnDisable() override;

private:
    delegate_Result callbackResult;
};
