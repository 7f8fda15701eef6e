// One friend: in the list of friends, or to be invited to an event.
#pragma once
#include <cstdint>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

class UIMobileAgendaBox;
class VidstarController;

class UIMobileFriendBox : public platform::Component {
public:
    VidstarController* vidstar = nullptr;
    platform::Routine Fill(int posButton, std::int64_t vidstarId, platform::Colour colour, bool inviteMode,
                           UIMobileAgendaBox* agendaBox);
    void ButtonViewPerfil();
    void ButtonViewChannel();
    void OnButtonInfoPressed();
    void OnButtonInvite();
};
