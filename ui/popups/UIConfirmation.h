// A plain yes or no, for the developer's tools.
#pragma once
#include <functional>
#include <string>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
class Label;
}  // namespace platform

class UIConfirmation : public platform::Component {
public:
    using OnResult = std::function<void(bool accepted)>;
    void Show(std::string text, OnResult callback);
    void ButtonYes();
    void ButtonCancel();

    // ---- Set by its template.
    platform::Ref<platform::Label> textDes;
    platform::Ref<platform::Button> yes, cancel;

    void Awake() override;

private:
    OnResult callback;
};
