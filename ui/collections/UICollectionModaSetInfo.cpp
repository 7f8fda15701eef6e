#include "ui/collections/UICollectionModaSetInfo.h"

#include "data/tables/Cloth_color.h"
#include "data/tables/Moda_set.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/Stars.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/shops/Resale.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaSeason.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/video/makers/VideoMakerModa.h"
#include "simulation/video/studio/CaratulaGenerator.h"
#include "ui/collections/UICollectionModaSet.h"
#include "ui/widgets/Heat.h"

using namespace platform;
using Outfits = ModaLibraryDAO;

COMPONENT_FROM(UICollectionModaSetInfo, UICollectionItemBox, title, marcaImg, styles, colours, seasons)

static void ShowSign(SceneObject& place, std::shared_ptr<Picture> picture, std::string name) {
    place.SetActive(bool(picture));
    auto& image = place.NeedComponent<Image>();
    image.picture = std::move(picture);
    image.tooltip = std::move(name);
}
static void ShowColour(SceneObject& place, std::int64_t id) {
    const auto colour = ClothDAO::GetColor(id);
    place.SetActive(id > 0 && colour && colour != Outfits::COLOR_NONE);
    if (!colour) return;
    auto& swatch = place.NeedComponent<Panel>();
    swatch.fill = ClothDAO::GetColorEngine(id);
    swatch.tooltip = ClothDAO::GetColorTip(colour->Name);
}

void UICollectionModaSetInfo::ShowItem() {
    const DAO::Moda_set& outfit = *Outfits::GetModaSetForId(GetItemId());
    if (HasButtons()) GetObject().name = outfit.Name;
    title->text = outfit.Name;
    stars->count = float(Outfits::GetNumStarsRating(std::int64_t(outfit.Valoracion)));
    for (std::size_t i = 0; i < 2; ++i) {
        const auto style = ModaStyle(int(i ? outfit.Id_style2 : outfit.Id_style1));
        const auto season = ModaSeason(int(i ? outfit.Id_season2 : outfit.Id_season1));
        ShowSign(*styles->GetChildren()[i], style == ModaStyle::None ? nullptr : Outfits::GetStyleIcon(style),
                 Outfits::GetStyleName(style));
        ShowSign(*seasons->GetChildren()[i], Outfits::getSeasonIcon(season), Outfits::getSeasonName(season));
        ShowColour(*colours->GetChildren()[i], i ? outfit.Id_color2 : outfit.Id_color1);
    }
    Show(marcaImg, outfit.User_created == 1);
    if (outfit.User_created == 1) marcaImg->picture = CompanyDAO::GetCompanyImage(outfit.Id_brand);
}

void UICollectionModaSetInfo::InitializePhoto(CoverReceiver show) {
    CaratulaGenerator::Instance().GetCaratulaForSet(Outfits::GetModaSetForId(GetItemId()), std::move(show));
}

void UICollectionModaSetInfo::Refresh() {
    const DAO::Moda_set& outfit = *Outfits::GetModaSetForId(GetItemId());
    ShowHeat(*trend, Outfits::GetCurrentTrendingImage(outfit, Engine::Get()->current_day),
             Outfits::GetCurrentTrending(outfit));
    botonCrear->text = LocaleManager::getLiteral("_empezar_video");
}

// ---- Throwing the outfit away.

bool UICollectionModaSetInfo::IsInVideo() const {
    return std::ranges::any_of(Engine::Get()->videoMaker, [this](const Engine::Video& video) {
        const auto* fashion = dynamic_cast<const VideoMakerModa*>(video.get());
        return fashion && fashion->modaSet && std::int64_t(fashion->modaSet->Id) == GetItemId();
    });
}

void UICollectionModaSetInfo::OpenSellMenu() {
    if (Tutorial::IsRunning()) return;
    if (IsInVideo()) return Ui::ShowAlertPopup(LocaleManager::getLiteral("cannot_sell_used_item"));
    if (const std::string_view refusal = Resale::Of({GetSellType(), GetItemId()})->refusal();
        !refusal.empty())
        return Ui::ShowAlertPopup(LocaleManager::getLiteral(refusal));
    Ui::AskBeforeLoss(AskToPartWith(GetItemId(), "_confirm_discard_set", "name", title->text),
                      LocaleManager::getLiteral("_throw_away"), LocaleManager::getLiteral("_keep_it"),
                      [self = Ref(this)](bool accepted) {
                          if (self && accepted) self->Discard();
                      });
}

// Throws the outfit away, unless a video that uses it has begun while the question was open.
void UICollectionModaSetInfo::Discard() {
    if (IsInVideo()) return Ui::ShowAlertPopup(LocaleManager::getLiteral("cannot_sell_used_item"));
    Outfits::RemoveModaSet(GetItemId());
    parent->FillData();
}
