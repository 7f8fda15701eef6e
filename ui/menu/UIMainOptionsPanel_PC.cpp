#include "ui/menu/UIMainOptionsPanel_PC.h"

#include "platform/render/Screen.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/DropDown.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Slider.h"
#include "platform/ui/widgets/Switch.h"
#include "services/settings/GameSettings.h"
#include "services/texts/LocaleManager.h"
#include "ui/framework/UILoading.h"
#include "ui/input/InputEventManager.h"
#include "ui/menu/UIMainGameOptions.h"

using namespace platform;

COMPONENT(UIMainOptionsPanel_PC, dropResolution, sliderGraphics, qualityName, toggleFullscreen,
          toggleInputKeyboard, toggleInputGamepad)

void UIMainOptionsPanel_PC::Init(UIMainGameOptions& options) {
    parent = options;
    changes_.clear();

    allResolutons.clear();
    std::vector<DropDown::Entry> names;
    int chosen = -1;
    const ivec2 now =
        Screen::IsFullScreen() ? ivec2(GameSettings::i_ResWidth, GameSettings::i_ResHeight) : Screen::Size();
    for (const ivec2 size : Screen::Resolutions(now)) {
        // List each size only once.
        if (std::ranges::find(allResolutons, size) != allResolutons.end()) continue;
        if (size == now) chosen = int(names.size());
        allResolutons.push_back(size);
        names.push_back({.text = Join(size.x, "x", size.y)});
    }
    dropResolution->SetOptions(std::move(names));
    dropResolution->chosen = chosen < 0 ? int(allResolutons.size()) - 1 : chosen;
    changes_.push_back(dropResolution->picked.Subscribe([this](int index) { OnResolutionChange(index); }));

    sliderGraphics->value = float(GameSettings::graphics_quality);
    ShowQuality();
    changes_.push_back(sliderGraphics->moved.Subscribe([this](float value) { OnQualityChange(value); }));
    toggleFullscreen->on = GameSettings::b_FullScreen;
    changes_.push_back(toggleFullscreen->switched.Subscribe([this](bool on) { OnFullScreenChange(on); }));

    if (!toggleInputKeyboard || !toggleInputGamepad) return;
    _currentlyGamepad = InputEventManager::IsGamePadControlled;
    toggleInputKeyboard->on = !_currentlyGamepad;
    toggleInputGamepad->on = _currentlyGamepad;
    toggleInputGamepad->interactable = InputEventManager::HasGamepadAvailable();
    changes_.push_back(
        toggleInputKeyboard->switched.Subscribe([this](bool on) { OnSelectInputKeyboard(on); }));
    changes_.push_back(toggleInputGamepad->switched.Subscribe([this](bool on) { OnSelectInputGamepad(on); }));
}

// ---- Graphics. The loading screen applies them, because this page may close before that is done.

void UIMainOptionsPanel_PC::ApplyGraphics() {
    GameSettings::SaveGraphicsSettings();
    UILoading::instance().StartRoutine(GameSettings::ApplyGraphicsSettings());
}

void UIMainOptionsPanel_PC::OnResolutionChange(int index) {
    GameSettings::i_ResWidth = allResolutons.at(index).x;
    GameSettings::i_ResHeight = allResolutons.at(index).y;
    GameSettings::isSizeNew = true;
    ApplyGraphics();
}
void UIMainOptionsPanel_PC::OnQualityChange(float value) {
    GameSettings::graphics_quality = int(value);
    ShowQuality();
    ApplyGraphics();
}
void UIMainOptionsPanel_PC::ShowQuality() {
    if (qualityName)
        qualityName->text = LocaleManager::getLiteral(Join("_menu_quality_", GameSettings::graphics_quality));
}
void UIMainOptionsPanel_PC::OnFullScreenChange(bool flag) {
    GameSettings::b_FullScreen = flag;
    ApplyGraphics();
}

// ---- Keyboard or gamepad

void UIMainOptionsPanel_PC::OnSelectInputKeyboard(bool flag) {
    if (flag && _currentlyGamepad) PlayWith(false);
}
void UIMainOptionsPanel_PC::OnSelectInputGamepad(bool flag) {
    if (flag && !_currentlyGamepad) PlayWith(true);
}
void UIMainOptionsPanel_PC::PlayWith(bool gamepad) {
    parent->cReloadGame([gamepad] {
        InputEventManager::ChangeGamepadControl(gamepad, true);
        InputEventManager::ConfigureInputFirstExecution();
    });
}
