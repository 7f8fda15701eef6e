// Two directions of which one is chosen: rising or falling.
#pragma once
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "platform/ui/Style.h"

namespace platform {
class Label;
class SceneObject;
}  // namespace platform

class CustomToggle : public platform::Component {
public:
    std::vector<platform::Ref<platform::SceneObject>> checkmarks;
    std::vector<platform::Ref<platform::Label>> labels;
    platform::Tone colorLabelDefault, colorLabelDisabled, colorLabelActive;

    int Direction() const { return _direction; }  // -1 or 1
    void SetDirection(int direction);
    bool Interactable() const { return _interactable; }
    void SetInteractable(bool on);
    int DirectionInteractable() const { return _directionInteractable; }  // 0: both; else held at that one
    void SetDirectionInteractable(int direction);
    void OnButtonPress();
    void RecalculateVisuals();
    void Awake() override;

private:
    int _direction = -1, _directionInteractable = 0;
    bool _interactable = true;
};
