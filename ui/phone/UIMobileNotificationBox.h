// One notification on the phone.
#pragma once
#include <string>

#include "platform/scene/Component.h"
#include "ui/notifications/UINotification.h"

enum class EFriendRelation : int;

class UIMobileNotificationBox : public platform::Component {
public:
    void Fill(std::string title, std::string description, UINotification::EType type,
              EFriendRelation fromRelation, EFriendRelation toRelation, float waitTime, bool goodComment,
              UINotification::eventcolor colour);
};
