#include "tools/debug/UIDebugMenu.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(UIDebugMenu, panelCheats, panelStatistics, panelEmpty, textFPS)

platform::Ref<UIDebugMenu> UIDebugMenu::instance;

void UIDebugMenu::OnDebug10() {
    UNBUILT;
}
void UIDebugMenu::OnDebug11() {
    UNBUILT;
}
void UIDebugMenu::OnDebug12() {
    UNBUILT;
}
void UIDebugMenu::OnSpeed(int factor) {
    UNBUILT;
}
void UIDebugMenu::OnHunger(int value) {
    UNBUILT;
}
void UIDebugMenu::OnEnergy(int value) {
    UNBUILT;
}
void UIDebugMenu::OnAddXP() {
    UNBUILT;
}
void UIDebugMenu::OnAddMoney() {
    UNBUILT;
}
void UIDebugMenu::OnTalents() {
    UNBUILT;
}
void UIDebugMenu::OnCancelOrders() {
    UNBUILT;
}
void UIDebugMenu::OnmodAddSubs() {
    UNBUILT;
}
void UIDebugMenu::OnContextStats() {
    UNBUILT;
}
void UIDebugMenu::OnPublishStats() {
    UNBUILT;
}
void UIDebugMenu::OnExposureStats() {
    UNBUILT;
}
void UIDebugMenu::OnCarta() {
    UNBUILT;
}
void UIDebugMenu::OnGeneraCancion() {
    UNBUILT;
}
void UIDebugMenu::OnGenerate200Recipes() {
    UNBUILT;
}
void UIDebugMenu::OnCasa() {
    UNBUILT;
}
void UIDebugMenu::OnMiniHistoria() {
    UNBUILT;
}
void UIDebugMenu::OnStory() {
    UNBUILT;
}
void UIDebugMenu::OnLifeObjective() {
    UNBUILT;
}
void UIDebugMenu::OnTutoDeco() {
    UNBUILT;
}
void UIDebugMenu::OnInvParty() {
    UNBUILT;
}
void UIDebugMenu::OnTalk() {
    UNBUILT;
}
void UIDebugMenu::OnEngageSomeone() {
    UNBUILT;
}
void UIDebugMenu::OnColaborator() {
    UNBUILT;
}
void UIDebugMenu::OnArrow() {
    UNBUILT;
}
void UIDebugMenu::OnPC30() {
    UNBUILT;
}
void UIDebugMenu::OnCine() {
    UNBUILT;
}
void UIDebugMenu::OnDisco() {
    UNBUILT;
}
void UIDebugMenu::OnModaStudio() {
    UNBUILT;
}
void UIDebugMenu::OnEvento() {
    UNBUILT;
}
void UIDebugMenu::OnAgendaCine() {
    UNBUILT;
}
void UIDebugMenu::OnBarco() {
    UNBUILT;
}
void UIDebugMenu::OnActes() {
    UNBUILT;
}
void UIDebugMenu::OnFeria(int id) {
    UNBUILT;
}
void UIDebugMenu::OnConcierto(int id) {
    UNBUILT;
}
void UIDebugMenu::OnMyConcert(int id) {
    UNBUILT;
}
void UIDebugMenu::OnRestaurante(int idRest) {
    UNBUILT;
}
void UIDebugMenu::OnEndDesafioCocina() {
    UNBUILT;
}
void UIDebugMenu::OnGotoPasarela(int id) {
    UNBUILT;
}
void UIDebugMenu::Awake() {
    UNBUILT;
}
void UIDebugMenu::OnEnable() {
    UNBUILT;
}
void UIDebugMenu::OnDisable() {
    UNBUILT;
}
void UIDebugMenu::Update() {
    UNBUILT;
}
