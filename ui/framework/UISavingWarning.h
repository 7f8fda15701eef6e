// The small sign that the game is being saved.
#pragma once

#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

namespace platform {
class Widget;
}  // namespace platform

class UISavingWarning : public platform::Component {
public:
    platform::Ref<platform::Widget> warningIcon;
    void OnDiskOperationStarted();
    void OnDiskOperationEnded();
    void Awake() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    platform::Routine Hide();
    bool isShown_ = false, isHiding_ = false;
};
