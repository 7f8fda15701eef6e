// Somebody whom the player met at an event.
#pragma once
#include <cstdint>

#include "data/Link.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Vidstar;
}

class UICompleteEventFriendBox : public platform::Component {
public:
    void Fill(std::int64_t vidstar_id);
    void ButtonClick();  // their profile

    DAO::Link<DAO::Vidstar> vidstar;
};
