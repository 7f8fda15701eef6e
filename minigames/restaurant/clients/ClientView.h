// A guest as one sees him: somebody in clothes by chance, whose patience shows on the face.
#pragma once
#include "minigames/restaurant/views/InteractableView.h"

class OrderData;
class PlayerSoundManager;
class UIClientView;
namespace platform {
class NavAgent;
}

class ClientView : public InteractableView {
public:
    using InteractableView::Init;
    void Init(const std::string& model3D, Node position, Callback clicked, Callback onOver) override;
    void Init3D() override;
    void InitUI() override;
    bool AnswersPress() const override { return false; }
    void SetWalking();
    void SetIdle();
    void SetIdleAngry();
    void ShowMood(int mood);                   // 0 is the best
    void ShowFeeling(std::string_view emoji);  // in a bubble
    void SetDestination(Node destination, Callback finished);
    void SetReaction(int reaction, bool isContent, Callback finished);
    void EnableUI(int indexForUi);
    void DisableUI();
    void SetOrderData(const OrderData& orderData);
    void CustomUpdate(float patience);  // 0 to 1
    void Hold(bool held);               // while the game is paused

    platform::Ref<platform::NavAgent> NavmeshAgent;
    Callback ReachedDestination, m_finishReactionCallback;
    platform::Ref<UIClientView> m_castedUIView;
    platform::vec3 FaceTo{0, 0, 1};
    platform::Ref<platform::Animator> m_animator, face;
    platform::Ref<PlayerSoundManager> m_sound;

private:
    void CheckReaction();
    void Walk();
};
