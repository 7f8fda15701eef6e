// Songs, heard on radio stations that one subscribes to; and the licence to use them.
#pragma once
#include "ui/shops/UIGenericShop.h"

namespace DAO {
struct Music_song;
struct Radio_station_data;
}  // namespace DAO
class UIRadioInfo;
class UISongListHolder;
class UIViewerShop;
class UIWebShopScreen;

class UIRadiofyShop : public UIGenericShop {
public:
    platform::Ref<UIViewerShop> viewer;
    platform::Ref<UIRadioInfo> radioInfo;
    void InitShop(UIWebShopScreen& webShop) override;
    void FillShop() override;
    void backClicked() override;

    // ---- Stations.
    void emptySlotClicked();
    void subscribeToRadio(DAO::Radio_station_data& radio);
    void unsubscribeRadioClicked(DAO::Radio_station_data& radio, int index);
    void playRadioClicked(DAO::Radio_station_data& radio, int index);
    void radioInfoClicked(DAO::Radio_station_data& radio, int index);
    void lessDepth();
    void initializePlayer();

    // ---- Songs.
    void SongSelection(DAO::Music_song& song);
    void SongItemSelected(DAO::Music_song& song, UISongListHolder* holder);
    void currentlyPlayingSongSelected(DAO::Music_song& song);
    bool isAlreadyInCart(const DAO::Music_song& song, UISongListHolder* holder) const { return false; }
    void OnRadiofyPurchaseClicked();

    // ---- Licence.
    void onClickShowUpgradeLicencePanel();
    void onClickUpgradeLicense();
    void onClickCloseLicensePanel();
};
