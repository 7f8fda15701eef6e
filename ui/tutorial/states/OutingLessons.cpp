#include "ui/tutorial/states/OutingLessons.h"

#include "platform/core/Unbuilt.h"

void TutorialStateCine::Init() {
    UNBUILT;
}
void TutorialStateFiesta::Init() {
    UNBUILT;
}
void TutorialStateMuro::Init() {
    UNBUILT;
}
void TutorialStateSelfie::Init() {
    UNBUILT;
}
void TutorialStateDresscolor::Init() {
    UNBUILT;
}
void TutorialStatePantallaCartas::Init() {
    UNBUILT;
}
void TutorialStateEvento::Init() {
    UNBUILT;
}
void TutorialStateEvento::NextStep_ShowControls() {
    UNBUILT;
}
void TutorialStateEvento::NextStep_HideControls() {
    UNBUILT;
}
void TutorialStateSocial::Init() {
    UNBUILT;
}
void TutorialStateSocial::StartNextStepShowMarco() {
    UNBUILT;
}
void TutorialStateMobil::Init() {
    UNBUILT;
}
