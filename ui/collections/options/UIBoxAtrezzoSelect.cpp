/*
 * Fills the tile of one backdrop. Ownership decides most of its look: an owned one can be chosen,
 * while another is grey and faded, with a tooltip that tells how to get it. KnownFit is static so
 * that the button outside the list can show the same rating as the tile.
 */
#include "ui/collections/options/UIBoxAtrezzoSelect.h"

#include "data/tables/Moda_shop_data.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/CommentHintType.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "ui/widgets/Fit.h"

using namespace platform;

COMPONENT_FROM(UIBoxAtrezzoSelect, ChoiceTile, icon, title, calidad, textRandomObj, notOwned, encargoSign)

static std::string HowToGet(const DAO::Moda_shop_data& backdrop) {
    // A requirement of the house goes before the price: if there is one, the tooltip tells only
    // that.
    const std::string house = ModaShopDAO::GetHouseRequirement(backdrop);
    if (!house.empty()) return house;
    const auto price = float(ModaShopDAO::GetProductPrice(backdrop, true));
    return LocaleManager::getLiteral("backdrop_for_sale", "price", LocaleManager::formatMoney(price, 0));
}

void UIBoxAtrezzoSelect::Show(const DAO::Moda_shop_data& backdrop, ModaStyle outfit) {
    const bool isOwned = bool(ModaShopDAO::GetProductOwned(backdrop.Id));
    GetObject().name = backdrop.Product;
    interactable = isOwned;
    tooltip = isOwned ? std::string() : HowToGet(backdrop);
    icon->picture = ModaShopDAO::GetProductImage(backdrop);
    icon->grey = !isOwned;
    icon->alpha = isOwned ? 1 : .55f;
    title->text = ModaShopDAO::GetProductName(backdrop.Product);
    title->tone = isOwned ? Style::ink : Style::dim;
    notOwned->SetActive(!isOwned);
    ShowFit(*calidad, *textRandomObj, KnownFit(backdrop, outfit), "backdrop_fit");
}

std::optional<std::int64_t> UIBoxAtrezzoSelect::KnownFit(const DAO::Moda_shop_data& backdrop,
                                                         ModaStyle outfit) {
    // No hint for this backdrop with this style means no value, and the question mark shows
    // instead of the bars. The hint is found by Id, but the rating by Product.
    if (!ChannelDAO::existsHint(backdrop.Id, int(outfit), int(CommentHintType::Item))) return {};
    return ModaLibraryDAO::GetStyleAtrezzoAdecuation(outfit, backdrop.Product);
}
