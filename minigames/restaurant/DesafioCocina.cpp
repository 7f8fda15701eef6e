#include "minigames/restaurant/DesafioCocina.h"

#include "data/WhenAnotherGameBegins.h"
#include "minigames/restaurant/data/GameConfig.h"
#include "platform/animation/Animator.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "simulation/engine/Engine.h"
#include "world/objects/ways/TFloor.h"

COMPONENT_FROM(DesafioCocina, PlaceEvent, m_chefsAnimator, m_camerasAnimated, m_feedbackText, mainCamera,
               m_floor, m_waitingSpots, m_clientSpawnPoint, m_clientUnSpawnPoint, m_cookingToolsSpawnPoints,
               m_mainDishesSpawnPoints, m_toppigsSpawnPoints, m_drinkSpawnPoint, m_trashSpawnPoint,
               m_rivalSpawnPoint, m_colAnchors, m_travellingTransforms, m_endGameCameraPosition,
               m_clientViewPrefab, m_cookingToolViewPrefab, DalmHackPlusSDePaciencia)

DesafioCocina::DesafioCocina() = default;
DesafioCocina::~DesafioCocina() = default;
void DesafioCocina::Awake() {
    UNBUILT;
}
platform::Routine DesafioCocina::cSetup() {
    return UNBUILT;
}
void DesafioCocina::Update() {
    UNBUILT;
}
void DesafioCocina::SetState(GameState) {
    UNBUILT;
}
void DesafioCocina::SetTravellingState() {
    UNBUILT;
}
void DesafioCocina::SkipTutorial() {
    UNBUILT;
}
platform::vec3 DesafioCocina::GetNearestPosition(platform::vec3) const {
    return UNBUILT;
}
std::int64_t DesafioCocina::GetTemaPlatosAdecuation() const {
    return UNBUILT;
}
bool DesafioCocina::areHandsFree() const {
    return UNBUILT;
}
void DesafioCocina::MainDishSelected(MainDishController&) {
    UNBUILT;
}
void DesafioCocina::ToolSelected(CookingToolController&) {
    UNBUILT;
}
void DesafioCocina::ToppingSelected(ToppingController&) {
    UNBUILT;
}
void DesafioCocina::ClientSelected(ClientController&) {
    UNBUILT;
}
void DesafioCocina::TrashClicked() {
    UNBUILT;
}
void DesafioCocina::TrashOnOver() {
    UNBUILT;
}
void DesafioCocina::DrinkFilled() {
    UNBUILT;
}
void DesafioCocina::ResertHands() {
    UNBUILT;
}
void DesafioCocina::UpdateCursor() {
    UNBUILT;
}
void DesafioCocina::MovePlayer() {
    UNBUILT;
}
void DesafioCocina::UpdateClientStates() {
    UNBUILT;
}
void DesafioCocina::OnOrderCompleted(ClientController&, float, bool, ClientMood&) {
    UNBUILT;
}
void DesafioCocina::ShowFeedBackForPoints(ClientController&, int) {
    UNBUILT;
}
void DesafioCocina::UpdatevideoMakerClips(ClientOrderResult) {
    UNBUILT;
}
platform::Routine DesafioCocina::CreateRival() {
    return UNBUILT;
}
void DesafioCocina::CreateTrash() {
    UNBUILT;
}
void DesafioCocina::CreateMains() {
    UNBUILT;
}
void DesafioCocina::CreateToppings() {
    UNBUILT;
}
void DesafioCocina::CreateCookingTools() {
    UNBUILT;
}
void DesafioCocina::CreateDrink() {
    UNBUILT;
}
void DesafioCocina::CreateClients() {
    UNBUILT;
}

std::optional<float> DesafioCocina::SecondsPerDay() const {
    return Engine::seconds_per_day_restaurante;
}

static const DAO::WhenAnotherGameBegins forget([] {
    DesafioCocina::m_mainSelected = -1;
    DesafioCocina::m_cookedOrder = {};
    DesafioCocina::m_isThereRival = false;
});
