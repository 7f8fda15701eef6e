#include "ui/music/UIConcertResult.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIConcertResult)

void UIConcertResult::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIConcertResult::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIConcertResult::FillData() {
    UNBUILT;
}
void UIConcertResult::Default() {
    UNBUILT;
}
void UIConcertResult::InitializeData() {
    UNBUILT;
}
void UIConcertResult::Next() {
    UNBUILT;
}
void UIConcertResult::ButtonClose() {
    UNBUILT;
}
void UIConcertResult::SetConcertImage(Escenario scene) {
    UNBUILT;
}
