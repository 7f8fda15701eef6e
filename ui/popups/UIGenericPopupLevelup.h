// A new level, and what it brings.
#pragma once
#include <vector>

#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "ui/popups/UIGenericPopup.h"

namespace platform {
class Button;
class Label;
}  // namespace platform
class UILevelUpItem;

class UIGenericPopupLevelup : public UIGenericPopup {
public:
    platform::Ref<platform::Label> level;
    // Ready-made lines that are used again for each level; their number limits how many items can
    // be shown.
    std::vector<platform::Ref<UILevelUpItem>> list;
    platform::Ref<platform::Button> buttonClose;
    // The new level; Show sets it, and LevelUp reads it later.
    int lvl = 0;
    void Show(const Data& data);
    void ButtonClose();
    void LevelUp();
    const Data* Unanswered() const override { return &shown_; }
    void OnCancel() override { ButtonClose(); }

    void Awake() override;

private:
    // A copy, so that the pointer from Unanswered doesn't depend on the caller's data.
    Data shown_;
};
