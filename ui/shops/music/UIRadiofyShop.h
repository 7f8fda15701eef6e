// Hum & Buy: one follows up to four radio stations, listens, and buys what they play. One of its pages is
// open at a time; the radio plays on below it.
#pragma once
#include "ui/shops/UIGenericShop.h"
#include "world/SceneRefs.h"

namespace platform {
class Button;
}
namespace DAO {
struct Music_song;
struct Radio_station_data;
}  // namespace DAO
class UIRadioInfo;
class UIRadioSubscribeList;
class UISongLicence;
class UIViewerShop;

class UIRadiofyShop : public UIGenericShop {
public:
    void Awake() override;
    void InitShop(UIWebShopScreen& browser) override;
    void FillShop() override;
    void backClicked() override;

    // ---- Asked by its parts.
    void emptySlotClicked();
    void subscribeToRadio(const DAO::Radio_station_data& radio);
    void unsubscribeRadioClicked(const DAO::Radio_station_data& radio);
    void playRadioClicked(const DAO::Radio_station_data& radio);
    void radioInfoClicked(const DAO::Radio_station_data& radio);
    void SongSelection(DAO::Music_song& song);     // plays it
    void SongItemSelected(DAO::Music_song& song);  // buys it

    // ---- Set by its template.
    Node pages, radioGrid;
    platform::Ref<UIRadioSubscribeList> uiSubscribe;
    platform::Ref<UIRadioInfo> radioInfo;
    platform::Ref<UIViewerShop> viewer;
    platform::Ref<UISongLicence> licence, licencePanel;  // the player's, and the next one
    platform::Ref<platform::Button> backButton, upgradeLicenseButton, licencePanelButton;

private:
    void OpenPage(const platform::SceneObject& page);
    void ShowStations();
    void ShowPlaying();
    void ShowPrices();
    void initRoyalty();
    void onClickShowUpgradeLicencePanel();
    void onClickUpgradeLicense();

    platform::Ref<UIWebShopScreen> webShop;
};
