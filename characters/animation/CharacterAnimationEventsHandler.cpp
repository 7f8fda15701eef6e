#include "characters/animation/CharacterAnimationEventsHandler.h"

#include "characters/avatar/PlayerCustomizer.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(CharacterAnimationEventsHandler, player, customizer)

void CharacterAnimationEventsHandler::Start() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationEvent(std::string_view name, std::string_view value) {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationEventGrabPad() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationEventGrabPadCopy() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationEventLeavePad() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationEventLeavePadCopy() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationEventGrabiPad() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationEventGrabiPadCopy() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationEventLeaveiPad() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationEventLeaveiPadCopy() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationGrabPortable() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationGrabPortableCopy() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationLeavePortable() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationEventLeavePortableCopy() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::EventGrabMandoPC() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::EventLeaveMandoPC() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationGrabBook() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationLeaveBook() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationGrabMobile() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationLeaveMobile() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationOpenFreezer() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationCloseFreezer() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationAttachDish() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationDetachDish() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationAttachDrink() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationDetachDrink() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationEventOpenBox() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::EventHideArrow() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnPrizeRecieved() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationEventGrapMonitor() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnAnimationEventDropMonitor() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnShowGift() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::OnHideGift() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::EventAnimationShowPurse() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::EventAnimationHidePurse() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::ShowLevelupFX() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::AnimationEvent_ModaPresentationIn() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::AnimationEvent_ModaPresentationIn_FX() {
    UNBUILT;
}
void CharacterAnimationEventsHandler::PlayFaceAnimation(std::string_view name) {
    UNBUILT;
}
