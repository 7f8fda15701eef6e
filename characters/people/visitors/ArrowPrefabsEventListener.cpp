#include "characters/people/visitors/ArrowPrefabsEventListener.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(ArrowPrefabsEventListener)

void ArrowPrefabsEventListener::OnAnimationEvent(std::string_view, std::string_view) {
    UNBUILT;
}
void ArrowPrefabsEventListener::OnHideUI() {
    UNBUILT;
}
void ArrowPrefabsEventListener::OnShowUI() {
    UNBUILT;
}
void ArrowPrefabsEventListener::RemoveGlass() {
    UNBUILT;
}
void ArrowPrefabsEventListener::ShowGlass() {
    UNBUILT;
}
void ArrowPrefabsEventListener::OnAudioEvent(std::string_view) {
    UNBUILT;
}
void ArrowPrefabsEventListener::OnAnimationArrowShoot() {
    UNBUILT;
}
void ArrowPrefabsEventListener::OnAnimationFinished() {
    UNBUILT;
}
