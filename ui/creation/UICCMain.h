// The way to a new game: appearance, nature, channel, names. Nothing is stored before the end.
#pragma once
#include <string>
#include <vector>

#include "platform/core/Enum.h"
#include "platform/scene/Component.h"
#include "simulation/channel/ChannelType.h"

namespace platform {
class Button;
class Field;
class Panel;
enum class ButtonKind : int;
}  // namespace platform
class CharacterCreation;
class UIBackToMenu;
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
    void ChangeSection(int by);
    void ShowAlert();  // the cancel key: goes one page back, or calls Leave on the first page
    void Leave();      // asks whether to go back to the menu
    void StartGame();
    void generateRandomName();
    void generateRandomChannel();

    platform::Ref<CharacterCreation> cc;
    platform::Ref<UICCEditor> uiEditor;
    platform::Ref<UICCPersonality> uiPersonality;
    platform::Ref<UICCCanales> uiChannels;
    platform::Ref<UICCName> uiName;
    platform::Ref<UIBackToMenu> alertPanel;
    platform::Ref<platform::Field> inputName, inputChannel;
    platform::Ref<platform::Button> buttonBack, buttonNext;  // buttonNext: of all steps
    std::vector<platform::Ref<platform::Panel>> steps;       // a sign for each step but the last
    STATE state = STATE::EDITOR;

    void Start() override;
    void OnDestroy() override;

private:
    platform::SceneObject& PanelOf(STATE step) const;
    void ShowSteps();
    void Ask(const std::string& question, void (UICCMain::*accepted)(), platform::ButtonKind yes);

    void GoToMenu();

    bool backToMainPressed = false, finish = false;
    std::string drawnName_, drawnChannel_;
    int drawnForSex_ = -1;
    ChannelType drawnForType_ = ChannelType::Undefined;
};
