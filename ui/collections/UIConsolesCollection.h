// Over the board with the consoles: how much room is left on it, and the way to the shop.
#pragma once
#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Counter;
}  // namespace platform

class UIConsolesCollection : public UIWindowScreen {
public:
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void OnButtonShop();

    // ---- Set by its template.
    platform::Ref<platform::Button> shopButton;
    platform::Ref<platform::Counter> countText;

    void Awake() override;
};
