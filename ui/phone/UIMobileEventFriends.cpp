#include "ui/phone/UIMobileEventFriends.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIMobileEventFriends)

void UIMobileEventFriends::FillData(std::int64_t eventId, int slot, std::shared_ptr<platform::Picture> icon,
                                    std::string title, std::string subtitle, std::string day,
                                    platform::Colour colour, UIMobileAgendaBox& agendaBox) {
    UNBUILT;
}
UIMobileFriendBox* UIMobileEventFriends::GetFriendBox(int i) {
    return UNBUILT;
}
void UIMobileEventFriends::OnCloseFriends() {
    UNBUILT;
}
