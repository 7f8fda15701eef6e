/*
 * Builds a ring of option objects and turns the direction of the stick into the nearest option,
 * which gets the focus. Opening the menu pauses the engine and hiding it resumes it. Pressing an
 * option reports its id and leaves hiding the menu to whoever opened it; a cancel hides the menu
 * itself and reports -1.
 */
#include "ui/widgets/RadialMenu.h"

#include <cmath>
#include <numbers>

#include "platform/input/VirtualInput.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "services/interface/Tutorial.h"
#include "simulation/engine/Engine.h"
#include "ui/framework/Hud.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/widgets/RadialMenuOption.h"

using namespace platform;

COMPONENT(RadialMenu, centerImage, titleSelection, menu, optionsContainer, optionPrefab, arrow, radius)

constexpr float fullTurn = 2 * std::numbers::pi_v<float>;

void RadialMenu::Start() {
    hideMenu();
}

void RadialMenu::showMenu(const std::vector<MenuOption>& options, OnOptionSelected selectCallback,
                          float offsetDegrees) {
    // An empty ring would have no angle between its options and nothing for Update to choose, so
    // the call changes nothing.
    if (options.empty()) return;
    for (const auto& option : radial_options)
        if (option) option->GetObject().Destroy();
    radial_options.clear();
    callback = std::move(selectCallback);
    // From degrees to radians: 90 becomes a quarter turn, about 1.57.
    angle_offset = offsetDegrees * fullTurn / 360;
    angle_interval = fullTurn / float(options.size());
    float angle = angle_offset;
    for (const MenuOption& option : options) {
        SceneObject& object = World::Get().Instantiate(optionPrefab, optionsContainer.Get());
        // Angle 0 lies to the right. After a quarter turn the offset is (0, -radius), which is
        // above the centre.
        object.NeedComponent<Widget>().offset =
            vec2(std::cos(angle), -std::sin(angle)) * radius;  // counterclockwise
        auto& entry = object.NeedComponent<RadialMenuOption>();
        entry.Init(option, [this](int id) {
            if (callback) callback(id);
        });
        radial_options.emplace_back(entry);
        angle += angle_interval;
    }
    menu->SetActive(true);
    active = true;
    if (const Ref<Engine> engine = Engine::Get()) engine->pause();
}

void RadialMenu::hideMenu() {
    // Clears the flag and remembers it in one step, so that hiding a menu that isn't open doesn't
    // resume an engine that something else has paused.
    const bool wasActive = std::exchange(active, false);
    menu->SetActive(false);
    if (const Ref<Engine> engine = Engine::Get(); engine && wasActive) engine->resume();
}

void RadialMenu::OnEnable() {
    ListenWhileEnabled(GamepadGUIController::cancelledInHouse, [this] { OnCancel(); });
}

void RadialMenu::OnCancel() {
    // While a tutorial runs, the menu can't be cancelled.
    if (!active || Tutorial::IsRunning()) return;
    // Hides first, so that the callback already finds the menu closed.
    hideMenu();
    if (callback) callback(-1);
}

// The stick points at an option.
void RadialMenu::Update() {
    if (!active) return;
    static const VirtualAxis horizontal("Horizontal"), vertical("Vertical");
    const vec2 stick(horizontal.Value(), vertical.Value());
    // With the stick less than halfway out the last choice stays, so letting go doesn't lose it.
    if (glm::length(stick) < .5f) return;
    const float angle = std::atan2(stick.y, stick.x);
    arrow->turn = -angle * 360 / fullTurn;
    const float steps = std::round((angle - angle_offset) / angle_interval);
    const auto count = int(radial_options.size());
    // The angle may be negative, and % keeps the sign. With four options and no offset, pointing
    // down is -90 degrees, so steps is -1; -1 % 4 is -1, and adding 4 gives option 3, the last
    // one.
    const RadialMenuOption& chosen = *radial_options[std::size_t((int(steps) % count + count) % count)];
    Focus::Set(chosen.button.Get());
    centerImage->icon = chosen.data.icon;
    titleSelection->text = chosen.data.title;
}
