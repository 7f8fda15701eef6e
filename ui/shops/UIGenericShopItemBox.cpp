#include "ui/shops/UIGenericShopItemBox.h"

#include "data/tables/Cloth_item.h"
#include "platform/core/Text.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/Stars.h"
#include "platform/ui/widgets/Tag.h"
#include "services/messages/Messages.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Purse.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaSeason.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "ui/fashion/closet/UIClothImage.h"

using namespace platform;

COMPONENT(UIGenericShopItemBox, imageBackground, imageItem, title, button, starsQuality, note, renderPoints,
          ownedNumber, hungryText, energyText, style, discount, requirement, ClothColour1)

static constexpr double doubleClick = .25;  // seconds

// Writes the text on the tag. An empty text hides the tag.
static void Write(const Ref<Tag>& tag, std::string text) {
    if (!tag) return;
    tag->GetObject().SetActive(!text.empty());
    tag->text = std::move(text);
}

void UIGenericShopItemBox::OnEnable() {
    shownAt_ = Time::RealNow();
    ListenWhileEnabled(button->clicked, [this] { ButtonPressed(); });
    ListenWhileEnabled(Message<EventMoneyChange>(), [this](const EventMoneyChange&) { UpdatePrice(); });
}

void UIGenericShopItemBox::Show(std::string name, std::shared_ptr<Picture> picture) {
    GetObject().name = name;
    title->text = std::move(name);
    imageItem->picture = std::move(picture);
}

void UIGenericShopItemBox::ShowGarment(const DAO::Cloth_item& cloth, int percentOff) {
    GetObject().name = LocaleManager::getLiteral(cloth.Title);
    title->text = GetObject().name;
    imageItem->GetObject().NeedComponent<UIClothImage>().Show(cloth, false);
    const ModaStyle look = ClothDAO::GetClothStyle1(cloth);
    Write(style, look == ModaStyle::None ? "" : ModaLibraryDAO::GetStyleName(look));
    const ModaSeason season = ClothDAO::GetClothSeason(cloth);
    style->icon = season == ModaSeason::None ? "" : Join("season_", NameOf(season));
    Write(discount, percentOff > 0 ? LocaleManager::Percent(Join("-", percentOff)) : "");
    ClothColour1->GetObject().SetActive(!cloth.Color_1.empty());
    ClothColour1->fill = ClothDAO::GetColorEngine(cloth.Color_1);
    ClothColour1->tooltip = ClothDAO::GetColorTip(cloth.Color_1);
}

void UIGenericShopItemBox::SetPrice(float newPrice) {
    price = newPrice;
    UpdatePrice();
}

void UIGenericShopItemBox::UpdatePrice() {
    const bool isForSale = state_ == itemState::normal;
    button->tooltip = isForSale ? lacks_.empty() ? LocaleManager::getLiteral("purchase") : lacks_
                      : isLent_ ? LocaleManager::getLiteral("shop_lent_tip")
                                : "";
    button->isTooDear = isForSale && !CanPay(price);
    button->text = isForSale ? LocaleManager::formatMoney(price, price == std::floor(price) ? 0 : 2)
                             : LocaleManager::getLiteral(isReplaced_                  ? "shop_replaced"
                                                         : isLent_                    ? "shop_lent"
                                                         : state_ == itemState::owned ? "purchased"
                                                                                      : "cancel");
}

void UIGenericShopItemBox::ChangeState(itemState state) {
    state_ = state;
    const bool isOwned = state == itemState::owned, isPlayers = isOwned && !isReplaced_ && !isLent_;
    imageBackground->fill = isPlayers                      ? Style::goodTint
                            : state == itemState::selected ? Style::accentTint
                                                           : Style::white;
    button->interactable = !isOwned;
    button->kind = state == itemState::normal ? ButtonKind::Buy : ButtonKind::Ghost;
    button->icon = isPlayers ? "check" : "";
    UpdatePrice();
}

void UIGenericShopItemBox::ShowOnItsWay(bool isOnItsWay) {
    Write(note, isOnItsWay ? LocaleManager::getLiteral("_shop_on_its_way") : "");
}

void UIGenericShopItemBox::ShowPurchase(PuchaseState state, bool isLent) {
    isLent_ = isLent;
    ChangeState(state == PuchaseState::NotOwned ? itemState::normal : itemState::owned);
    ShowOnItsWay(state == PuchaseState::Delivering);
}

void UIGenericShopItemBox::ShowPurchaseOfTool(PuchaseState state, bool hasBetter, const std::string& leaves) {
    isReplaced_ = state == PuchaseState::Purchased && hasBetter;
    ShowPurchase(state);
    if (state != PuchaseState::NotOwned) return;
    if (hasBetter)
        Write(note, LocaleManager::getLiteral("unpacked_spare"));
    else if (!leaves.empty())
        Write(note, LocaleManager::getLiteral("shop_replaces", "thing", leaves));
}

void UIGenericShopItemBox::ShowQuality(int stars, int most, int points) {
    starsQuality->GetObject().SetActive(true);
    starsQuality->most = most;
    starsQuality->count = float(stars);
    Write(renderPoints, points > 0 ? Join(points) : "");
    renderPoints->tooltip = LocaleManager::getLiteral("_render_points_hint");
}

void UIGenericShopItemBox::UpdateAlreadyOwned(int owned, int max) {
    Write(ownedNumber, Join(owned, "/", max));
    lacks_ = owned < max ? "" : LocaleManager::getLiteral("shop_no_more_fit", "n", Join(max));
    button->interactable = lacks_.empty();
    UpdatePrice();
}

void UIGenericShopItemBox::setPowerArrows(int pos, float value) {
    Write(pos == 0 ? hungryText : energyText,
          value > 0 ? "+" + LocaleManager::formatNumberShort(value, 0) : "");
}

void UIGenericShopItemBox::Require(std::string what) {
    button->interactable = state_ != itemState::owned && what.empty();
    lacks_ = what;
    Write(requirement, std::move(what));
    UpdatePrice();
}

void UIGenericShopItemBox::ButtonPressed() {
    if (Time::RealNow() < shownAt_ + doubleClick) return;  // that click was still meant for the page before
    if (callbackPurchase && state_ != itemState::owned) callbackPurchase(*this);
}
