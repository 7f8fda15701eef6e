#include "ui/tutorial/states/HouseLessons.h"

#include "platform/core/Unbuilt.h"

void TutorialStateDormir::Init() {
    UNBUILT;
}
void TutorialStateComerInicio::Init() {
    UNBUILT;
}
void TutorialStateComer::Init() {
    UNBUILT;
}
void TutorialStateReparar::Init() {
    UNBUILT;
}
void TutorialStateDecoracion::Init() {
    UNBUILT;
}
void TutorialStateTrabajar::Init() {
    UNBUILT;
}
void TutorialStateNewHouse::Init() {
    UNBUILT;
}
void TutorialStateCasa2Inicio::Init() {
    UNBUILT;
}
void TutorialStateCasa2Inicio::OnCompleted() {
    UNBUILT;
}
