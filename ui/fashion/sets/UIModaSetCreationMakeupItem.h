// One make-up to choose.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
struct PointerEvent;
}  // namespace platform
namespace DAO {
struct Moda_makeup_data;
}  // namespace DAO
class UIModaSetCreationMakeup;

class UIModaSetCreationMakeupItem : public platform::Component {
public:
    // Null until something sets it. It points to a const row, so the make-up can't be changed
    // through this item, and with no destructor declared the item doesn't free it.
    const DAO::Moda_makeup_data* makeup = nullptr;
    void Init(UIModaSetCreationMakeup& panel, const DAO::Moda_makeup_data& makeup);
    void SelectItem();
    void MarkAsSelected(bool state);
    bool Visible() const;
    void Hide();
    void OnPointerEnter(platform::PointerEvent& event) override;
    void OnPointerExit(platform::PointerEvent& event) override;
};
