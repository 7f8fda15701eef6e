/*
 * Shows the styles, colours and season of an outfit, and rates with stars how well its two styles
 * and its two colours go together. SetNewModaSet stores the current outfit; PreviewModaSet draws
 * another one over it without storing it, and ClearPreview draws the stored one again. Ratings
 * come from the adequation tables but appear as stars just when a viewer's comment has revealed
 * them; otherwise question marks stand in. Both paths go through PopuateModaSetInfo for the boxes
 * and CalculateAndSetStarsScore for the ratings.
 */
#include "ui/fashion/sets/UIModaSetCreationWearingInfo.h"

#include "data/tables/Cloth_color.h"
#include "data/tables/Moda_adeq_color.h"
#include "data/tables/Moda_adeq_style.h"
#include "data/tables/Moda_set.h"
#include "platform/core/Text.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/CommentHintType.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ModaAdequation.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaSeason.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "ui/fashion/sets/SynergyGroup.h"

using namespace platform;
using DAO::Moda_set;

COMPONENT(UIModaSetCreationWearingInfo, styleBox1, styleBox2, colorBox1, colorBox2, seasonBox, styleImage1,
          styleImage2, seasonImage, styleName1, styleName2, colorName1, colorName2, seasonName,
          totalWearingClothes, colorImage1, colorImage2, styleSinergy, colorSinergy, unknownHint)

namespace {

// Has three states: no such pair, a pair whose rating is still hidden, and a pair with a known
// level. The level stays 0 in the first two.
struct Match {
    bool exists = false, isKnown = false;  // known from a viewer's comment
    int level = 0;                         // a ModaAdequation; 3 is good
};

// A null row gives no match. A row without its hint gives exists alone, so the rating isn't given
// away. An Adequation text that names no ModaAdequation counts as ignore.
template <class Row>
Match MatchOf(const DAO::Link<Row>& row, CommentHintType hint) {
    if (!row) return {};
    if (!ChannelDAO::existsHint(row->Id, 0, int(hint))) return {.exists = true};
    return {true, true, int(FromName<ModaAdequation>(row->Adequation).value_or(ModaAdequation::ignore))};
}

// Without a first style there is no match of either type, so the colours aren't looked up then.
Match MatchOf(const Moda_set* set, UIModaSetCreationWearingInfo::ScoreType type) {
    if (!set || set->Id_style1 == int(ModaStyle::None)) return {};
    if (type == UIModaSetCreationWearingInfo::ScoreType::Style)
        return MatchOf(
            ModaLibraryDAO::GetStyleAdequation(ModaStyle(set->Id_style1), ModaStyle(set->Id_style2)),
            CommentHintType::Style);
    return MatchOf(ModaLibraryDAO::GetcolorAdequation(*ClothDAO::GetColor(set->Id_color1),
                                                      *ClothDAO::GetColor(set->Id_color2)),
                   CommentHintType::Color);
}

}  // namespace

void UIModaSetCreationWearingInfo::Init() {
    modaSet = nullptr;
    EmptySet();
    // Both groups stay faded until CalculateAndSetStarsScore puts their alpha back to 1. EmptySet
    // doesn't touch the alpha.
    styleSinergy->alpha = colorSinergy->alpha = .3f;
    ShowCount(0);
}

void UIModaSetCreationWearingInfo::EmptySet() {
    for (const auto& box : {styleBox1, styleBox2, colorBox1, colorBox2, seasonBox}) Show(box, false);
    styleSinergy->SetStars(0, 0);
    colorSinergy->SetStars(0, 0);
    Show(unknownHint, false);
}

void UIModaSetCreationWearingInfo::ShowCount(int clothes) {
    totalWearingClothes->text = Join(clothes, "/", ModaShopDAO::GetMaxClothCreateModaSet());
}

void UIModaSetCreationWearingInfo::SetNewModaSet(Design set) {
    modaSet = std::move(set);
    // Draws the outfit just stored, so it must come after the assignment. A null set is allowed
    // and empties the boxes and stars.
    ClearPreview();
    ShowCount(ModaLibraryDAO::GetNumClothsFromSet(modaSet.get()));
}

// The preview must not be null, though the current outfit may be. The count of clothes is left as
// it is.
void UIModaSetCreationWearingInfo::PreviewModaSet(const Design& preview) {
    PopuateModaSetInfo(*preview);
    for (const ScoreType type : {ScoreType::Style, ScoreType::Color})
        CalculateAndSetStarsScore(type, modaSet.get(), preview.get());
}

void UIModaSetCreationWearingInfo::ClearPreview() {
    if (!modaSet) return EmptySet();
    PopuateModaSetInfo(*modaSet);
    for (const ScoreType type : {ScoreType::Style, ScoreType::Color})
        CalculateAndSetStarsScore(type, modaSet.get(), nullptr);
}

void UIModaSetCreationWearingInfo::PopuateModaSetInfo(const Moda_set& set) {
    // The second box is passed isOther false when it would repeat the first, so an outfit with
    // twice the same style shows one box. Picture and name are set even if the box is hidden.
    const auto showStyle = [](const Ref<SceneObject>& box, Image& image, Label& name, std::int64_t id,
                              bool isOther) {
        Show(box, isOther && id != int(ModaStyle::None));
        image.picture = ModaLibraryDAO::GetStyleIcon(ModaStyle(id));
        name.text = ModaLibraryDAO::GetStyleName(ModaStyle(id));
    };
    showStyle(styleBox1, *styleImage1, *styleName1, set.Id_style1, true);
    showStyle(styleBox2, *styleImage2, *styleName2, set.Id_style2, set.Id_style2 != set.Id_style1);

    const auto showColor = [](const Ref<SceneObject>& box, Panel& swatch, Label& name,
                              const DAO::Cloth_color& color, bool isOther) {
        // No colour is recognised by its Id, whereas the two colours are compared by Name below,
        // so two rows with the same name share one box.
        Show(box, isOther && color.Id != ModaLibraryDAO::COLOR_NONE->Id);
        swatch.fill = ClothDAO::GetColorEngine(color.Name);
        name.text = ClothDAO::GetColorTip(color.Name);
    };
    const ClothDAO::Color first = ClothDAO::GetColor(set.Id_color1),
                          second = ClothDAO::GetColor(set.Id_color2);
    showColor(colorBox1, *colorImage1, *colorName1, *first, true);
    showColor(colorBox2, *colorImage2, *colorName2, *second, first->Name != second->Name);

    const auto season = ModaSeason(set.Id_season1);
    Show(seasonBox, season != ModaSeason::None);
    // The box is hidden by now, so its old picture and name can stay.
    if (season == ModaSeason::None) return;
    seasonImage->picture = ModaLibraryDAO::getSeasonIcon(season);
    seasonName->text = ModaLibraryDAO::getSeasonName(season);
}

void UIModaSetCreationWearingInfo::CalculateAndSetStarsScore(ScoreType type, const Moda_set* current,
                                                             const Moda_set* preview) {
    SynergyGroup& group = type == ScoreType::Style ? *styleSinergy : *colorSinergy;
    // Without a preview both sides are the same, so a known level of 3 becomes SetStars(3, 3).
    // With a preview, a current 2 and a new 3 become SetStars(2, 3).
    const Match now = MatchOf(current, type), then = preview ? MatchOf(preview, type) : now;
    group.alpha = 1;
    // One known side is enough for stars; a side without a known level goes in as 0. Question
    // marks need a pair that exists but isn't known.
    if (now.isKnown || then.isKnown)
        group.SetStars(now.level, then.level);
    else if (then.exists)
        group.ShowInterrogations();
    else
        group.HideAll();
    // Looks at both groups, but a call updates just one of them. The callers run Style and then
    // Color, so the hint is settled after the second call.
    Show(unknownHint, styleSinergy->IsUnknown() || colorSinergy->IsUnknown());
}
