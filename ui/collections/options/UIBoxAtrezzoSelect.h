// One backdrop to choose.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
struct PointerEvent;
}  // namespace platform
namespace DAO {
struct Moda_shop_data;
}  // namespace DAO
class UICollectionModaSetOptions;

class UIBoxAtrezzoSelect : public platform::Component {
public:
    const DAO::Moda_shop_data* atrezzo = nullptr;
    void Init(const DAO::Moda_shop_data& atrezzo, UICollectionModaSetOptions& uiBox, bool isSelected,
              int index);
    void prepareUI();
    void onClickAtrezzo();
    void setNotSelected();
    void ToggleAssignmentImage(bool active);
    void showAdecuation(int adecuacion);
    void OnPointerEnter(platform::PointerEvent& event) override;
};
