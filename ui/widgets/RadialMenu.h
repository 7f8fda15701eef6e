// A ring of options around a centre, steered with the stick.
#pragma once
#include <functional>
#include <string>
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Icon;
class Label;
class SceneObject;
class Widget;
}  // namespace platform
class RadialMenuOption;

class RadialMenu : public platform::Component {
public:
    // What the opener tells about each option; the id comes back through the callback.
    struct MenuOption {
        std::string icon, title;
        int id = 0;
    };
    using OnOptionSelected = std::function<void(int id)>;  // -1: cancelled
    platform::Ref<platform::Icon> centerImage;
    platform::Ref<platform::Label> titleSelection;
    platform::Ref<platform::SceneObject> menu, optionsContainer;
    // Instantiated once for each option, inside optionsContainer.
    std::string optionPrefab;
    platform::Ref<platform::Widget> arrow;
    float radius = 200;

    // The offset is in degrees and places the first option, counterclockwise from the right. An
    // empty list leaves the menu as it is.
    void showMenu(const std::vector<MenuOption>& options, OnOptionSelected selectCallback,
                  float angle_offset);
    void hideMenu();
    void OnCancel();
    void Start() override;
    void OnEnable() override;
    void Update() override;

private:
    OnOptionSelected callback;
    // True from showMenu until hideMenu; otherwise Update and OnCancel do nothing.
    bool active = false;
    // Both in radians, unlike the parameter of showMenu.
    float angle_interval = 0, angle_offset = 0;
    // In the order of the options, because Update uses the steps round the ring as an index.
    std::vector<platform::Ref<RadialMenuOption>> radial_options;
};
