// One row of the friends screen.
#pragma once
#include <cstdint>

#include "platform/scene/Component.h"

class UIFriendElement : public platform::Component {
public:
    std::int64_t id = -1;
    void Fill(std::int64_t vidstarId, int pos);
    void OnButtonChatPressed();
};
