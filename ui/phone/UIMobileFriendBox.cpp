#include "ui/phone/UIMobileFriendBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIMobileFriendBox)

platform::Routine UIMobileFriendBox::Fill(int posButton, std::int64_t vidstarId, platform::Colour colour,
                                          bool inviteMode, UIMobileAgendaBox* agendaBox) {
    UNBUILT;
    co_return;
}
void UIMobileFriendBox::ButtonViewPerfil() {
    UNBUILT;
}
void UIMobileFriendBox::ButtonViewChannel() {
    UNBUILT;
}
void UIMobileFriendBox::OnButtonInfoPressed() {
    UNBUILT;
}
void UIMobileFriendBox::OnButtonInvite() {
    UNBUILT;
}
