#include "ui/shops/music/UIRadioPrefab.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "ui/shops/music/UIRadiofyShop.h"

COMPONENT_FROM(UIRadioPrefab, UIRadioFacts, fullSlot, emptySlot, currentlyPlaying, fullButton,
               playRadioButton, unsubscribeRadioButton, backgroundEmpty, whyFollow)

void UIRadioPrefab::Awake() {
    UIRadiofyShop* const shop = GetObject().FindComponentAbove<UIRadiofyShop>();
    Listen(backgroundEmpty->clicked, [shop] { shop->emptySlotClicked(); });
    Listen(playRadioButton->clicked, [this, shop] { shop->playRadioClicked(*radio_); });
    Listen(unsubscribeRadioButton->clicked, [this, shop] { shop->unsubscribeRadioClicked(*radio_); });
    Listen(fullButton->clicked, [this, shop] {
        shop->radioInfoClicked(*radio_);
        shop->playRadioClicked(*radio_);
    });
}

void UIRadioPrefab::initializeRadio(const DAO::Radio_station_data& station) {
    radio_ = &station;
    fullSlot->SetActive(true);
    emptySlot->SetActive(false);
    Show(station);
}

void UIRadioPrefab::initializeEmpty(bool enabled) {
    radio_ = nullptr;
    fullSlot->SetActive(false);
    emptySlot->SetActive(true);
    platform::Show(backgroundEmpty, enabled);
    platform::Show(whyFollow, enabled);
}

void UIRadioPrefab::ShowPlaying(const DAO::Radio_station_data* playing) {
    const bool plays = radio_ && radio_ == playing;
    currentlyPlaying->SetActive(plays);
    playRadioButton->icon = plays ? "songs" : "play";
}

platform::Button& UIRadioPrefab::MainButton() const {
    return *(radio_ ? fullButton : backgroundEmpty);
}
