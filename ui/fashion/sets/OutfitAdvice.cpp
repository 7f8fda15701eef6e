#include "ui/fashion/sets/OutfitAdvice.h"

#include "data/tables/Cloth_color.h"
#include "data/tables/Moda_adeq_color.h"
#include "data/tables/Moda_adeq_style.h"
#include "data/tables/Moda_set.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/CommentHintType.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaSetCreatorDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"

std::string ManyStylesAdvice(const DAO::Moda_set& outfit) {
    constexpr int manyStyles = 3;
    if (outfit.Num_used_styles < manyStyles) return {};
    std::string names;
    for (const ModaStyle style : ModaSetCreatorDAO::GetStyles(outfit))
        names = LocaleManager::ListWith(names, ModaLibraryDAO::GetStyleName(style));
    return LocaleManager::getLiteral("outfit_many_styles", "styles", names);
}

std::string AdviceFor(const DAO::Moda_set& outfit) {
    constexpr float good = 3;
    constexpr int manyPieces = 5;
    if (outfit.Valoracion >= good) return {};
    if (std::string many = ManyStylesAdvice(outfit); !many.empty()) return many;
    const auto isBad = [](const auto& pair) { return pair && pair->Adequation == "bad"; };
    const auto isKnown = [](const auto& pair, CommentHintType hint) {
        return ChannelDAO::existsHint(pair->Id, 0, int(hint));
    };
    const auto one = ModaStyle(int(outfit.Id_style1)), other = ModaStyle(int(outfit.Id_style2));
    const auto styles = ModaLibraryDAO::GetStyleAdequation(one, other);
    const auto colors = ModaLibraryDAO::GetcolorAdequation(*ClothDAO::GetColor(outfit.Id_color1),
                                                           *ClothDAO::GetColor(outfit.Id_color2));
    if (isBad(styles) && isKnown(styles, CommentHintType::Style))
        return LocaleManager::getLiteral("outfit_bad_styles");
    if (isBad(colors) && isKnown(colors, CommentHintType::Color))
        return LocaleManager::getLiteral("outfit_bad_colors");
    const bool isComplete = ModaLibraryDAO::GetNumClothsFromSet(&outfit) >=
                            std::min(manyPieces, ModaShopDAO::GetMaxClothCreateModaSet());
    return LocaleManager::getLiteral(isBad(styles) || isBad(colors) || isComplete ? "outfit_bad_match"
                                                                                  : "outfit_few_pieces");
}
