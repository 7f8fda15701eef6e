#include "simulation/shops/music/RadioDAO.h"

#include "platform/core/Unbuilt.h"

void RadioDAO::Init() {
    UNBUILT;
}
RadioDAO::Radios RadioDAO::GetActiveRadios(float day) {
    // On air since Launch_date.
    return UNBUILT;
}
RadioDAO::Radios RadioDAO::getActiveNotSubscribedRadios(float day) {
    return UNBUILT;
}
RadioDAO::Radios RadioDAO::getSubscribedRadios() {
    return UNBUILT;
}
void RadioDAO::subscribeToRadio(const DAO::Radio_station_data& radio) {
    UNBUILT;
}
void RadioDAO::unsubscribeFromRadio(const DAO::Radio_station_data& radio) {
    UNBUILT;
}
std::vector<std::int64_t> RadioDAO::getRadioGenres(const DAO::Radio_station_data& radio) {
    // Genres, split at "#".
    return UNBUILT;
}
std::vector<DAO::Music_song*> RadioDAO::getSongsFromRadio(std::int64_t radio) {
    // The oldest first.
    return UNBUILT;
}
void RadioDAO::setRadioSong(std::int64_t radio, std::int64_t song, float day) {
    UNBUILT;
}
int RadioDAO::hasToAddSongs(const DAO::Radio_station_data& radio, float day) {
    // How many it gets today. Its oldest songs make room.
    return UNBUILT;
}
void RadioDAO::removeRetiredSongsFromRadios(float day) {
    UNBUILT;
}
void RadioDAO::CheckNewRadios(float day) {
    // News about each that goes on air today: "_notification_radio_new_title",
    // "_notification_radio_new_desc" with radio_name, for 10 seconds.
    UNBUILT;
}
