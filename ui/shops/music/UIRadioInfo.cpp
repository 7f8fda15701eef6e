#include "ui/shops/music/UIRadioInfo.h"

#include "data/tables/Music_song.h"
#include "data/tables/Radio_station_data.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "simulation/shops/music/RadioDAO.h"
#include "ui/shops/music/UIRadiofyShop.h"
#include "ui/shops/music/UISongListHolder.h"
#include "ui/widgets/Rows.h"

using namespace platform;

COMPONENT_FROM(UIRadioInfo, UIRadioFacts, songListContent, songElementPrefab, unfollow)

void UIRadioInfo::Awake() {
    Listen(unfollow->clicked,
           [this] { GetObject().FindComponentAbove<UIRadiofyShop>()->unsubscribeRadioClicked(*radio); });
}

void UIRadioInfo::initialize(const DAO::Radio_station_data& station) {
    radio = &station;
    GetObject().SetActive(true);
    Show(station);
    StopAllRoutines();
    StartRoutine(FillSongs());
}

// Adds one song per frame, because each needs a cover.
Routine UIRadioInfo::FillSongs() {
    ClearRows(*songListContent);
    rows_.clear();
    for (DAO::Music_song* song : RadioDAO::getSongsFromRadio(radio->Id)) {
        co_await NextFrame();
        auto& row = AddRow<UISongListHolder>(songElementPrefab, *songListContent);
        row.GetObject().name = song->Name;
        rows_.emplace_back(&row);
        row.Show(*song);
        row.setPlaying(song == playing_);
        if (song == playing_) Focus::Set(row.playButton.Get());
    }
}

void UIRadioInfo::showPlayingSong(const DAO::Music_song* song) {
    playing_ = song;
    for (const Ref<UISongListHolder>& row : rows_) row->setPlaying(row->song == song);
}
