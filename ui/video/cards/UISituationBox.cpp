#include "ui/video/cards/UISituationBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UISituationBox)

void UISituationBox::Fill(const DAO::Situation_card* situation) {
    UNBUILT;
}
UISituationBox::SituationModifier UISituationBox::getModifierValues(int which) const {
    return UNBUILT;
}
void UISituationBox::startRecording() {
    UNBUILT;
}
void UISituationBox::stopRecording() {
    UNBUILT;
}
void UISituationBox::endRecording() {
    UNBUILT;
}
