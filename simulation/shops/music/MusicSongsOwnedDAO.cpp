/*
 * Puts songs on the player's shelf, takes them off again and renews their licences. The shelf
 * logic comes from the Shelf template, which is told here which fields of a row hold the song's id
 * and its state. Buying a song stores the current licence level and the number of videos that it
 * allows. Renewing overwrites both, once the player has agreed and paid. Levels and licences come
 * from MusicLibraryDAO, and prices from the song's own row.
 */
#include "simulation/shops/music/MusicSongsOwnedDAO.h"

#include "data/DAOExcel.h"
#include "data/tables/Music_song.h"
#include "data/tables/Music_song_owned.h"
#include "data/tables/Royalty_data.h"
#include "services/interface/Ui.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/HouseData.h"
#include "simulation/shops/Shelf.h"
#include "simulation/shops/music/MusicLibraryDAO.h"

using DAO::DAOExcel;
using DAO::Music_song_owned;
using Songs = Shelf<Music_song_owned, &Music_song_owned::Id_song, &Music_song_owned::Purchasestate>;

// A song in any state but NotOwned is refused with a logged error, so it never gets a second row
// here. This doesn't charge anything: payment is up to the caller.
void MusicSongsOwnedDAO::AddPurchasedSong(std::int64_t id, PuchaseState state, bool borrowed) {
    if (IsSongOwned(id) != PuchaseState::NotOwned)
        return platform::LogError("song ", id, " is owned already: it isn't bought again");
    Music_song_owned& row = Songs::Add(id, state, borrowed);
    // The row keeps the level at which the song was bought. A later change of the player's level
    // reaches it through updateSongLicences or a renewal.
    row.Id_royalty = MusicLibraryDAO::getRoyaltyLevel();
    if (const auto licence = MusicLibraryDAO::getRoyaltyData(row.Id_royalty))
        row.Remaining_videos = licence->Videos;
    // Saving comes last, so that the licence and the remaining videos are stored with the row.
    row.Save();
    ShelfRules::Refresh();
}
PuchaseState MusicSongsOwnedDAO::IsSongOwned(std::int64_t id) {
    return Songs::StateOf(id);
}
// The id 0 stands for no song. Songs that aren't owned give an empty link too, so callers need
// just one test.
DAO::Link<Music_song_owned> MusicSongsOwnedDAO::GetSongOwnedById(std::int64_t id) {
    return id != 0 && IsSongOwned(id) != PuchaseState::NotOwned ? Songs::First(id) : nullptr;
}
MusicSongsOwnedDAO::Owneds MusicSongsOwnedDAO::GetSongsOwned() {
    // The condition accepts all rows, whatever their state. The overload below picks a single
    // state.
    return Songs::Those([](const Music_song_owned&) { return true; });
}
MusicSongsOwnedDAO::Owneds MusicSongsOwnedDAO::GetSongsOwned(PuchaseState state) {
    return Songs::In(state);
}
bool MusicSongsOwnedDAO::IsUsedByActiveStory(std::int64_t id) {
    return ShelfRules::IsUsedByActiveStory(id);
}
void MusicSongsOwnedDAO::setSongOwnedState(std::int64_t id, PuchaseState state) {
    Songs::SetState(id, state);
}
// Changes the level alone. The videos that remain for each song stay as they are.
void MusicSongsOwnedDAO::updateSongLicences(std::int64_t royalty) {
    for (Music_song_owned* owned : DAOExcel::Music_song_owned->fill()) owned->Id_royalty = royalty;
}
void MusicSongsOwnedDAO::FreeBorrowedSong(std::int64_t id) {
    // The name is needed for giving the song back, so nothing happens if the song is no longer in
    // the table.
    if (const auto song = DAOExcel::Music_song->getByid(id))
        Songs::GiveBack(ChannelType::Music, id, song->Name);
}
void MusicSongsOwnedDAO::RemoveSong(std::int64_t id) {
    Songs::Remove(id);
}
int MusicSongsOwnedDAO::FreeSongsSpace() {
    return Songs::FreeSpace(HouseData::songsSpace);
}
std::string MusicSongsOwnedDAO::HowToMakeRoom() {
    return ShelfRules::HowToMakeRoom(FreeSongsSpace(), "_shop_no_song_space_text",
                                     "_shop_no_song_space_more");
}

// Offers to renew the song's licence. This costs the song's full price, even if the shop sells it for less.
void MusicSongsOwnedDAO::RefreshSongLicence(std::int64_t id) {
    const DAO::Link<DAO::Music_song> song = DAOExcel::Music_song->getByid(id);
    const platform::Ref<Engine> engine = Engine::Get();
    const auto licence = MusicLibraryDAO::getRoyaltyData(MusicLibraryDAO::getRoyaltyLevel());
    if (!song || !engine || !Ui::Exists() || !licence) return;
    // This check spares the player a question that can't be carried out. It reserves no money, so
    // the answer below has to pay through SpendMoney, which can still refuse.
    if (engine->Money() < song->Price)
        return Ui::ShowAlertPopup(LocaleManager::getLiteral("_shop_no_money_desc"));
    const std::string question = LocaleManager::getLiteral(
        "_music_counter_alert", "royalty_price", LocaleManager::formatMoney(song->Price, 0),
        "royalty_data_videos", std::to_string(licence->Videos));
    Ui::ShowConfirmPopup(question, LocaleManager::getLiteral("yes"), LocaleManager::getLiteral("no"),
                         [song, licence](bool accepted) {
                             // The answer comes later, when the engine or the ownership may have
                             // changed. Both are looked up again instead of being captured.
                             const platform::Ref<Engine> engine = Engine::Get();
                             const auto owned = GetSongOwnedById(std::int64_t(song->Id));
                             // SpendMoney must stay last in this chain. It then runs only if the
                             // player agreed, the song is still owned and the engine exists, so no
                             // money is lost on a renewal that fails.
                             if (!accepted || !owned || !engine || !engine->SpendMoney(song->Price)) return;
                             // The count is replaced and not added to: with 2 videos left and a
                             // licence for 5, the song ends with 5.
                             owned->Remaining_videos = licence->Videos;
                             owned->Id_royalty = MusicLibraryDAO::getRoyaltyLevel();
                             SoundManager::playSound("tienda_comprar");
                             EventMessagingManager::TriggerEvent(EventSongLicenceRenew(song));
                         });
}
