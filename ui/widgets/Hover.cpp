/*
 * Closes an open card by itself once the scene's time has passed timeCount by more than .15
 * seconds.
 */
#include "ui/widgets/Hover.h"

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(Hover)

void Hover::Awake() {
    myObject = GetObject();
}

void Hover::Update() {
    // Whoever wants the card to stay has to move timeCount forward before that.
    if (isOpen && platform::Time::SinceSceneLoaded() > timeCount + .15) HideHover();
}

void Hover::HideHover() {
    CancelCalls();
    isOpen = false;
    if (myObject && myObject->IsActiveSelf()) myObject->SetActive(false);
}
