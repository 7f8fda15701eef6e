// A cooking tool as one sees it: what lies in it, steam and smoke, and how far it is.
#pragma once
#include "minigames/restaurant/views/InteractableView.h"

class MainDishController;
class PlayerSoundManager;
class UICookingToolView;

class CookingToolView : public InteractableView {
public:
    using InteractableView::Init;
    void Init(const std::string& model3D, Node position, Callback clicked, Callback onOver) override;
    void Init3D() override;
    void InitUI() override;
    void PutIn(Node (MainDishController::*spawn)(Node), MainDishController& food);
    void NotCooking();
    void Cooking();
    void SetProgress(float ammount, bool isOverCooking);
    void OverCooking();
    void Burned();

    platform::Ref<UICookingToolView> m_castedUIVIew;
    Node m_FXParent, m_FXOverCooked, food;
    platform::Ref<platform::Animator> m_animator;
    platform::Ref<PlayerSoundManager> m_sound;
    bool burned_played_once = false;

private:
    void TakeOut();
};
