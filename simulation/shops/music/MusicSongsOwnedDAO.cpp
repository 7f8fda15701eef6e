#include "simulation/shops/music/MusicSongsOwnedDAO.h"

#include "platform/core/Unbuilt.h"

void MusicSongsOwnedDAO::AddPurchasedSong(std::int64_t id, PuchaseState state, bool borrowed) {
    // Once: with the player's licence and its number of videos. The shelf is filled anew.
    UNBUILT;
}
PuchaseState MusicSongsOwnedDAO::IsSongOwned(std::int64_t id) {
    return UNBUILT;
}
DAO::Link<DAO::Music_song_owned> MusicSongsOwnedDAO::GetSongOwnedById(std::int64_t id) {
    // None if it is NotOwned.
    return UNBUILT;
}
MusicSongsOwnedDAO::Owneds MusicSongsOwnedDAO::GetSongsOwned() {
    return UNBUILT;
}
MusicSongsOwnedDAO::Owneds MusicSongsOwnedDAO::GetSongsOwned(PuchaseState state) {
    return UNBUILT;
}
bool MusicSongsOwnedDAO::IsUsedByActiveStory(std::int64_t id) {
    return UNBUILT;
}
void MusicSongsOwnedDAO::setSongOwnedState(std::int64_t id, PuchaseState state) {
    UNBUILT;
}
void MusicSongsOwnedDAO::RefreshSongLicence(std::int64_t id) {
    // With the money for its Price: asks "_music_counter_alert" (royalty_price, royalty_data_videos),
    // pays, gives the videos of the current licence, plays "tienda_comprar", sends EventSongLicenceRenew.
    // Else "_shop_no_money_desc".
    UNBUILT;
}
void MusicSongsOwnedDAO::updateSongLicences(std::int64_t royalty) {
    UNBUILT;
}
void MusicSongsOwnedDAO::FreeBorrowedSong(std::int64_t id) {
    // As FreeBorrowedGame.
    UNBUILT;
}
void MusicSongsOwnedDAO::RemoveSong(std::int64_t id) {
    UNBUILT;
}
int MusicSongsOwnedDAO::FreeSongsSpace() {
    // HouseData::songsSpace - the rows that aren't NotOwned.
    return UNBUILT;
}
