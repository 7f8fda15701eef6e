#include "services/interface/Tutorial.h"

#include "simulation/engine/Engine.h"
#include "ui/tutorial/TutorialManager.h"

static TutorialManager* Manager() {
    const platform::Ref<Engine> engine = Engine::Get();
    return engine ? engine->tutorial.get() : nullptr;
}

bool Tutorial::IsRunning() {
    return Manager() && Manager()->istutorialActive;
}
bool Tutorial::IsMainRunning() {
    return IsRunning() && !Manager()->isPostTutorial;
}
bool Tutorial::IsRunning(PostTutorial lesson) {
    return IsRunning() && Manager()->actualPostTutorialKey == lesson;
}
bool Tutorial::IsToCome(PostTutorial lesson) {
    return Manager() && Manager()->IsToCome(lesson);
}
bool Tutorial::IsActiveObjective(EObjective objective) {
    return IsRunning() && Manager()->IsActiveObjective(objective);
}
bool Tutorial::IsFreeOr(EObjective objective) {
    return !IsRunning() || IsActiveObjective(objective);
}
void Tutorial::CompleteObjective(EObjective objective) {
    if (IsRunning()) Manager()->CompleteObjective(objective);
}
void Tutorial::RemindOfTask() {
    if (IsRunning()) Manager()->RemindOfTask();
}

bool Tutorial::StartPostTutorial(PostTutorial lesson) {
    return Manager() && Manager()->StartPostTutorial(lesson);
}
void Tutorial::CancelPostTutorial(PostTutorial lesson) {
    if (Manager()) Manager()->CancelPostTutorial(lesson);
}
void Tutorial::SkipTutorial() {
    if (IsRunning()) Manager()->SkipTutorial();
}
bool Tutorial::IsPostTutorialfinished(PostTutorial lesson) {
    return Manager() && Manager()->IsPostTutorialfinished(lesson);
}

std::shared_ptr<TutorialManager> Tutorial::Make() {
    return std::make_shared<TutorialManager>();
}
void Tutorial::Init(TutorialManager& tutorial, ChannelType type) {
    tutorial.Init(type);
}
void Tutorial::Update(TutorialManager& tutorial) {
    tutorial.Update();
}
