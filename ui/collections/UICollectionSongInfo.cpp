#include "ui/collections/UICollectionSongInfo.h"

#include "data/DAOExcel.h"
#include "data/tables/Company_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Music_song_owned.h"
#include "data/tables/Royalty_data.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "platform/ui/widgets/Stars.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Purse.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "simulation/video/studio/CaratulaGenerator.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/shops/music/UISongLicence.h"
#include "ui/widgets/Heat.h"

using namespace platform;
using Songs = MusicLibraryDAO;

COMPONENT_FROM(UICollectionSongInfo, UICollectionItemBox, genero, textGenero, discografica, remainingViews,
               remainingViewsBar, licenciaWindow, openLicenceButton, closeLicenceButton)

void UICollectionSongInfo::Awake() {
    UICollectionItemBox::Awake();
    Listen(openLicenceButton->clicked, [this] { onClickOpenLicence(); });
    Listen(closeLicenceButton->clicked, [this] { onClickCloseLicence(); });
    Listen(Message<EventSongLicenceRenew>(), [this](const EventSongLicenceRenew& renewed) {
        if (IsActive() && renewed.song && std::int64_t(renewed.song->Id) == GetItemId()) RefreshLicenceView();
    });
}

void UICollectionSongInfo::ShowItem() {
    const DAO::Music_song& song = *Songs::GetSongForID(GetItemId());
    if (HasButtons()) GetObject().name = song.Name;
    stars->count = float(Songs::getNumStarsRating(song.Rating));
    genero->picture = Songs::GetGenereSprite(song.Id_genre);
    textGenero->text = Songs::getGenreName(song.Id_genre);
    const auto label = DAO::DAOExcel::Company_data->getByid(song.Id_company_discografica);
    discografica->text = song.Composed != 0 ? Engine::Get()->vidstar->name()
                         : label            ? LocaleManager::getLiteral(label->Name)
                                            : "";
}

void UICollectionSongInfo::InitializePhoto(CoverReceiver show) {
    CaratulaGenerator::Instance().GetCaratulaForSong(Songs::GetSongForID(GetItemId()), std::move(show));
}

void UICollectionSongInfo::Refresh() {
    const DAO::Music_song& song = *Songs::GetSongForID(GetItemId());
    ShowHeat(*trend, Songs::GetCurrentTrending(song, Engine::Get()->current_day), song.Trending_current);
    RefreshLicenceView();
}

// ---- The licence.

void UICollectionSongInfo::RefreshLicenceView() {
    const bool isOwn = Songs::GetSongForID(GetItemId())->Composed != 0;
    const DAO::Music_song_owned& owned = *MusicSongsOwnedDAO::GetSongOwnedById(GetItemId());
    const std::int64_t left = std::max<std::int64_t>(0, owned.Remaining_videos),
                       all = Songs::getRoyaltyData(owned.Id_royalty)->Videos;
    const float share = isOwn || all < 1 ? 1 : float(left) / float(all);
    isUsedUp_ = !isOwn && left < 1;
    isRunningLow_ = !isOwn && left < all / 2;
    const bool isLent = owned.Borrowed != 0 && !isUsedUp_;
    remainingViews->text = LocaleManager::getLiteral(isOwn    ? "licence_own"
                                                     : isLent ? "licence_lent"
                                                              : "licence_left",
                                                     "left", LocaleManager::formatNumberShort(float(left), 0),
                                                     "all", LocaleManager::formatNumberShort(float(all), 0));
    remainingViews->tone = share < .3f ? Style::bad : share < .6f ? Style::warn : Style::good;
    remainingViewsBar->fill = share < .3f ? Style::badFill : share < .6f ? Style::warnFill : Style::goodFill;
    remainingViewsBar->value = share;
    onClickCloseLicence();
}

bool UICollectionSongInfo::IsLicenceOpen() const {
    return licenciaWindow->IsActive();
}

void UICollectionSongInfo::onClickOpenLicence() {
    Show(licenciaWindow, true);
    Show(openLicenceButton, false);
    licenciaWindow->Show(*Songs::getRoyaltyData(Songs::getRoyaltyLevel()));
    const float price = Songs::GetSongForID(GetItemId())->Price;
    botonCrear->text = LocaleManager::getLiteral("renew") + " " + LocaleManager::formatMoney(price, 0);
    botonCrear->isTooDear = !CanPay(price);
}

void UICollectionSongInfo::onClickCloseLicence() {
    Show(licenciaWindow, false);
    Show(openLicenceButton, isRunningLow_ && !isUsedUp_ && HasButtons());
    botonCrear->text = LocaleManager::getLiteral(isUsedUp_ ? "licence_used_up" : "_empezar_video");
    botonCrear->isTooDear = false;
}

void UICollectionSongInfo::OnOK() {
    if (IsLicenceOpen() || isUsedUp_)
        MusicSongsOwnedDAO::RefreshSongLicence(GetItemId());  // says the price, and asks
    else
        UICollectionItemBox::OnOK();
}
