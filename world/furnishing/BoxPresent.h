// The box in which purchases arrive: `box` of Game. It shows what is inside, which then flies to its place.
#pragma once
#include "platform/core/Math.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class BoxPresent : public platform::Component {
public:
    void Start() override;
    void Update() override;

    void ResetBox();
    void Land();  // beside whoever stands in its place
    void MakeAppear();
    void Open();
    void ShowItem();
    void Hide();
    void Finish();
    void SetClickable(bool flag);
    bool DidEnd() const { return didEnd; }

    platform::Ref<platform::Collider> mycollider;
    platform::Ref<platform::Animator> animator;
    Node trDummy;  // inside the box
    Node goChasFX, fXAppear, fxDissapear;
    Node goItem, trDestiny;
    Node goUnboxing;  // what the player holds into the camera
    bool itemShown = false, didEnd = false;

private:
    platform::vec3 FindRoom() const;
    void FindItem();                            // what is inside, and where it goes
    void TakeRoomsOwn(Node item, Node anchor);  // an instrument or a tool: it knows its exact place
    void Install();                             // it is the player's now
    bool IsSmall() const;                       // a box with a cover
    bool HandToFilm(PlayerStateManager& player);
    void StartFlight(float seconds);

    struct Flight {
        platform::vec3 from{0}, to{0};
        platform::quat turnFrom{1, 0, 0, 0}, turnTo{1, 0, 0, 0};
        float scaleFrom = 1, scaleTo = 1;
        float age = -1, seconds = 0;  // below 0: it rests
    };
    Flight flight_;
    platform::vec3 home_{0};
    Node exactPlace_;      // made for this delivery alone
    float nextStep_ = -1;  // seconds until `step_`
    void (BoxPresent::*step_)() = nullptr;
};
