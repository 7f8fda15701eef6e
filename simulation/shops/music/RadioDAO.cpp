/*
 * Keeps the play lists of the radio stations and the player's subscriptions as table rows. Upkeep
 * has an order: entries of retired songs go first, then hasToAddSongs says how many songs a
 * station needs, and the caller adds them with setRadioSong. hasToAddSongs also deletes old
 * entries to make room, so it is more than a question. News about new stations is separate and
 * depends on the launch day.
 */
#include "simulation/shops/music/RadioDAO.h"

#include <cmath>

#include "data/DAOExcel.h"
#include "data/InOrderOfAge.h"
#include "data/tables/Music_song.h"
#include "data/tables/Radio_station_data.h"
#include "data/tables/Radio_station_song.h"
#include "data/tables/Radio_station_subscribed.h"
#include "platform/core/Text.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "world/objects/HouseRules.h"

using DAO::DAOExcel;
using DAO::Radio_station_data;
using DAO::Radio_station_song;

// A station with fewer songs is topped up at once, without waiting for its update frequency.
constexpr int fewestSongs = 3;
constexpr int daysBetweenNews = 5;

// The songs that a station plays, in the order in which they were added.
static std::vector<Radio_station_song*> PlayList(std::int64_t radio) {
    std::vector<Radio_station_song*> list;
    for (Radio_station_song* entry : DAOExcel::Radio_station_song->fill())
        if (entry->Id_radio == radio) list.push_back(entry);
    // hasToAddSongs relies on this order: the oldest entry is at the front and the newest at the
    // back. The stable sort keeps songs of the same day in table order.
    std::ranges::stable_sort(list, {}, &Radio_station_song::Date_added);
    return list;
}

void RadioDAO::Init() {}  // nothing to reset: everything is read from the tables

// A station counts from its launch day on, and nothing here ends it.
RadioDAO::Radios RadioDAO::GetActiveRadios(float day) {
    Radios radios;
    for (const Radio_station_data* radio : DAOExcel::Radio_station_data->fill())
        if (radio->Launch_date <= day) radios.push_back(radio);
    return radios;
}
RadioDAO::Radios RadioDAO::getActiveNotSubscribedRadios(float day) {
    Radios radios = GetActiveRadios(day);
    std::erase_if(radios, [](const Radio_station_data* radio) {
        return bool(DAOExcel::Radio_station_subscribed->getById_radio(std::int64_t(radio->Id)));
    });
    return radios;
}
RadioDAO::Radios RadioDAO::getSubscribedRadios() {
    Radios radios;
    // The order follows the subscriptions and not the table of stations. Subscriptions to a
    // station that no longer exists are skipped.
    for (const DAO::Radio_station_subscribed* row : DAO::InOrderOfAge(*DAOExcel::Radio_station_subscribed))
        if (const auto radio = DAOExcel::Radio_station_data->getByid(row->Id_radio)) radios.push_back(radio);
    return radios;
}
// Adds a row at each call without looking for an earlier one. getActiveNotSubscribedRadios gives
// the stations that have none yet.
void RadioDAO::subscribeToRadio(const Radio_station_data& radio) {
    DAO::Radio_station_subscribed* row = DAOExcel::Radio_station_subscribed->New();
    row->Id_radio = radio.Id;
    row->Save();
}
// Goes through all rows instead of stopping at the first, so no subscription to this station is
// left.
void RadioDAO::unsubscribeFromRadio(const Radio_station_data& radio) {
    for (DAO::Radio_station_subscribed* row : DAOExcel::Radio_station_subscribed->fill())
        if (row->Id_radio == std::int64_t(radio.Id)) row->Delete();
}

// The genres are ids in one text, separated by #: 14#16 gives 14 and 16. Parts that aren't numbers
// are skipped.
std::vector<std::int64_t> RadioDAO::getRadioGenres(const Radio_station_data& radio) {
    std::vector<std::int64_t> genres;
    for (const std::string_view part : platform::Split(radio.Genres, '#'))
        if (const auto genre = platform::ToNumber(part)) genres.push_back(std::int64_t(*genre));
    return genres;
}
// The oldest entry comes first. The list can be shorter than the play list, because entries
// without an existing song are left out.
std::vector<DAO::Music_song*> RadioDAO::getSongsFromRadio(std::int64_t radio) {
    std::vector<DAO::Music_song*> songs;
    for (const Radio_station_song* entry : PlayList(radio))
        if (const auto song = DAOExcel::Music_song->getByid(entry->Id_song)) songs.push_back(song);
    return songs;
}
// The day decides the song's place in the play list and when the station is next due for a song.
void RadioDAO::setRadioSong(std::int64_t radio, std::int64_t song, float day) {
    Radio_station_song* entry = DAOExcel::Radio_station_song->New();
    entry->Id_radio = radio;
    entry->Id_song = song;
    entry->Date_added = day;
    entry->Save();
}
int RadioDAO::hasToAddSongs(const Radio_station_data& radio, float day) {
    const std::vector<Radio_station_song*> list = PlayList(std::int64_t(radio.Id));
    // An empty station asks for 3 songs, and one with 2 songs asks for 1. This also keeps
    // list.back() below from being called on an empty list.
    if (int(list.size()) < fewestSongs) return fewestSongs - int(list.size());
    // The wait counts from the newest song. If that came on day 10 and the frequency is 7, nothing
    // is added before day 17.
    if (day < list.back()->Date_added + float(radio.Update_frequency)) return 0;
    // Deletes from the oldest on until there is room for one more song. With a limit of 10 and 12
    // entries, 3 go and 9 stay, and the new song makes 10. The test for left > 0 ends the loop at
    // the last entry if the limit is 0 or less.
    for (std::size_t left = list.size(), oldest = 0; float(left) >= radio.Limit_songs && left > 0;
         --left, ++oldest)
        list[oldest]->Delete();
    return 1;
}
void RadioDAO::removeRetiredSongsFromRadios(float day) {
    for (Radio_station_song* entry : DAOExcel::Radio_station_song->fill()) {
        const auto song = DAOExcel::Music_song->getByid(entry->Id_song);
        // A song leaves on its retire day itself, not the day after. Entries whose song is gone
        // from the table are cleared as well.
        if (!song || song->Retire_date <= day) entry->Delete();
    }
}

// News appears on a station's launch day, and only when that day is divisible by 5: day 10 is
// checked, day 11 isn't.
void RadioDAO::CheckNewRadios(float day) {
    const int today = int(std::floor(day));
    if (today % daysBetweenNews != 0) return;
    for (const Radio_station_data* radio : GetActiveRadios(day)) {
        // Both days are cut to whole numbers, so a launch at 10.0 still matches when the clock
        // reads 10.4.
        if (int(std::floor(radio->Launch_date)) != today) continue;
        News news(News::EType::NEWS);
        news.title = LocaleManager::getLiteral("_notification_radio_new_title");
        news.des = LocaleManager::getLiteral("_notification_radio_new_desc", "radio_name",
                                             LocaleManager::getLiteral(radio->Name));
        news.sprite = AssetsLoader::Instance().GetImage("GUI/Musica/MusicStations", radio->Image).sprite;
        news.waitTime = 10;
        news.callback = [](ShownNews& box) {
            HouseRules::OpenWebShop(HouseRules::Store::Music);
            box.HideNotification(2);
        };
        Ui::Tell(std::move(news));
    }
}
