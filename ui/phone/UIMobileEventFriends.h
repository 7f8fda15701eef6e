// Chooses whom to take along to an event.
#pragma once
#include <functional>

#include "platform/scene/Component.h"

namespace platform {
class VirtualList;
}
namespace DAO {
struct Agenda;
}
class UIMobileAgendaBoxList;

class UIMobileEventFriends : public platform::Component {
public:
    void FillData(const DAO::Agenda& entry, int slot, std::function<void()> invited);

    // ---- Set by its template.
    platform::Ref<UIMobileAgendaBoxList> header;
    platform::Ref<platform::VirtualList> friendsParent;
    platform::Ref<platform::SceneObject> textNoFriends;
};
