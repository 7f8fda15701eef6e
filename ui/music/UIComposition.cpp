#include "ui/music/UIComposition.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIComposition)

void UIComposition::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIComposition::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIComposition::DefaultSettings() {
    UNBUILT;
}
void UIComposition::Init() {
    UNBUILT;
}
void UIComposition::GenerarTabla() {
    UNBUILT;
}
void UIComposition::Check() {
    UNBUILT;
}
void UIComposition::OnClickGenerateRandomName() {
    UNBUILT;
}
void UIComposition::StartThinking() {
    UNBUILT;
}
void UIComposition::ShowResult() {
    UNBUILT;
}
void UIComposition::CalculateResult(CreateMusicInfo info) {
    UNBUILT;
}
float UIComposition::CalcularEstrellas(float melodia, float ritmo, int generoDrop) const {
    return UNBUILT;
}
const UIComposition::tabla* UIComposition::DameTablaDeGenero(int gen) const {
    return UNBUILT;
}
platform::Routine UIComposition::AnimStars(int ratingStar) {
    UNBUILT;
    co_return;
}
void UIComposition::SaveSong() {
    UNBUILT;
}
void UIComposition::DiscardSong() {
    UNBUILT;
}
void UIComposition::Salir() {
    UNBUILT;
}
void UIComposition::ButtonClose() {
    UNBUILT;
}
