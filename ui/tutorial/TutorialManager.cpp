#include "ui/tutorial/TutorialManager.h"

#include "platform/core/Unbuilt.h"
#include "ui/tutorial/TutorialButton.h"

platform::Event<> TutorialManager::OnTutorialLoaded;
platform::Event<EObjective> TutorialManager::OnTutorialChange;

TutorialManager::TutorialManager() = default;
TutorialManager::~TutorialManager() = default;
void TutorialManager::Init(ChannelType type) {
    UNBUILT;
}
void TutorialManager::Update() {
    UNBUILT;
}
void TutorialManager::CompleteObjective(EObjective objective) {
    UNBUILT;
}
bool TutorialManager::IsActiveObjective(EObjective objective) const {
    return UNBUILT;
}
void TutorialManager::SkipTutorial() {
    UNBUILT;
}
bool TutorialManager::StartPostTutorial(PostTutorial key) {
    return UNBUILT;
}
bool TutorialManager::CanPostTutorialStart(PostTutorial key) const {
    return UNBUILT;
}
void TutorialManager::CancelPostTutorial(PostTutorial key) {
    UNBUILT;
}
bool TutorialManager::IsPostTutorialfinished(PostTutorial key) const {
    return UNBUILT;
}
void TutorialManager::NextStep() {
    UNBUILT;
}
void TutorialManager::InitNextState() {
    UNBUILT;
}
void TutorialManager::FireOnTutorialChange(EObjective objective) {
    UNBUILT;
}
void TutorialManager::UpdateReferencesState() {
    UNBUILT;
}
void TutorialManager::StartMachine() {
    UNBUILT;
}
void TutorialManager::OnSceneLoaded() {
    UNBUILT;
}
void TutorialManager::LoadPostTutorialesState() {
    UNBUILT;
}
void TutorialManager::SaveEndPostTutorial(PostTutorial key) {
    UNBUILT;
}
