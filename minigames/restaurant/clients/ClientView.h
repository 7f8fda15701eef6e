// A guest as one sees him: somebody in clothes by chance.
#pragma once
#include "minigames/restaurant/views/InteractableView.h"

class OrderData;
class PlayerSoundManager;
class UIBubble;
class UIClientView;
namespace platform {
class NavAgent;
}

class ClientView : public InteractableView {
public:
    void Init(const std::string& model3D, Node position, Callback clicked, Callback onOver) override;
    void Init3D() override;
    void InitUI() override;
    void ClickedAction() override {}
    void SetWalking();
    void SetIdle();
    void SetIdleAngry();
    void SetDestination(Node destination, Callback finished);
    void SetReaction(int reaction, Callback finished);
    void EnableUI(int indexForUi);
    void DisableUI();
    void SetOrderData(const OrderData& orderData);
    void CustomUpdate(float patience);  // 0 to 1

    platform::Ref<platform::NavAgent> NavmeshAgent;
    Callback ReachedDestination, m_finishReactionCallback;
    platform::Ref<UIClientView> m_castedUIView;
    platform::vec3 FaceTo{0, 0, 1};
    platform::Ref<platform::Animator> m_animator;
    std::string m_animatorController;
    platform::Ref<PlayerSoundManager> m_sound;
    platform::Ref<UIBubble> bubble;
};
