#include "simulation/stories/MiniHistorias.h"

#include "platform/core/Unbuilt.h"

void MiniHistorias::Init() {
    UNBUILT;
}
void MiniHistorias::Update() {
    UNBUILT;
}
void MiniHistorias::CheckKeyPoint(KeyPoint key, DAO::Video* video) {
    UNBUILT;
}
void MiniHistorias::GenerateNewMiniHistory(const Historia& history) {
    UNBUILT;
}
void MiniHistorias::MiniHistoriaClosed() {
    UNBUILT;
}
void MiniHistorias::AnswerQuestion(bool positive) {
    UNBUILT;
}
std::string MiniHistorias::ParsearTexto(std::string_view key, const Historia& history, bool onlyItemName) {
    return UNBUILT;
}
void MiniHistorias::GetHistorySprite(const Historia& history, std::function<void(Sprite)> callback) {
    UNBUILT;
}
void MiniHistorias::PayHistory(const Historia& history, bool positive) {
    UNBUILT;
}
void MiniHistorias::RegisterResponse(const Historia& history, bool positive) {
    UNBUILT;
}
void MiniHistorias::DEBUG_GenerateNextMiniHistoria() {
    UNBUILT;
}
bool MiniHistorias::IsCorrectEscenario(std::string_view escenario) const {
    return UNBUILT;
}
bool MiniHistorias::IsHistoryRepeated(const Historia& history) const {
    return UNBUILT;
}
bool MiniHistorias::IsParentHistoryComplete(const Historia& history) const {
    return UNBUILT;
}
bool MiniHistorias::IsVarCorrect(const Historia& history, const DAO::Video* video) const {
    return UNBUILT;
}
std::int64_t MiniHistorias::GetLastMiniFromKeyPoint(KeyPoint key) const {
    return UNBUILT;
}
void MiniHistorias::SetLastMiniFromKeyPoint(std::string_view keyName, std::int64_t id) {
    UNBUILT;
}
