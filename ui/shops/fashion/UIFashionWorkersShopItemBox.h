// One workbench on sale, with the colours or styles it brings.
#pragma once
#include <vector>

#include "platform/core/Math.h"
#include "ui/shops/UIGenericShopItemBox.h"

namespace DAO {
struct Moda_shop_data;
}

class UIFashionWorkersShopItemBox : public UIGenericShopItemBox {
public:
    const DAO::Moda_shop_data* product = nullptr;
    void ShowColors(const std::vector<platform::Colour>& colours);

    // ---- Set by its template.
    platform::Ref<platform::Tag> WorkshopSpecificationText;
    platform::Ref<platform::SceneObject> coloursBoxAnchors;
    std::string colourBoxItem;  // the template of one colour
};
