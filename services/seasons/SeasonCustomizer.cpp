/*
 * Works out which season today's date falls into and dresses scenes for it. The table seasonDates
 * starts with built-in dates, which LoadSeasonDates() overwrites with downloaded ones.
 * GetCurrentSeason() compares today with the table once and keeps the result in currentSeason
 * until ForgetSeason() clears it. Components ask in Start(), so dates that arrive later don't
 * change what they have already put up.
 */
#include "services/seasons/SeasonCustomizer.h"

#include <map>
#include <optional>
#include <stdexcept>

#include "platform/core/Log.h"
#include "platform/render/Ambience.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/system/Json.h"
#include "services/seasons/SeasonDates.h"
#include "services/settings/GameSettings.h"
#include "services/settings/PlayerPrefsCustom.h"
#include "services/texts/CalendarDate.h"

using namespace platform;

COMPONENT(SeasonCustomizer, season, level, prefabName, changeAmbient, ambientColor, ambientIntensity)

Event<> SeasonCustomizer::datesChanged;

namespace {

std::map<SeasonName, SeasonDates> seasonDates{
    {SeasonName::Halloween, {10, 15, 11, 4}}, {SeasonName::Christmas, {12, 15, 12, 31}},
    {SeasonName::Easter, {4, 3, 4, 17}},      {SeasonName::Lunar, {2, 5, 2, 20}},
    {SeasonName::Summer, {6, 25, 7, 5}},      {SeasonName::Autumn, {11, 22, 12, 3}},
    {SeasonName::Spring, {5, 25, 5, 30}},
};
std::optional<SeasonName> currentSeason;  // none: not worked out yet

// Both ends get the current year, so a range has to begin and end within one year. Where ranges
// overlap, the season that comes first in the map's order wins.
SeasonName SeasonOf(const CalendarDate& now) {
    for (const auto& [season, dates] : seasonDates) {
        const CalendarDate start{now.Year, dates.start_month, dates.start_day};
        // This is the beginning of the last day: 18:00 on 31 December is 64800 seconds past an end
        // of 12/31, and still inside.
        const CalendarDate end{now.Year, dates.end_month, dates.end_day};
        if (!start.IsValid() || !end.IsValid()) {
            LogWarning("the dates of ", NameOf(season), " hold a day that this year doesn't have");
            continue;
        }
        // The season's last day counts as a whole, up to midnight.
        if (now >= start && end.SecondsUntil(now) <= 86400) return season;
    }
    return SeasonName::None;
}

}  // namespace

SeasonName SeasonCustomizer::GetCurrentSeason() {
    // The preference is read only here, so a change of it shows after the next ForgetSeason().
    if (!currentSeason)
        currentSeason = PlayerPrefsCustom::GetInt("CustomizationsDisabled") >= 1
                            ? SeasonName::None
                            : SeasonOf(CalendarDate::Now());
    return *currentSeason;
}

void SeasonCustomizer::ForgetSeason() {
    currentSeason.reset();
}

void SeasonCustomizer::LoadSeasonDates(std::string_view downloadedHandlerText) {
    LogInfo("LoadSeasonDates completed ", downloadedHandlerText.substr(0, 500));
    const Json reply = Json::Parse(downloadedHandlerText, "the season dates");
    // Thrown before the table is touched, so the earlier dates stay in force.
    if (!reply.IsList()) throw std::runtime_error("the season dates aren't a list");
    for (const Json& one : reply.Items()) {
        const std::optional<SeasonName> season = FromName<SeasonName>(one["season"].Text());
        const SeasonDates dates{int(one["start_month"].Int()), int(one["start_day"].Int()),
                                int(one["end_month"].Int()), int(one["end_day"].Int())};
        // Check the dates in a leap year, and ignore impossible ones such as 30 February.
        const bool arePossible = CalendarDate{2024, dates.start_month, dates.start_day}.IsValid() &&
                                 CalendarDate{2024, dates.end_month, dates.end_day}.IsValid();
        // Seasons that the reply leaves out keep the dates they had.
        if (season && season != SeasonName::None && arePossible) seasonDates[*season] = dates;
    }
    // Has to come before the event, or listeners that ask for the season would get the old one.
    ForgetSeason();
    datesChanged.Raise();
}

void SeasonCustomizer::Start() {
    if (season != GetCurrentSeason()) return;
    // The level matters only outside the seasons: a component with level Medium then acts only if
    // graphics_quality is 1.
    if (season == SeasonName::None && int(level) != GameSettings::graphics_quality) return;
    if (!prefabName.empty()) World::Get().Instantiate(Join("Seasons/", prefabName), &GetObject());
    if (changeAmbient) {
        Ambience::Current().colour = ambientColor;
        Ambience::Current().power = ambientIntensity;
    }
}
