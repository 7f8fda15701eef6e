// A cooking tool as one sees it.
#pragma once
#include "minigames/restaurant/views/InteractableView.h"

class PlayerSoundManager;
class UICookingToolView;

class CookingToolView : public InteractableView {
public:
    void Init(const std::string& model3D, Node position, Callback clicked, Callback onOver) override;
    void InitUI() override;
    void Update() override;
    void ClickedAction() override {}
    void NotCooking();
    void Cooking();
    void SetProgress(float ammount, bool isOverCooking);
    void OverCooking();
    void Burned();

    platform::Ref<UICookingToolView> m_castedUIVIew;
    Node m_FXParent, m_FXOverCooked;
    platform::Ref<platform::Animator> m_animator;
    platform::Ref<PlayerSoundManager> m_sound;
    bool burned_played_once = false;
};
