#include "simulation/video/makers/WhenOnline.h"

#include <algorithm>
#include <cmath>

#include "data/tables/Video.h"
#include "services/texts/Clock.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"

// Rendering and uploading each take whole ticks, and at least one.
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
