#include "ui/phone/UIMobileAgenda.h"

#include "data/DAOExcel.h"
#include "data/tables/Agenda.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/VirtualList.h"
#include "services/interface/Tutorial.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/phone/AgendaLook.h"
#include "ui/phone/UIMobileAgendaBox.h"
#include "ui/phone/UIMobileAgendaBoxList.h"
#include "ui/phone/UIMobileEventFriends.h"

using namespace platform;

COMPONENT(UIMobileAgenda, agendaListBox, noEntries, agendaContainer, uiMobileAgendaInfoBox,
          eventFriendsScreen)

std::vector<DAO::Agenda*> UIMobileAgenda::Entries() {
    const Engine& engine = *Engine::Get();
    std::vector<DAO::Agenda*> entries = engine.agendaDAO->GetNextTen(engine.current_day);
    // What has become of an event can be read until midnight; a parcel that has come stands in the room.
    std::erase_if(entries, [&](const DAO::Agenda* entry) {
        const bool isPast = entry->Day <= engine.current_day,
                   isOfToday = isPast && !engine.agendaDAO->WasYesterday(*entry),
                   isParcel = AgendaDAORowType(entry->Type) == AgendaDAORowType::delivery;
        return (isParcel && isPast) || (AgendaLook::IsOver(*entry) && !isOfToday);
    });
    return entries;
}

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
    std::vector<std::int64_t> ids;
    for (const DAO::Agenda* entry : Entries()) ids.push_back(entry->Id);
    noEntries->SetActive(ids.empty());
    agendaContainer->Show(int(ids.size()), [this, ids](int index, SceneObject& row) {
        const std::int64_t id = ids[std::size_t(index)];
        const auto find = [id]() -> DAO::Agenda* { return DAO::DAOExcel::Agenda->getByid(id); };
        row.NeedComponent<Widget>().alpha = find() ? 1 : 0;  // the night has tidied it away
        if (find())
            row.NeedComponent<UIMobileAgendaBoxList>().Init(*find(), [this, find] {
                if (find()) ShowInfo(*find());
            });
    });
    GamepadGUIController::instance->ResetPanel();
}

void UIMobileAgenda::ShowInfo(const DAO::Agenda& entry) {
    TurnTo(uiMobileAgendaInfoBox->GetObject());
    uiMobileAgendaInfoBox->Init(entry);
}

void UIMobileAgenda::ShowInfo() {
    TurnTo(uiMobileAgendaInfoBox->GetObject());
    uiMobileAgendaInfoBox->Refresh();
}

void UIMobileAgenda::ChooseFriend(const DAO::Agenda& entry, int slot) {
    TurnTo(eventFriendsScreen->GetObject());
    eventFriendsScreen->FillData(entry, slot, [this] { ShowInfo(); });
}

bool UIMobileAgenda::Back() {
    if (agendaListBox->IsActive()) return false;
    if (eventFriendsScreen->IsActive())
        ShowInfo();
    else
        ShowList();
    return true;
}
