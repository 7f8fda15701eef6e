// A plain yes or no, for the developer's tools.
#pragma once
#include <functional>
#include <string>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Label;
}  // namespace platform

class UIConfirmation : public platform::Component {
public:
    using OnResult = std::function<void(bool accepted)>;
    platform::Ref<platform::Label> textDes;
    void Show(std::string text, OnResult callback);
    void ButtonYes();
    void ButtonCancel();

private:
    OnResult callback;
};
