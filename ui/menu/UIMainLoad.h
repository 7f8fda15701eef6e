// The saved games.
#pragma once
#include <vector>

#include "ui/menu/UIMainScreen.h"

class UIMainPanelSlot;
class UIPopupAlert;

class UIMainLoad : public UIMainScreen {
public:
    platform::Ref<UIPopupAlert> popup;
    std::vector<platform::Ref<UIMainPanelSlot>> slotList;
    void PreInit() override;
    void In(DelegateOnFinish callback) override;
    void RefreshSlots();
    UIMainPanelSlot* GetBoxItem(int listPos);
    void disableAllSlots();
    void enableAllSlots();
    void OnCancel();
};
