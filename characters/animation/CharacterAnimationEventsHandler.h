// Hears the marks in somebody's animations: a hand closes on a gamepad, a book opens, a dish leaves the
// fridge. Each operation has the name of its mark. It sits beside the body's Animator.
#pragma once
#include <string_view>

#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}  // namespace platform
class BipedBones;
class ConsolePlay;
class PlayerCustomizer;
class PlayerStateManager;

class CharacterAnimationEventsHandler : public platform::Component {
public:
    platform::Ref<PlayerStateManager> player;
    platform::Ref<PlayerCustomizer> customizer;

    void Start() override;
    void OnAnimationEvent(std::string_view name, std::string_view value) override;

    // ---- Gamepads, tablets, handhelds: the thing itself, or a copy while the thing stays where it is.
    void OnAnimationEventGrabPad();
    void OnAnimationEventGrabPadCopy();
    void OnAnimationEventLeavePad();
    void OnAnimationEventLeavePadCopy();
    void OnAnimationEventGrabiPad();
    void OnAnimationEventGrabiPadCopy();
    void OnAnimationEventLeaveiPad();
    void OnAnimationEventLeaveiPadCopy();
    void OnAnimationGrabPortable();
    void OnAnimationGrabPortableCopy();
    void OnAnimationLeavePortable();
    void OnAnimationEventLeavePortableCopy();
    void EventGrabMandoPC();
    void EventLeaveMandoPC();

    // ---- Things of the house.
    void OnAnimationGrabBook();
    void OnAnimationLeaveBook();
    void OnAnimationGrabMobile();
    void OnAnimationLeaveMobile();
    void OnAnimationPassInstrument();
    void OnAnimationPutOnHeadphones();
    void OnAnimationTakeOffHeadphones();
    void OnAnimationOpenFreezer();
    void OnAnimationShutFreezer();   // with a dish in the other hand
    void OnAnimationCloseFreezer();  // after the meal
    void OnAnimationAttachDish();
    void OnAnimationEmptyDish();
    void OnAnimationDetachDish();
    void OnAnimationAttachDrink();
    void OnAnimationDetachDrink();
    void OnAnimationEventOpenBox();
    void EventHideArrow();  // the arrow damages the computer

    // ---- Between people.
    void OnPrizeRecieved();
    void OnAnimationEventGrapMonitor();
    void OnAnimationEventDropMonitor();
    void OnShowGift();
    void OnHideGift();
    void OnTakeWhatIsOffered();
    void EventAnimationShowPurse();
    void EventAnimationHidePurse();

    // ---- How it looks.
    void ShowLevelupFX();
    void AnimationEvent_ModaPresentationIn();
    void AnimationEvent_ModaPresentationIn_FX();
    void PlayFaceAnimation(std::string_view name);

private:
    using Node = platform::Ref<platform::SceneObject>;
    template <class Thing>
    Thing* UsedThing() const;  // what the character is at
    Node Hand(Node BipedBones::* which) const;
    void Tell(void (ConsolePlay::*operation)(PlayerStateManager&)) const;
    void Tell(void (ConsolePlay::*operation)()) const;
    void PassHeadphones(bool areComingOff) const;

    Node copydish, copydrink, flowers, goPurse, goMandoPC;
};
