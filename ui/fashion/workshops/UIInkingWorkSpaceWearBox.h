// One garment to dye.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
struct PointerEvent;
}  // namespace platform
namespace DAO {
struct Cloth_item;
}  // namespace DAO
class UIInkingWorkSpace;

class UIInkingWorkSpaceWearBox : public platform::Component {
public:
    void Init(UIInkingWorkSpace& parent, DAO::Cloth_item& cloth);
    void DefaultScreen();
    void OpenColourSelector();
    void ShowRequireInfo();
    platform::Routine HideRequireInfo();
    void OnPointerEnter(platform::PointerEvent& event) override;
    void OnPointerExit(platform::PointerEvent& event) override;
};
