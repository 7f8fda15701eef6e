#include "ui/phone/UIMobileAgendaBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"

COMPONENT(UIMobileAgendaBox)

void UIMobileAgendaBox::Init(DAO::Agenda& entry, UIMobileAgendaBoxList& row) {
    UNBUILT;
}
void UIMobileAgendaBox::toggleDetail() {
    UNBUILT;
}
void UIMobileAgendaBox::toggleAssistEvent() {
    UNBUILT;
}
float UIMobileAgendaBox::calculateEventCost() const {
    return UNBUILT;
}
void UIMobileAgendaBox::enableBuyButton() {
    UNBUILT;
}
void UIMobileAgendaBox::CheckAvaibility() {
    UNBUILT;
}
void UIMobileAgendaBox::UpdateSecondLineEvent() {
    UNBUILT;
}
void UIMobileAgendaBox::activatefriendsButtons() {
    UNBUILT;
}
bool UIMobileAgendaBox::IsBlackberryEvent() const {
    return UNBUILT;
}
std::shared_ptr<platform::Picture> UIMobileAgendaBox::getRelationIcon(EFriendRelation relation) const {
    return UNBUILT;
}
void UIMobileAgendaBox::buttonFriendClicked(int slot) {
    UNBUILT;
}
void UIMobileAgendaBox::buttonAddFriendClicked(VidstarController& vidstar,
                                               platform::Ref<platform::Button> button) {
    UNBUILT;
}
void UIMobileAgendaBox::buttonPromoteClicked() {
    UNBUILT;
}
void UIMobileAgendaBox::PopulateNarrativaConcertAutomatic() {
    UNBUILT;
}
void UIMobileAgendaBox::PopulateNarrativaRestauranteAutomatic() {
    UNBUILT;
}
void UIMobileAgendaBox::PopulateNarrativaPasarelaAutomatic() {
    UNBUILT;
}
