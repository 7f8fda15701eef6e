// One hair colour.
#pragma once
#include <cstdint>
#include <string>

#include "platform/scene/Component.h"

namespace platform {
class Button;
struct PointerEvent;
}  // namespace platform
namespace DAO {
struct Cloth_color;
}  // namespace DAO
class UIModaSetHairStyleColourPicker;

class UIModaWorkSpaceItemHairColour : public platform::Component {
public:
    platform::Ref<platform::Button> thisButton;
    std::int64_t GetColorId() const;  // -1: none
    void Init(UIModaSetHairStyleColourPicker& manager, const DAO::Cloth_color& colour, bool isAvailable,
              std::string requirement);
    void SetDefaultValues();
    void OnChosenColor();
    platform::Routine HidingRequireInfo();
    void OnPointerEnter(platform::PointerEvent& event) override;
    void OnPointerExit(platform::PointerEvent& event) override;
};
