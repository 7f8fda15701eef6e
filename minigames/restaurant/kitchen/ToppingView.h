// A topping as one sees it.
#pragma once
#include "minigames/restaurant/views/InteractableView.h"

class UIToppingView;

class ToppingView : public InteractableView {
public:
    void Init(const std::string& model3D, Node position, Callback clicked, Callback onOver) override;
    void InitUI() override;
    void Update() override;
    void ClickedAction() override {}
    void EmptyTopping(bool empty);
    void UIEnable();
    void UIDisable();
    void SetProgress(float ammount);

    platform::Ref<UIToppingView> m_UIToppingView;
    Node m_toppingEmpty;
};
