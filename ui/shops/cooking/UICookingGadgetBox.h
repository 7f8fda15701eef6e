// A kitchen tool for sale.
#pragma once
#include <vector>

#include "ui/shops/UIGenericShopItemBox.h"

namespace DAO {
struct Cocina_utensilio_data;
}  // namespace DAO

class UICookingGadgetBox : public UIGenericShopItemBox {
public:
    void Fill(const DAO::Cocina_utensilio_data& utensilio);
    void ShowOwnership();  // of the tool that it was filled with

    // ---- Set by its template. `skillsGO` are the places for what it teaches: an icon and a number.
    platform::Ref<platform::Image> useImage;
    std::vector<platform::Ref<platform::SceneObject>> skillsGO;
    std::vector<platform::Ref<platform::Image>> skillsImages;
    std::vector<platform::Ref<platform::Label>> skillsBonus;

private:
    const DAO::Cocina_utensilio_data* tool_ = nullptr;
};
