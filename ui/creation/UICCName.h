// The last step: the names of the Vidstar and of the channel, under what was chosen before.
#pragma once
#include <string>

#include "platform/core/Event.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
class Field;
class ListRow;
}  // namespace platform
class CharacterCreation;
class UICCMain;

class UICCName : public platform::Component {
public:
    static constexpr std::size_t nameMaxLength = 30, channelNameMaxLength = 50;

    void RefreshData();
    void OnRandom();  // another name where the focus is, if it is at one

    platform::Ref<CharacterCreation> cc;
    platform::Ref<UICCMain> main;
    platform::Ref<platform::Field> inputText, inputChannelName;
    platform::Ref<platform::Button> buttonNext, randomName, randomChannel;
    platform::Ref<platform::SceneObject> nameKey, channelKey;  // say which button does that
    platform::Ref<platform::ListRow> channelType, perkType;

    void Awake() override;
    void Update() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    bool IsAtName() const;
    bool IsAtChannel() const;

    std::string previousInputText, previousInputChannelName;
};
