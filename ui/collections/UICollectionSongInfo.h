// One song on the shelf, and its licence.
#pragma once
#include "platform/scene/Component.h"

namespace DAO {
struct Company_data;
struct Music_song;
}  // namespace DAO
class UISongsCollection;
struct EventSongLicenceRenew;

class UICollectionSongInfo : public platform::Component {
public:
    DAO::Music_song* song = nullptr;
    platform::Ref<UISongsCollection> parent;
    void Init(UISongsCollection& parent, DAO::Music_song& song, const DAO::Company_data* discografica);
    void initialize();
    void InitializePhoto();
    void OnOK();
    void CloseScreen();
    void OpenSellMenu();

    // ---- Licence: how often one may still use the song.
    void prepareUISong();
    void RefreshLicenceView();
    void onClickOpenLicence();
    void onClickRenoveLicence();
    void onClickCloseLicence();
    void OnSongLicenseChange(const EventSongLicenceRenew& licenceEvent);
};
