#include "minigames/catwalk/ModaMinigameController.h"

#include "data/WhenAnotherGameBegins.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "simulation/engine/Engine.h"

COMPONENT_FROM(ModaMinigameController, PlaceEvent, model_spawn_point_camerino, camerino_camera,
               camerino_lights)

std::int64_t ModaMinigameController::TipoSimplificado::convierte(ClothType) {
    return UNBUILT;
}
void ModaMinigameController::SetCatwalkData(const DAO::Event&) {
    UNBUILT;
}
platform::Routine ModaMinigameController::cSetup() {
    return UNBUILT;
}
void ModaMinigameController::Update() {
    UNBUILT;
}
void ModaMinigameController::Init() {
    UNBUILT;
}
void ModaMinigameController::ProcessState() {
    UNBUILT;
}
void ModaMinigameController::continueButton_click() {
    UNBUILT;
}
void ModaMinigameController::StartRound() {
    UNBUILT;
}
void ModaMinigameController::StartMoodboard() {
    UNBUILT;
}
void ModaMinigameController::StartWearing() {
    UNBUILT;
}
void ModaMinigameController::StartRoundResults() {
    UNBUILT;
}
void ModaMinigameController::StartResults() {
    UNBUILT;
}
void ModaMinigameController::startGameResult() {
    UNBUILT;
}
void ModaMinigameController::startRoundInfo() {
    UNBUILT;
}
void ModaMinigameController::GoToPasarela() {
    UNBUILT;
}
void ModaMinigameController::GoToCamerino() {
    UNBUILT;
}
void ModaMinigameController::nextRound() {
    UNBUILT;
}
void ModaMinigameController::EndGame() {
    UNBUILT;
}
ModaMinigameData::RoundData* ModaMinigameController::getCurentRoundData() {
    return UNBUILT;
}
AvatarData* ModaMinigameController::getAvatarData() const {
    return UNBUILT;
}
std::shared_ptr<platform::Picture> ModaMinigameController::getPasarelaSprite() const {
    return UNBUILT;
}
std::vector<const DAO::Cloth_item*> ModaMinigameController::GetAlternateCloths(ClothType) const {
    return UNBUILT;
}
void ModaMinigameController::PasarelaReadyForQTE() {
    UNBUILT;
}
void ModaMinigameController::LaunchNextQTE(int) {
    UNBUILT;
}
void ModaMinigameController::CheckQTEResult(EQTEResult) {
    UNBUILT;
}
platform::Routine ModaMinigameController::startSlowMotion() {
    return UNBUILT;
}
platform::Routine ModaMinigameController::stopSlowMotion() {
    return UNBUILT;
}
void ModaMinigameController::pasarelaShowResult() {
    UNBUILT;
}
void ModaMinigameController::incScore(std::int64_t, bool, bool, std::int64_t, std::int64_t) {
    UNBUILT;
}

std::optional<float> ModaMinigameController::SecondsPerDay() const {
    return Engine::seconds_per_day_pasarela;
}

static const DAO::WhenAnotherGameBegins forget([] { ModaMinigameController::m_catwalkData = nullptr; });
