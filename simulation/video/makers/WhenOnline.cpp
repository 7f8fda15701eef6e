#include "simulation/video/makers/WhenOnline.h"

#include <algorithm>
#include <cmath>

#include "data/tables/Video.h"
#include "services/texts/Clock.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"

// Returns the time at which the video will be online. The game moves videos on a hundred times a day, so
// rendering and uploading each take at least a hundredth of a day.
float WhenOnline(const DAO::Video& video) {
    constexpr double ticksADay = 100;
    const auto ticks = [](float days) { return std::ceil(std::max(days, 0.f) * ticksADay); };
    return float((std::floor(Engine::Get()->current_day * ticksADay) +
                  std::max(ticks(video.Render_time - video.Rendered_time), 1.) +
                  std::max(ticks(video.Upload_time - video.Uploaded_time), 1.)) /
                 ticksADay);
}

std::string TellWhenOnline(const DAO::Video& video) {
    return LocaleManager::getLiteral("video_online_when", "when", Clock::WeekdayAndTime(WhenOnline(video)));
}
