// The drink machine as one sees it.
#pragma once
#include "minigames/restaurant/views/InteractableView.h"

class PlayerSoundManager;
class UIDrinkView;

class DrinkView : public InteractableView {
public:
    using InteractableView::Init;
    // An overload beside the inherited Init, not an override: it adds unclick. The using line
    // above keeps the base versions visible.
    void Init(const std::string& model3D, Node position, Callback clicked, Callback unclick, Callback onOver);
    void Init3D() override;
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
    platform::Ref<PlayerSoundManager> m_sound;
    // Changed only by ClickedAction and UnClickedAction, which compare it with the wanted state
    // before they touch the effects.
    bool m_working = false;
    Callback UnClickedCallback;
};
