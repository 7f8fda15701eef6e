// What is planned next; a click opens the details of an event or exam, and from there one picks friends.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class VirtualList;
}
namespace DAO {
struct Agenda;
}
class UIMobileAgendaBox;
class UIMobileEventFriends;

class UIMobileAgenda : public platform::Component {
public:
    void Show();
    void ShowList();
    void ShowInfo(const DAO::Agenda& entry);
    void ShowInfo();  // again
    void ChooseFriend(const DAO::Agenda& entry, int slot);
    bool Back();  // false on the list

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> agendaListBox, noEntries;
    platform::Ref<platform::VirtualList> agendaContainer;
    platform::Ref<UIMobileAgendaBox> uiMobileAgendaInfoBox;
    platform::Ref<UIMobileEventFriends> eventFriendsScreen;

private:
    void TurnTo(const platform::SceneObject& face);
};
