// One row of the agenda.
#pragma once
#include "platform/scene/Component.h"

namespace DAO {
struct Agenda;
}  // namespace DAO
class UIMobileAgenda;

class UIMobileAgendaBoxList : public platform::Component {
public:
    DAO::Agenda* entry = nullptr;
    void Init(UIMobileAgenda& agendaParent, DAO::Agenda& entry);
    void UpdateSecondLineEvent();
    void ShowInfoBox();
};
