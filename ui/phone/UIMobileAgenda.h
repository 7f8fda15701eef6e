// What is planned, month by month; a click opens the details of an event or exam.
#pragma once
#include "platform/scene/Component.h"

namespace DAO {
struct Agenda;
}  // namespace DAO
class UIMobileAgendaBox;
class UIMobileAgendaBoxList;

class UIMobileAgenda : public platform::Component {
public:
    platform::Ref<UIMobileAgendaBox> uiMobileAgendaInfoBox;
    void Show();
    void Hide();
    void LoadAgenda();
    void ShowInfo();
    void ShowInfo(DAO::Agenda& entry, UIMobileAgendaBoxList& row);
    void ShowList();
    void ButtonAgendaPrevMonth();
    void ButtonAgendaNextMonth();
};
