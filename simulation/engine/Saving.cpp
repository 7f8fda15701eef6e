// What the engine itself puts into a save: the header with the clock and the money.
#include "data/Numbers.h"
#include "data/tables/Savegame.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "services/interface/Ui.h"
#include "services/texts/CalendarDate.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"

bool Engine::save(const std::function<void()>& completeCallback) {
    if (isBroken) {
        platform::LogWarning("A game that was not loaded whole is not saved");
        return false;
    }
    ticks_.Finish();
    Ui::LandGains();
    SaveVideos();
    saveTime();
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

// A save keeps seven digits. Rounded up to midnight, the loaded game would never see that day end.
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
    header.Money = money;
    header.Personality_points = personality_points;
    header.Name = vidstar->name() + " " + now.Format("dd-MM-yyyy HH:mm");
    header.House = current_house;
    header.Work_hours = numHoursWork;
    header.Last_week = last_week;
    header.Last_month = last_month;
    header.Save();
}

void Engine::SaveVideos() {
    for (const Video& video : videoMaker)
        if (video) video->Save();
}
