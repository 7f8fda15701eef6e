#include "ui/hud/UISeasonClock.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UISeasonClock)

float UISeasonClock::GetAngle(int dayOfYear) const {
    return UNBUILT;
}
void UISeasonClock::SetAngle(float degrees) {
    UNBUILT;
}
void UISeasonClock::UpdateRotation(int dayOfYear, ModaSeason season) {
    UNBUILT;
}
void UISeasonClock::UpdateSeasonUI(ModaSeason season) {
    UNBUILT;
}
void UISeasonClock::OnEnable() {
    UNBUILT;
}
void UISeasonClock::OnDisable() {
    UNBUILT;
}
