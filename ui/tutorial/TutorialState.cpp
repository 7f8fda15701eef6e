#include "ui/tutorial/TutorialState.h"

#include "platform/core/Unbuilt.h"
#include "ui/tutorial/TutorialStep.h"

TutorialState::TutorialState() = default;
TutorialState::~TutorialState() = default;
void TutorialState::Init() {
    UNBUILT;
}
void TutorialState::Update() {
    UNBUILT;
}
void TutorialState::OnCompleted() {
    UNBUILT;
}
void TutorialState::NextStep() {
    UNBUILT;
}
void TutorialState::ShowNextData() {
    UNBUILT;
}
void TutorialState::CompleteObjective(EObjective objective) {
    UNBUILT;
}
