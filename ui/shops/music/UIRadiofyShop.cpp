#include "ui/shops/music/UIRadiofyShop.h"

#include "data/DAOExcel.h"
#include "data/tables/Music_song.h"
#include "data/tables/Royalty_data.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Purse.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "simulation/shops/music/RadioDAO.h"
#include "ui/shops/UIWebShopScreen.h"
#include "ui/shops/music/UIRadioInfo.h"
#include "ui/shops/music/UIRadioPrefab.h"
#include "ui/shops/music/UIRadioSubscribeList.h"
#include "ui/shops/music/UISongLicence.h"
#include "ui/shops/music/UIViewerShop.h"

using namespace platform;

COMPONENT_FROM(UIRadiofyShop, UIGenericShop, pages, radioGrid, uiSubscribe, radioInfo, viewer, licence,
               licencePanel, backButton, upgradeLicenseButton, licencePanelButton)

static DAO::Link<const DAO::Royalty_data> NextRoyalty() {
    return DAO::DAOExcel::Royalty_data->getByid(MusicLibraryDAO::getRoyaltyLevel() + 1);
}

void UIRadiofyShop::Awake() {
    Listen(backButton->clicked, [this] { ShowStations(); });
    Listen(upgradeLicenseButton->clicked, [this] { onClickShowUpgradeLicencePanel(); });
    Listen(licencePanelButton->clicked, [this] { onClickUpgradeLicense(); });
    Listen(viewer->songChanged, [this] { ShowPlaying(); });
}

void UIRadiofyShop::InitShop(UIWebShopScreen& browser) {
    webShop = &browser;
}

void UIRadiofyShop::FillShop() {
    viewer->ClearViewer();
    initRoyalty();
    ShowStations();
}

void UIRadiofyShop::backClicked() {
    ShowStations();
}

void UIRadiofyShop::OpenPage(const SceneObject& page) {
    for (const auto& one : pages->GetChildren()) one->SetActive(one.get() == &page);
    const bool isBelowFirst = &page != radioGrid.Get();
    webShop->SetStoreDepth(isBelowFirst);
    Show(backButton, isBelowFirst);
}

// ---- Stations.

void UIRadiofyShop::ShowStations() {
    OpenPage(*radioGrid);
    const RadioDAO::Radios radios = RadioDAO::getSubscribedRadios();
    const std::vector<UIRadioPrefab*> tiles = radioGrid->FindComponents<UIRadioPrefab>();
    for (std::size_t i = 0; i < tiles.size(); ++i)
        if (i < radios.size())
            tiles[i]->initializeRadio(*radios[i]);
        else
            tiles[i]->initializeEmpty(i == radios.size());
    ShowPlaying();
    Focus::Set(&tiles[std::clamp<std::size_t>(radios.size(), 1, tiles.size()) - 1]->MainButton());
}

void UIRadiofyShop::emptySlotClicked() {
    OpenPage(uiSubscribe->GetObject());
    uiSubscribe->initialize();
}

void UIRadiofyShop::subscribeToRadio(const DAO::Radio_station_data& radio) {
    RadioDAO::subscribeToRadio(radio);
    ShowStations();
}

void UIRadiofyShop::unsubscribeRadioClicked(const DAO::Radio_station_data& radio) {
    RadioDAO::unsubscribeFromRadio(radio);
    viewer->ClearViewer();
    ShowStations();
}

void UIRadiofyShop::radioInfoClicked(const DAO::Radio_station_data& radio) {
    OpenPage(radioInfo->GetObject());
    radioInfo->initialize(radio);
}

// ---- Songs.

void UIRadiofyShop::playRadioClicked(const DAO::Radio_station_data& radio) {
    if (viewer->radio != &radio) viewer->initialize(radio);
}

void UIRadiofyShop::SongSelection(DAO::Music_song& song) {
    playRadioClicked(*radioInfo->radio);
    viewer->PlaySong(song);
}

void UIRadiofyShop::ShowPlaying() {
    for (UIRadioPrefab* tile : radioGrid->FindComponents<UIRadioPrefab>()) tile->ShowPlaying(viewer->radio);
    radioInfo->showPlayingSong(viewer->song);
}

void UIRadiofyShop::SongItemSelected(DAO::Music_song& song) {
    if (MusicSongsOwnedDAO::GetSongOwnedById(song.Id)) return;
    if (const std::string full = MusicSongsOwnedDAO::HowToMakeRoom(); !full.empty()) return Explain(full);
    if (!CanPay(MusicLibraryDAO::GetShopPrice(song))) return;
    Engine::Get()->purchaseSong(song);
    ShowPrices();
}

void UIRadiofyShop::ShowPrices() {
    for (UISongFacts* song : GetObject().FindComponents<UISongFacts>(false)) song->UpdatePrice();
    const auto next = NextRoyalty();
    licencePanelButton->isTooDear = next && !::CanPay(float(next->Price));
}

// ---- The licence.

void UIRadiofyShop::initRoyalty() {
    licence->Show(*MusicLibraryDAO::getRoyaltyData(MusicLibraryDAO::getRoyaltyLevel()));
    upgradeLicenseButton->interactable = bool(NextRoyalty());
    upgradeLicenseButton->text =
        LocaleManager::getLiteral(NextRoyalty() ? "licence_upgrade" : "upgraded_to_max");
}

void UIRadiofyShop::onClickShowUpgradeLicencePanel() {
    const auto next = NextRoyalty();
    if (!next) return;
    OpenPage(licencePanel->GetObject());
    licencePanel->Show(*next);
    licencePanelButton->text = LocaleManager::getLiteral("licence_upgrade") + " " +
                               LocaleManager::formatMoney(float(next->Price), 0);
    ShowPrices();
    Focus::Set(licencePanelButton.Get());
}

void UIRadiofyShop::onClickUpgradeLicense() {
    const auto next = NextRoyalty();
    if (!next || !CanPay(float(next->Price))) return;
    Engine::Get()->purchaseLicenseUpgrade(*next);
    SoundManager::playSound("tienda_comprar");
    ShowPrices();
    initRoyalty();
    ShowStations();
}
