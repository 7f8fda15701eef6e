#include "ui/phone/UIMobileAgendaBoxList.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIMobileAgendaBoxList)

void UIMobileAgendaBoxList::Init(UIMobileAgenda& agendaParent, DAO::Agenda& entry) {
    UNBUILT;
}
void UIMobileAgendaBoxList::UpdateSecondLineEvent() {
    UNBUILT;
}
void UIMobileAgendaBoxList::ShowInfoBox() {
    UNBUILT;
}
