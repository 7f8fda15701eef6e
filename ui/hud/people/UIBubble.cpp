#include "ui/hud/people/UIBubble.h"

#include "characters/avatar/PlayerCustomizer.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIBubble, pc, manager)

void UIBubble::SetOnce(int id, float lifetime) {
    UNBUILT;
}
void UIBubble::SetConstantOnStep(int id, float lifetime, float interval) {
    UNBUILT;
}
void UIBubble::Show(int id) {
    UNBUILT;
}
void UIBubble::Hide(OnComplete callback) {
    UNBUILT;
}
bool UIBubble::IsVisible(int id) const {
    return UNBUILT;
}
void UIBubble::CompleteIn() {
    UNBUILT;
}
void UIBubble::CompleteHide() {
    UNBUILT;
}
void UIBubble::SetRenderers(bool visible) {
    UNBUILT;
}
void UIBubble::Update() {
    UNBUILT;
}
void UIBubble::LateUpdate() {
    UNBUILT;
}
