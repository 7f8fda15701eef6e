#include "ui/phone/UIMobileAgenda.h"

#include "data/DAOExcel.h"
#include "data/tables/Agenda.h"
#include "platform/input/Pointer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/VirtualList.h"
#include "services/interface/Tutorial.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/engine/Engine.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/phone/UIMobileAgendaBox.h"
#include "ui/phone/UIMobileAgendaBoxList.h"
#include "ui/phone/UIMobileEventFriends.h"

using namespace platform;

COMPONENT(UIMobileAgenda, agendaListBox, noEntries, agendaContainer, uiMobileAgendaInfoBox,
          eventFriendsScreen)

void UIMobileAgenda::TurnTo(const SceneObject& face) {
    for (const auto& one : GetObject().GetChildren()) one->SetActive(one.get() == &face);
}

void UIMobileAgenda::Show() {
    ShowList();
    agendaContainer->ScrollTo(0);
    Tutorial::CompleteObjective(EObjective::AbreFiestas);
    Tutorial::CompleteObjective(EObjective::CalendarioSeleccionar);
}

void UIMobileAgenda::ShowList() {
    TurnTo(*agendaListBox);
    const Engine& engine = *Engine::Get();
    std::vector<std::int64_t> ids;
    for (const DAO::Agenda* entry : engine.agendaDAO->GetNextTen(engine.current_day))
        ids.push_back(entry->Id);
    noEntries->SetActive(ids.empty());
    agendaContainer->Show(int(ids.size()), [this, ids](int index, SceneObject& row) {
        const std::int64_t id = ids[std::size_t(index)];
        const auto find = [id]() -> DAO::Agenda* { return DAO::DAOExcel::Agenda->getByid(id); };
        row.NeedComponent<Widget>().alpha = find() ? 1 : 0;  // the entry may have been deleted meanwhile
        if (find())
            row.NeedComponent<UIMobileAgendaBoxList>().Init(*find(), [this, find] {
                if (find()) ShowInfo(*find());
            });
    });
    GamepadGUIController::instance->ResetPanel();
}

void UIMobileAgenda::ShowInfo(const DAO::Agenda& entry) {
    Pointer::EndClicks();  // so that a double click doesn't also hit "Book", which appears there
    TurnTo(uiMobileAgendaInfoBox->GetObject());
    uiMobileAgendaInfoBox->Init(entry);
}

void UIMobileAgenda::ShowInfo() {
    TurnTo(uiMobileAgendaInfoBox->GetObject());
    uiMobileAgendaInfoBox->Refresh();
}

void UIMobileAgenda::ChooseFriend(const DAO::Agenda& entry, int slot) {
    Pointer::EndClicks();  // so that a double click doesn't also choose a friend, who appears there
    TurnTo(eventFriendsScreen->GetObject());
    eventFriendsScreen->FillData(entry, slot, [this] {
        Pointer::EndClicks();  // so that a double click doesn't also hit the next "+", which appears there
        ShowInfo();
    });
}

bool UIMobileAgenda::Back() {
    if (agendaListBox->IsActive()) return false;
    if (eventFriendsScreen->IsActive())
        ShowInfo();
    else
        ShowList();
    return true;
}
