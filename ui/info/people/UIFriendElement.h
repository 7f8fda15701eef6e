// One row of the friends screen.
#pragma once
#include <cstdint>

#include "platform/scene/Component.h"

namespace platform {
class Button;
class Label;
class Portrait;
class ProgressBar;
class Tag;
}  // namespace platform

class UIFriendElement : public platform::Component {
public:
    void Awake() override;
    void Fill(std::int64_t vidstarId, int pos);
    void OnButtonChatPressed();

    std::int64_t id = -1;
    platform::Ref<platform::Button> goButtonChat;
    platform::Ref<platform::Portrait> imageFace;
    platform::Ref<platform::Label> textNum, textName, textRol;
    platform::Ref<platform::Tag> textLevel, textRelation;
    platform::Ref<platform::ProgressBar> friendBar;
};
