#include "ui/phone/UIMobileAgenda.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIMobileAgenda)

void UIMobileAgenda::Show() {
    UNBUILT;
}
void UIMobileAgenda::Hide() {
    UNBUILT;
}
void UIMobileAgenda::LoadAgenda() {
    UNBUILT;
}
void UIMobileAgenda::ShowInfo() {
    UNBUILT;
}
void UIMobileAgenda::ShowInfo(DAO::Agenda& entry, UIMobileAgendaBoxList& row) {
    UNBUILT;
}
void UIMobileAgenda::ShowList() {
    UNBUILT;
}
void UIMobileAgenda::ButtonAgendaPrevMonth() {
    UNBUILT;
}
void UIMobileAgenda::ButtonAgendaNextMonth() {
    UNBUILT;
}
