// The drink machine as one sees it.
#pragma once
#include "minigames/restaurant/views/InteractableView.h"

class UIDrinkView;

class DrinkView : public InteractableView {
public:
    using InteractableView::Init;
    void Init(const std::string& model3D, Node position, Callback clicked, Callback unclick, Callback onOver);
    void InitUI() override;
    void Update() override;
    void ClickedAction() override;
    virtual void UnClickedAction();
    void UIEnable();
    void UIDisable();
    void SetProgress(float ammount);

    platform::Ref<UIDrinkView> m_castedUIView;
    Node m_FXParent;
    platform::Ref<platform::Animator> m_animator;
    bool m_working = false;
    Callback UnClickedCallback;
};
