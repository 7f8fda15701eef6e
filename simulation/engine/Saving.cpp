// What the engine itself puts into a save: the header with the clock and the money, and the videos.
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/WaitingOrders.h"
#include "characters/people/guests/HouseParty.h"
#include "characters/people/visitors/GuestsInHouse.h"
#include "data/DAOExcel.h"
#include "data/Numbers.h"
#include "data/tables/Savegame.h"
#include "data/tables/Video.h"
#include "data/tables/Video_clip.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "services/interface/OpenWords.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/saving/OnlyInSaves.h"
#include "services/startup/Loader.h"
#include "services/texts/CalendarDate.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/stories/EventController.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/Inventions.h"
#include "simulation/vidstar/VidstarController.h"

namespace {

struct WhatIsInHand {
    WhatIsInHand() {
        OpenWords::Note();
        const auto star = Loader::IsInHouse() ? PlayersBody() : nullptr;
        star ? WaitingOrders::Note(*star) : WaitingOrders::NoteLaidAside();
        // Once a move is paid, the save opens the next house. So where people are in this one doesn't count.
        const bool staysHere = star && !Loader::HouseChangePending;
        if (staysHere) WaitingOrders::NotePlace(*star);
        if (Tutorial::IsMainRunning()) return;  // the tutorial goes on from its own saved stage
        Inventions::Note();
        if (staysHere) {
            GuestsInHouse::Note();
            HouseParty::Note();
        }
    }
    ~WhatIsInHand() { OnlyInSaves::Clear(); }
};

}  // namespace

bool Engine::save(const std::function<void()>& completeCallback) {
    if (isBroken) {
        platform::LogWarning("The game isn't saved, because it could not be loaded completely");
        return false;
    }
    ticks_.Finish();
    Ui::LandGains();
    SaveVideos();
    saveTime();
    const WhatIsInHand onlyInSaves;
    if (completeCallback) completeCallback();
    return true;
}

static CalendarDate Utc() {
    const std::int64_t now = platform::Time::CalendarSeconds();
    CalendarDate date = CalendarDate::FromDays(now / 86400);
    date.Hour = int(now / 3600 % 24);
    date.Minute = int(now / 60 % 60);
    date.Second = int(now % 60);
    return date;
}

// A save keeps seven digits of the date. Don't let them be rounded up to midnight, because then the loaded
// game would miss the end of the day.
static float StillOnTheDay(float moment, int day) {
    std::string written;
    DAO::AppendNumber(written, moment);
    return int(DAO::parsefloat(written)) > day ? float(day) + .99f : moment;
}

void Engine::saveTime() {
    if (!savegameData) return;
    const CalendarDate now = Utc();
    lastSavedTime = now.Format("yyyy-MM-ddTHH:mm:ss");
    DAO::Savegame& header = *savegameData;
    header.Save_date = lastSavedTime;
    header.Current_date = StillOnTheDay(current_day, int(clock_));
    header.Money = money_;
    header.Personality_points = personality_points;
    header.Name = vidstar->name() + " " + now.Format("dd-MM-yyyy HH:mm");
    header.House = current_house;
    header.Work_hours = numHoursWork;
    header.Last_week = last_week;
    header.Last_month = last_month;
    header.Save();
}

// Returns the videos in `videoMaker`, and also the pending one if it isn't in it. The film of an evening
// counts only once the evening is over: until then, it begins again after loading.
std::vector<Engine::Video> Engine::VideosInMemory() const {
    std::vector<Video> all = videoMaker;
    const Video& film = pendingWorkingVideoMaker;
    const bool isBeingFilmed = film && KindOf(film->videoType).isFilmedLive && eventController->IsOn();
    if (!isBeingFilmed && !std::ranges::count(all, film)) all.push_back(film);
    std::erase_if(all, [](const Video& video) { return !video || !video->data; });
    return all;
}

void Engine::SaveVideos() {
    const std::vector<Video> all = VideosInMemory();
    for (const Video& video : all) video->Save();
    // Delete the rows of unfinished videos that are no longer in memory.
    DAO::DAOExcel::Video->DeleteData([&](const DAO::Video& row) {
        return row.Id_savegame == savegame && row.Status <= int(VideoMaker::EState::Editing) &&
               std::ranges::none_of(all, [&](const Video& video) { return video->data == &row; });
    });
    DAO::DAOExcel::Video_clip->DeleteData([&](const DAO::Video_clip& clip) {
        return std::ranges::none_of(all,
                                    [&](const Video& video) { return video->data->Id == clip.Id_video; });
    });
}
