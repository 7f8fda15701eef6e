/*
 * Hides a card and cancels its pending calls, on request and also when the component is disabled.
 */
#include "ui/widgets/NewHover.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(NewHover, myObject)

void NewHover::DisableHover() {
    CancelCalls();
    if (!myObject) myObject = GetObject();
    if (myObject->IsActiveSelf()) myObject->SetActive(false);
}
void NewHover::OnDisable() {
    DisableHover();
}
