#include "ui/tutorial/TutorialStep.h"

#include "platform/core/Unbuilt.h"

void TutorialStep::Activate() {
    UNBUILT;
}
bool TutorialStep::Complete(EObjective objective) {
    return UNBUILT;
}
void TutorialStep::ShowHint() {
    UNBUILT;
}
void TutorialStep::AddObjective(TutorialObjective objective) {
    UNBUILT;
}
platform::Routine TutorialStep::FireCallbackDelayed(float seconds) {
    return UNBUILT;
}
void TutorialTooltip::Activate() {
    UNBUILT;
}
void TutorialPopup::Activate() {
    UNBUILT;
}
