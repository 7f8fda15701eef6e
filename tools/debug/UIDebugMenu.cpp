// The panels of the developers' menu. What its buttons do: DebugActions.cpp.
#include "tools/debug/UIDebugMenu.h"

#include "characters/camera/MousePick.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "services/interface/Tutorial.h"
#include "ui/hud/HudRules.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

COMPONENT(UIDebugMenu, panelCheats, panelStatistics, panelEmpty, textFPS)

Ref<UIDebugMenu> UIDebugMenu::instance;

void UIDebugMenu::Awake() {
    if (instance) return GetObject().Destroy();
    instance = this;
    for (const auto& panel : {panelCheats, panelStatistics, panelEmpty}) panel->SetActive(false);
    for (Button* const button : panelCheats->FindComponents<Button>())
        heard_.push_back(button->clicked.Subscribe([this, name = button->GetObject().name] { Do(name); }));
}

// Buttons are named as what they do, with a number behind it if that needs one: "OnHunger 1".
void UIDebugMenu::Do(std::string_view name) {
    using Me = UIDebugMenu;
    static const std::map<std::string_view, void (Me::*)()> actions{
        {"OnAddXP", &Me::OnAddXP},
        {"OnAddMoney", &Me::OnAddMoney},
        {"OnTalents", &Me::OnTalents},
        {"OnCancelOrders", &Me::OnCancelOrders},
        {"OnmodAddSubs", &Me::OnmodAddSubs},
        {"OnContextStats", &Me::OnContextStats},
        {"OnPublishStats", &Me::OnPublishStats},
        {"OnExposureStats", &Me::OnExposureStats},
        {"OnGenerate200Recipes", &Me::OnGenerate200Recipes},
        {"OnTalk", &Me::OnTalk},
        {"OnPC30", &Me::OnPC30}};
    static const std::map<std::string_view, void (Me::*)(int)> numbered{
        {"OnSpeed", &Me::OnSpeed}, {"OnHunger", &Me::OnHunger}, {"OnEnergy", &Me::OnEnergy}};
    if (!HudRules::RunningGame()) return;
    const std::vector<std::string_view> words = Words(name);
    if (words.size() == 1) return (this->*actions.at(words[0]))();
    (this->*numbered.at(words[0]))(std::stoi(std::string(words[1])));
}

// ---- The panels come and go

void UIDebugMenu::OnEnable() {
    keys_.push_back(InputEventManager::OnDebug10.Subscribe([this] { OnDebug10(); }));
    keys_.push_back(InputEventManager::OnDebug11.Subscribe([this] { OnDebug11(); }));
    keys_.push_back(InputEventManager::OnDebug12.Subscribe([this] { OnDebug12(); }));
}
void UIDebugMenu::OnDisable() {
    keys_.clear();
}

bool UIDebugMenu::Toggle(SceneObject& panel) {
    if (!HudRules::OpenGame()) return false;
    const bool opens = !panel.IsActiveSelf();
    if (opens && (!debug_gui || Tutorial::IsRunning())) return false;
    panel.SetActive(opens);
    return true;
}
void UIDebugMenu::OnDebug10() {
    Toggle(*panelStatistics);
}
void UIDebugMenu::OnDebug11() {
    const auto& navigator = GamepadGUIController::instance;
    if (!Toggle(*panelCheats)) return;
    MousePick::isDebugMenuOpen = panelCheats->IsActiveSelf();
    if (!navigator) return;
    panelCheats->IsActiveSelf() ? navigator->StartPanel(panelCheats.Get())
                                : navigator->EndPanel(panelCheats.Get());
}
void UIDebugMenu::OnDebug12() {
    Toggle(*panelEmpty);
}

void UIDebugMenu::Update() {
    if (!panelStatistics->IsActiveSelf()) return;
    frames_.Count(Time::Delta());
    textFPS->text = Join(frames_.average, " frames a second");
}
