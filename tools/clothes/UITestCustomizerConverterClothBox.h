// One garment of the catalogue.
#pragma once
#include "data/Link.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Cloth_item;
}
class IUITestCustomizer;

class UITestCustomizerConverterClothBox : public platform::Component {
public:
    void Init(IUITestCustomizer& parent, DAO::Cloth_item& cloth);
    void RefreshUI();
    void SetSelected(bool selected);
    void Hide();
    bool IsHidden() const;

    DAO::Link<DAO::Cloth_item> cloth;
};
