// The way to a new game: appearance, personality, channel, names. Nothing is stored before the end.
#pragma once
#include <vector>

#include "platform/core/Enum.h"
#include "platform/core/Event.h"
#include "platform/scene/Component.h"

namespace platform {
class Field;
}  // namespace platform
class CharacterCreation;
class UICCCanales;
class UICCEditor;
class UICCName;
class UICCPersonality;

class UICCMain : public platform::Component {
public:
    ENUM_IN_CLASS(STATE, int, EDITOR, PERSONALITY, CHANNELS, NAME)

    void ChangeState(STATE newState);
    void OnButtonNext();
    void OnButtonPrevious();
    void ShowAlert();  // the cancel key
    void StartGame();
    void generateRandomName();
    void generateRandomChannel();

    platform::Ref<CharacterCreation> cc;
    platform::Ref<UICCEditor> uiEditor;
    platform::Ref<UICCPersonality> uiPersonality;
    platform::Ref<UICCCanales> uiChannels;
    platform::Ref<UICCName> uiName;
    platform::Ref<platform::Field> inputName, inputChannel;
    STATE state = STATE::EDITOR;

    void Start() override;
    void OnDestroy() override;

private:
    bool backToMainPressed = false, finish = false;
    std::vector<platform::Subscription> heard_;
};
