// A friend's profile on the phone.
#pragma once
#include "platform/scene/Component.h"

namespace DAO {
struct Event;
}  // namespace DAO
class VidstarController;

class UIMobileFriendBoxInfo : public platform::Component {
public:
    void FillData(VidstarController& vidstar, DAO::Event* agendaEvent = nullptr);
    void SetRelation();
    void FriendShipButtons();
    void OnButtonChatPressed();
    void OnButtonInvitePressed();
};
