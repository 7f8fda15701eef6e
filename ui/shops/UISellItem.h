// Asks whether to sell something for a quarter of its price. Say before it opens what:
//     Ui::ShowScreen(ThingToSell{SellType::Song, song.Id, cover});
#pragma once
#include <optional>

#include "simulation/shops/Resale.h"
#include "ui/framework/UIWindowScreen.h"

namespace platform {
class Image;
class Label;
}  // namespace platform

class UISellItem : public UIWindowScreen {
public:
    void FillData() override;
    void OnButtonClose() override;  // back to the shelf that the thing is from
    void ButtonConfirmSell();

    // ---- Set by its template.
    platform::Ref<platform::Label> textSell, reward, initialCost;
    platform::Ref<platform::Image> sellPhoto, sellLogo;
    platform::Ref<platform::Button> sellButton;

    void Awake() override;

private:
    std::optional<Resale> sale_;
};
