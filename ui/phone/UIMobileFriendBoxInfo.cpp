#include "ui/phone/UIMobileFriendBoxInfo.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIMobileFriendBoxInfo)

void UIMobileFriendBoxInfo::FillData(VidstarController& vidstar, DAO::Event* agendaEvent) {
    UNBUILT;
}
void UIMobileFriendBoxInfo::SetRelation() {
    UNBUILT;
}
void UIMobileFriendBoxInfo::FriendShipButtons() {
    UNBUILT;
}
void UIMobileFriendBoxInfo::OnButtonChatPressed() {
    UNBUILT;
}
void UIMobileFriendBoxInfo::OnButtonInvitePressed() {
    UNBUILT;
}
