// One friend who could come along.
#pragma once
#include <cstdint>

#include "platform/scene/Component.h"

class UIEventScreen;
class VidstarController;

class UIEventFriendBox : public platform::Component {
public:
    VidstarController* vidstar = nullptr;
    platform::Ref<UIEventScreen> uievent;
    platform::Routine Fill(std::int64_t vidstarId);
    void OnclickButtonAdd();
};
