// One dye.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
struct PointerEvent;
}  // namespace platform
namespace DAO {
struct Cloth_color;
}  // namespace DAO
class UIInkingWorkSpaceColourPicker;

class UIInkingWorkSpaceItemColour : public platform::Component {
public:
    void Init(UIInkingWorkSpaceColourPicker& parent, const DAO::Cloth_color& colorBD, bool isColorAvailable);
    void DefaultScreen();
    void SetDyeColour();
    void ChosenColor();
    void ShowRequireInfo();
    platform::Routine HideRequireInfo();
    void OnPointerEnter(platform::PointerEvent& event) override;
    void OnPointerExit(platform::PointerEvent& event) override;
};
