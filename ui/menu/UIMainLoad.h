// The saved games.
#pragma once
#include <vector>

#include "ui/menu/UIMainScreen.h"

namespace platform {
class Button;
class SceneObject;
}  // namespace platform
class UIMainPanelSlot;
class UIPopupAlert;

class UIMainLoad : public UIMainScreen {
public:
    platform::Ref<platform::SceneObject> contents;  // where the cards are
    platform::Ref<platform::SceneObject> nothing;   // shown in place of them
    platform::Ref<platform::Button> back;
    platform::Ref<UIPopupAlert> popup;
    std::vector<platform::Ref<UIMainPanelSlot>> slotList;

    void PreInit() override;
    void In(DelegateOnFinish callback) override;
    void RefreshSlots();
    UIMainPanelSlot* GetBoxItem(int listPos);
    void enableAllSlots();
    void OnCancel() override;

    void OnEnable() override;
};
