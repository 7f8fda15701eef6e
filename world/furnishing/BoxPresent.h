// The box in which purchases arrive: `box` of Game. It shows what is inside, which then flies to its place.
#pragma once
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class BoxPresent : public platform::Component {
public:
    void Start() override;
    void Update() override;
    void OnDisable() override;

    void ResetBox();
    void MakeAppear();
    void Open();
    void ShowItem();
    void Hide();
    void Finish();
    void CancelOpen();
    void SetClickable(bool flag);
    bool DidEnd() const { return didEnd; }
    void Parent_FinishDelivery();

    platform::Ref<platform::Collider> mycollider;
    platform::Ref<platform::Animator> animator;
    Node trDummy;  // inside the box
    Node goChasFX, fXAppear, fxDissapear;
    Node goItem, trDestiny;
    Node goUnboxing;  // what the player holds into the camera
    bool itemShown = false, didEnd = false;

private:
    bool oncePause_ = false;
};
