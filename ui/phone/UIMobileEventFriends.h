// Chooses whom to take along to an event.
#pragma once
#include <cstdint>
#include <memory>
#include <string>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Picture;
}  // namespace platform
class UIMobileAgendaBox;
class UIMobileFriendBox;

class UIMobileEventFriends : public platform::Component {
public:
    void FillData(std::int64_t eventId, int slot, std::shared_ptr<platform::Picture> icon, std::string title,
                  std::string subtitle, std::string day, platform::Colour colour,
                  UIMobileAgendaBox& agendaBox);
    UIMobileFriendBox* GetFriendBox(int i);
    void OnCloseFriends();
};
