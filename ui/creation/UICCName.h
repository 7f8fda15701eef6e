// The last step: the names of the Vidstar and of the channel, beside what was chosen before.
#pragma once
#include <string>

#include "platform/core/Event.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
class Field;
}  // namespace platform
class CharacterCreation;

class UICCName : public platform::Component {
public:
    static constexpr int nameMaxLength = 30, channelNameMaxLength = 50;

    void RefreshData();
    void OnPointerEnter(int nameFocus);  // 0: the name, 1: the channel
    void OnRandom();

    platform::Ref<CharacterCreation> cc;
    platform::Ref<platform::Field> inputText, inputChannelName;
    platform::Ref<platform::Button> buttonNext;

    using platform::Component::OnPointerEnter;
    void Update() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    int nameFocus = -1;
    std::string previousInputText, previousInputChannelName;
    platform::Subscription alt_;
};
