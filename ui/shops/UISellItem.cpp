#include "ui/shops/UISellItem.h"

#include <cmath>

#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"

using namespace platform;

COMPONENT_FROM(UISellItem, UIWindowScreen, textSell, reward, initialCost, sellPhoto, sellLogo, sellButton)

static EPopup ShelfOf(SellType type) {
    // clang-format off
    switch (type) {
        case SellType::VideoGame: return EPopup::CollectionGames;
        case SellType::Song: return EPopup::CollectionMusic;
        case SellType::Receta: return EPopup::CollectionRecetas;
        case SellType::ModaSet: return EPopup::CollectionModa;
        default: return EPopup::Empty;
    }
    // clang-format on
}

static void Show(Image& image, std::shared_ptr<Picture> picture) {
    image.GetObject().SetActive(bool(picture));
    image.picture = std::move(picture);
}

void UISellItem::Awake() {
    Listen(sellButton->clicked, [this] { ButtonConfirmSell(); });
}

void UISellItem::FillData() {
    const auto* const thing = FindGiven<ThingToSell>();
    parentScreen = thing ? ShelfOf(thing->wantToSellType) : EPopup::Empty;
    sale_ = thing ? Resale::Of(*thing) : std::nullopt;
    sellButton->interactable = sale_.has_value();
    sellButton->text = LocaleManager::getLiteral(sale_ && sale_->Reward() == 0 ? "_throw_away" : "_sell");
    BeginAt(*closeButton);
    if (!sale_) return;
    textSell->text = sale_->question;
    initialCost->text = LocaleManager::formatMoney(std::nearbyint(sale_->price), 0);
    reward->text = LocaleManager::formatMoney(sale_->Reward(), 0);
    Show(*sellPhoto, sale_->picture);
    Show(*sellLogo, sale_->logo);
}

void UISellItem::ButtonConfirmSell() {
    if (!sale_) return;
    const std::string_view refusal = std::exchange(sale_, std::nullopt)->Sell();
    if (refusal.empty()) return OnButtonClose();
    Ui::ShowAlertPopup(LocaleManager::getLiteral(refusal), [self = Ref(this)](bool) {
        if (self) self->OnButtonClose();
    });
}

void UISellItem::OnButtonClose() {
    const EPopup shelf = parentScreen;
    Out({});
    if (shelf != EPopup::Empty) Ui::ShowScreen(shelf);
}
