// A topping as one sees it: its bowl, or an empty one.
#pragma once
#include "minigames/restaurant/views/InteractableView.h"

class UIToppingView;

class ToppingView : public InteractableView {
public:
    using InteractableView::Init;
    void Init3D() override;
    void InitUI() override;
    void EmptyTopping(bool empty);
    void UIEnable();
    void UIDisable();
    void SetProgress(float ammount);

    platform::Ref<UIToppingView> m_UIToppingView;
    Node m_toppingEmpty;
};
