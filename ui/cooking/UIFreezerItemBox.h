// One kind of food, and what eating it does.
#pragma once
#include "platform/core/Event.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
class Image;
class Label;
class ProgressBar;
}  // namespace platform
namespace DAO {
struct Food_data;
}

class UIFreezerItemBox : public platform::Component {
public:
    void Init(const DAO::Food_data& data, int quantity);
    void OnEatButton();

    // Points at the row given to Init, without a copy; null until then.
    const DAO::Food_data* food = nullptr;

    // ---- Set by its template.
    platform::Ref<platform::Image> itemImg;
    platform::Ref<platform::Label> title, num, addHungryText, addEnergyText;
    platform::Ref<platform::Button> btn;
    platform::Ref<platform::ProgressBar> currentHungrySlider, addHungrySlider, currentEnergySlider,
        addEnergySlider;
    // Shown only for food with an energy reward above 0.
    platform::Ref<platform::SceneObject> energyGo;

private:
    // Ties the button's click to this box. The handler captures this, so it must not be called
    // once the box is gone.
    platform::Subscription eaten_;
};
