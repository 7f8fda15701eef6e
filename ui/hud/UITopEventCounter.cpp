#include "ui/hud/UITopEventCounter.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(UITopEventCounter, timeLeftBox)

void UITopEventCounter::CheckHasToShow() {
    UNBUILT;
}
void UITopEventCounter::ButtonIrseYa() {
    UNBUILT;
}
void UITopEventCounter::Update() {
    UNBUILT;
}
