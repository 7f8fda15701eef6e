// One hair style or beard.
#pragma once
#include <string>

#include "platform/scene/Component.h"

namespace platform {
class Button;
struct PointerEvent;
}  // namespace platform
namespace DAO {
struct Cloth_item;
}  // namespace DAO
class UIModaHairStyleWorkSpace;

class UIModaSetCreationHairItem : public platform::Component {
public:
    DAO::Cloth_item* HairData = nullptr;
    platform::Ref<platform::Button> thisButton;
    void Init(UIModaHairStyleWorkSpace& manager, DAO::Cloth_item& hair, bool isAvailable,
              std::string requirement);
    void SetDefaultValues();
    void OnChosenHair();
    void SelectHair(bool selected);
    platform::Routine HidingRequiredInfo();
    void OnPointerEnter(platform::PointerEvent& event) override;
    void OnPointerExit(platform::PointerEvent& event) override;
};
