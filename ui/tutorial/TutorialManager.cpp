#include "ui/tutorial/TutorialManager.h"

#include "platform/core/Unbuilt.h"

void TutorialManager::Init(ChannelType type) {
    UNBUILT;
}
void TutorialManager::Update() {
    UNBUILT;
}
void TutorialManager::CompleteObjective(TutorialState::EObjective objective) {
    UNBUILT;
}
bool TutorialManager::StartPostTutorial(PostTutorial key) {
    return UNBUILT;
}
void TutorialManager::CancelPostTutorial(PostTutorial key) {
    UNBUILT;
}
bool TutorialManager::IsPostTutorialfinished(PostTutorial key) const {
    return UNBUILT;
}
