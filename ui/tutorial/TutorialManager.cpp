#include "ui/tutorial/TutorialManager.h"

#include "platform/core/Unbuilt.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Game.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/stories/Missions.h"
#include "ui/tutorial/TutorialButton.h"

platform::Event<> TutorialManager::OnTutorialLoaded;
platform::Event<EObjective> TutorialManager::OnTutorialChange;

TutorialManager::TutorialManager() = default;
TutorialManager::~TutorialManager() = default;
void TutorialManager::Init(ChannelType type) {
    // There are no lessons yet, so what follows the main one comes as soon as the house is open.
    loaded_ = Game::eventLoadingCompleted.Subscribe([] {
        const Engine& engine = *Engine::Get();
        if (!Loader::IsInHouse() || engine.narrativa->IsPasoCompleted(Paso::Casa1_FinTutorial)) return;
        engine.missions->ReloadMissions(true);
        engine.narrativa->OnFintutorialInicial();
    });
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
