#include "ui/music/UIConcert.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIConcert)

void UIConcert::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIConcert::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIConcert::FillData() {
    UNBUILT;
}
void UIConcert::InitializeData() {
    UNBUILT;
}
void UIConcert::loadLeftside(int concert) {
    UNBUILT;
}
void UIConcert::RBClick() {
    UNBUILT;
}
void UIConcert::LBClick() {
    UNBUILT;
}
void UIConcert::CheckStepOne() {
    UNBUILT;
}
void UIConcert::FiltroCancionPorGenero() {
    UNBUILT;
}
bool UIConcert::IsSelectableSongGenre(int i) const {
    return UNBUILT;
}
void UIConcert::OnChangeValues() {
    UNBUILT;
}
void UIConcert::OnClickGenerateRandomName() {
    UNBUILT;
}
void UIConcert::checkShowRecHover() {
    UNBUILT;
}
void UIConcert::hideRecHover() {
    UNBUILT;
}
void UIConcert::RefreshRecordPrice() {
    UNBUILT;
}
void UIConcert::CheckMaxCollabsSelected() {
    UNBUILT;
}
void UIConcert::checkSelectedsAnimation() {
    UNBUILT;
}
void UIConcert::Next() {
    UNBUILT;
}
void UIConcert::Next2() {
    UNBUILT;
}
void UIConcert::ConcertCreate() {
    UNBUILT;
}
void UIConcert::ButtonClose() {
    UNBUILT;
}
