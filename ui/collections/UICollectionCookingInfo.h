// A recipe on the shelf. One that the player invented shows what is in it.
#pragma once
#include "ui/collections/UICollectionItemBox.h"

namespace platform {
class Panel;
}

class UICollectionCookingInfo : public UICollectionItemBox {
public:
    // ---- Set by its template.
    platform::Ref<platform::Image> gastronomia;
    platform::Ref<platform::Label> textGastronomia, nameText;
    platform::Ref<platform::Panel> gastronomiaFondo;    // has the cuisine's colour
    platform::Ref<platform::SceneObject> ingredientes;  // a place for each of the four

protected:
    void ShowItem() override;
    void InitializePhoto(CoverReceiver show) override;
    void Refresh() override;
    SellType GetSellType() const override { return SellType::Receta; }
};
