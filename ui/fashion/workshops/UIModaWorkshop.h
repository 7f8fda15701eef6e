// The drawing desk and the workbenches on it: what each can do, and where there is room for another.
#pragma once
#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Image;
class Label;
class Stars;
}  // namespace platform
namespace DAO {
struct Moda_shop_data;
}
class UIModaWorkShopSlots;

class UIModaWorkshop : public UIWindowScreen {
public:
    void FillData() override;

    // ---- For its places.
    void OnClickImproveOrBuy();
    void Sell(const DAO::Moda_shop_data& workshop);

    // ---- Set by its template. The first place is the sewing machine's.
    platform::Ref<platform::Label> deskName;
    platform::Ref<platform::Image> deskImage;
    platform::Ref<platform::Stars> starScores;
    std::vector<platform::Ref<UIModaWorkShopSlots>> slots;
};
