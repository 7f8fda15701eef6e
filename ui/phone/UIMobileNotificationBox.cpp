#include "ui/phone/UIMobileNotificationBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIMobileNotificationBox)

void UIMobileNotificationBox::Fill(std::string title, std::string description, UINotification::EType type,
                                   EFriendRelation fromRelation, EFriendRelation toRelation, float waitTime,
                                   bool goodComment, UINotification::eventcolor colour) {
    UNBUILT;
}
