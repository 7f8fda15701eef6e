#include "ui/phone/UIMobileEventFriends.h"

#include "data/DAOExcel.h"
#include "data/tables/Event.h"
#include "data/tables/Friend_data.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/VirtualList.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/channel/EventBooking.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/phone/UIMobileAgendaBoxList.h"
#include "ui/phone/UIMobileFriendBox.h"

using namespace platform;
using DAO::DAOExcel;

COMPONENT(UIMobileEventFriends, header, friendsParent, textNoFriends)

void UIMobileEventFriends::FillData(const DAO::Agenda& entry, int slot, std::function<void()> invited) {
    const DAO::Event* event = Engine::Get()->agendaDAO->EventOf(entry);
    if (!event) return invited();
    header->Init(entry);
    std::vector<Ref<VidstarController>> candidates;
    for (const DAO::Friend_data* row : EventBooking::CandidatesFor(*event))
        if (const auto person = VidstarDAO::GetVidstarController(row->Vidstar)) candidates.push_back(person);
    Show(textNoFriends, candidates.empty());
    const auto invite = [id = std::int64_t(event->Id), slot, invited](VidstarController& chosen) {
        if (DAO::Event* booked = DAOExcel::Event->getByid(id))
            EventBooking::Invite(*booked, slot, chosen.GetID());
        invited();
    };
    friendsParent->ScrollTo(0);
    friendsParent->Show(int(candidates.size()), [candidates, invite](int index, SceneObject& row) {
        row.NeedComponent<UIMobileFriendBox>().Fill(*candidates[std::size_t(index)], invite);
    });
    GamepadGUIController::instance->ResetPanel();
}
