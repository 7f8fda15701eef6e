#include "ui/fashion/album/UIModaOutfitListItem.h"

#include "data/tables/Cloth_color.h"
#include "data/tables/Moda_set.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Control.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/Stars.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaSeason.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/video/studio/CaratulaGenerator.h"

using namespace platform;

COMPONENT(UIModaOutfitListItem, _setName, _setImage, _brandImage, _firstStyleImage, _secondStyleImage,
          _firstSeasonImage, _secondSeasonImage, _setFirstColor, _setSecondColor, _starsImages)

static void ShowSign(Image& sign, std::shared_ptr<Picture> picture, std::string name) {
    sign.GetObject().SetActive(bool(picture));
    sign.picture = std::move(picture);
    sign.tooltip = std::move(name);
}
static void ShowColor(Panel& swatch, std::int64_t id) {
    swatch.GetObject().SetActive(id != ModaLibraryDAO::COLOR_NONE->Id);
    swatch.fill = ClothDAO::GetColorEngine(id);
    swatch.tooltip = ClothDAO::GetColorTip(ClothDAO::GetColor(id)->Name);
}

void UIModaOutfitListItem::Awake() {
    if (auto* const button = GetObject().GetComponent<Control>())
        Listen(button->clicked, [this] {
            const auto open = callback_;
            open();
        });
}

void UIModaOutfitListItem::Init(const DAO::Moda_set& set, std::function<void()> callback) {
    callback_ = std::move(callback);
    if (callback_) GetObject().name = set.Name;
    _setName->text = set.Name;
    const auto showStyle = [](Image& sign, std::int64_t id, bool isShown) {
        const auto style = ModaStyle(id);
        ShowSign(sign, isShown ? ModaLibraryDAO::GetStyleIcon(style) : nullptr,
                 ModaLibraryDAO::GetStyleName(style));
    };
    showStyle(*_firstStyleImage, set.Id_style1, true);
    showStyle(*_secondStyleImage, set.Id_style2, set.Id_style2 != int(ModaStyle::None));
    const auto showSeason = [](Image& sign, std::int64_t id) {
        const auto season = ModaSeason(id);
        ShowSign(sign, ModaLibraryDAO::getSeasonIcon(season), ModaLibraryDAO::getSeasonName(season));
    };
    showSeason(*_firstSeasonImage, set.Id_season1);
    showSeason(*_secondSeasonImage, set.Id_season2);
    ShowColor(*_setFirstColor, set.Id_color1);
    ShowColor(*_setSecondColor, set.Id_color2);
    ShowSign(*_brandImage, CompanyDAO::GetCompanyImage(set.Id_brand),
             CompanyDAO::GetCompanyName(set.Id_brand));
    _starsImages->count = set.Valoracion;

    shown_ = set.Id;
    _setImage->picture = std::shared_ptr<Picture>();
    CaratulaGenerator::Instance().GetCaratulaForSet(&set, [self = Ref(this), id = shown_](auto cover) {
        if (self && self->shown_ == id) self->_setImage->picture = std::move(cover);
    });
}
