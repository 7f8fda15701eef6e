// The panels of the developers' menu. What its buttons do: DebugActions.cpp.
#include "tools/debug/UIDebugMenu.h"

#include "characters/camera/MousePick.h"
#include "platform/core/Text.h"
#include "platform/core/Time.h"
#include "platform/input/VirtualInput.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "ui/hud/HudRules.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

COMPONENT(UIDebugMenu, panelCheats, panelStatistics, panelEmpty, textFPS)

Ref<UIDebugMenu> UIDebugMenu::instance;

void UIDebugMenu::Awake() {
    // The first menu stays the one instance; a later one removes itself before it hides panels or
    // subscribes to anything.
    if (instance) return GetObject().Destroy();
    instance = this;
    for (const auto& panel : {panelCheats, panelStatistics, panelEmpty}) panel->SetActive(false);
    // The name is copied into the handler when the menu awakes, so renaming a button afterwards
    // doesn't change what it calls. The subscriptions are kept in heard_, as long as the menu
    // lives.
    for (Button* const button : panelCheats->FindComponents<Button>())
        heard_.push_back(button->clicked.Subscribe([this, name = button->GetObject().name] { Do(name); }));
    // A new scene starts with the cheats closed. Going through ShowCheats also resets the mouse
    // flag and the gamepad's panel.
    Listen(World::Get().sceneLoaded, [this](const std::string&) { ShowCheats(false); });
}

// The name of a button says which function it calls. A number may follow, as in "OnHunger 1".
void UIDebugMenu::Do(std::string_view name) {
    using Me = UIDebugMenu;
    // A new button needs an entry here under its exact name, or in the map below if it takes a
    // number: at throws std::out_of_range for a name it doesn't hold.
    static const std::map<std::string_view, void (Me::*)()> actions{
        {"OnAddMoney", &Me::OnAddMoney},
        {"OnAddXP", &Me::OnAddXP},
        {"OnTalents", &Me::OnTalents},
        {"OnCancelOrders", &Me::OnCancelOrders},
        {"OnmodAddSubs", &Me::OnmodAddSubs},
        {"OnContextStats", &Me::OnContextStats},
        {"OnPublishStats", &Me::OnPublishStats},
        {"OnExposureStats", &Me::OnExposureStats},
        {"OnStory", &Me::OnStory},
        {"OnGeneraCancion", &Me::OnGeneraCancion},
        {"OnGenerate200Recipes", &Me::OnGenerate200Recipes},
        {"OnLifeObjective", &Me::OnLifeObjective},
        {"OnCasa", &Me::OnCasa},
        {"OnMiniHistoria", &Me::OnMiniHistoria},
        {"OnTutoDeco", &Me::OnTutoDeco},
        {"OnInvParty", &Me::OnInvParty},
        {"OnTalk", &Me::OnTalk},
        {"OnEngageSomeone", &Me::OnEngageSomeone},
        {"OnColaborator", &Me::OnColaborator},
        {"OnArrow", &Me::OnArrow},
        {"OnPC30", &Me::OnPC30},
        {"OnEvento", &Me::OnEvento},
        {"OnAgendaCine", &Me::OnAgendaCine},
        {"OnBarco", &Me::OnBarco},
        {"OnCine", &Me::OnCine},
        {"OnDisco", &Me::OnDisco},
        {"OnActes", &Me::OnActes},
        {"OnModaStudio", &Me::OnModaStudio},
        {"OnEndDesafioCocina", &Me::OnEndDesafioCocina}};
    static const std::map<std::string_view, void (Me::*)(int)> numbered{
        {"OnSpeed", &Me::OnSpeed},
        {"OnHunger", &Me::OnHunger},
        {"OnEnergy", &Me::OnEnergy},
        {"OnFeria", &Me::OnFeria},
        {"OnRestaurante", &Me::OnRestaurante},
        {"OnConcierto", &Me::OnConcierto},
        {"OnMyConcert", &Me::OnMyConcert},
        {"OnGotoPasarela", &Me::OnGotoPasarela}};
    // Many of the actions use the engine without a check, so none is called unless a game is
    // running.
    if (!HudRules::RunningGame()) return;
    const std::vector<std::string_view> words = Words(name);
    // One word calls a plain action. "OnGotoPasarela 3" has two, so the second becomes the number
    // 3 and OnGotoPasarela(3) is called.
    if (words.size() == 1) return (this->*actions.at(words[0]))();
    (this->*numbered.at(words[0]))(std::stoi(std::string(words[1])));
}

// ---- Opening and closing the panels

void UIDebugMenu::OnEnable() {
    keys_.push_back(InputEventManager::OnDebug10.Subscribe([this] { OnDebug10(); }));
    keys_.push_back(InputEventManager::OnDebug11.Subscribe([this] { OnDebug11(); }));
    keys_.push_back(InputEventManager::OnDebug12.Subscribe([this] { OnDebug12(); }));
}
void UIDebugMenu::OnDisable() {
    // Dropping the subscriptions ends them. If they stayed, enabling the menu again would add a
    // second set, and one key press would toggle a panel twice.
    keys_.clear();
}

// Clearing debug_gui keeps panels from being opened, but doesn't close an open one, so all three
// are closed here as well.
void UIDebugMenu::Lock() {
    debug_gui = false;
    ShowCheats(false);
    for (const auto& panel : {panelStatistics, panelEmpty}) panel->SetActive(false);
}

// An open panel may be closed even during a tutorial or after Lock, as long as a game is open.
// Opening one also needs debug_gui and no running tutorial.
bool UIDebugMenu::MayToggle(SceneObject& panel) const {
    if (!HudRules::OpenGame()) return false;
    return panel.IsActiveSelf() || (debug_gui && !Tutorial::IsRunning());
}
void UIDebugMenu::OnDebug10() {
    if (MayToggle(*panelStatistics)) panelStatistics->SetActive(!panelStatistics->IsActiveSelf());
}
void UIDebugMenu::OnDebug11() {
    if (MayToggle(*panelCheats) && Ui::Exists()) ShowCheats(!panelCheats->IsActiveSelf());
}
void UIDebugMenu::OnDebug12() {
    if (MayToggle(*panelEmpty)) panelEmpty->SetActive(!panelEmpty->IsActiveSelf());
}
void UIDebugMenu::ShowCheats(bool shown) {
    // Nothing happens when the state is already right, so StartPanel and EndPanel aren't called
    // twice in a row for the same state. The call after a scene has loaded often finds the panel
    // closed already.
    if (panelCheats->IsActiveSelf() == shown) return;
    panelCheats->SetActive(shown);
    MousePick::isDebugMenuOpen = shown;
    // The navigator gets OnDebug11 as its callback, so a call from it passes the same checks as
    // the key.
    if (const auto& navigator = GamepadGUIController::instance)
        shown ? navigator->StartPanel(panelCheats.Get(), [this] { OnDebug11(); })
              : navigator->EndPanel(panelCheats.Get());
}

void UIDebugMenu::Update() {
    // Frames are counted only while the figures are shown. The average is renewed about once a
    // second, so it reads 0 until the first second has been counted.
    if (!panelStatistics->IsActiveSelf()) return;
    frames_.Count(Time::Delta());
    static const VirtualAxis leftTrigger("L2PS4"), rightTrigger("R2PS4"), triggers("R2");
    const float left = leftTrigger.Value(), right = rightTrigger.Value();
    textFPS->text = Join("FPS Avarage: ", frames_.average, "\n", left, " / ", right, " / ", left + right,
                         "\n", triggers.Value());
}
