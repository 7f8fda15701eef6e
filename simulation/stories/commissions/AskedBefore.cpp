#include "simulation/stories/commissions/AskedBefore.h"

#include "data/tables/Channel.h"
#include "data/tables/Story.h"
#include "data/tables/Video.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/stories/StoryDAO.h"

AskedBefore::Days AskedBefore::LastDays(std::int64_t DAO::Story::* thing) {
    Days days;
    for (const DAO::Story* row : StoryDAO::GetAllStories())
        if (StoryDAO::AsksForVideo(*row)) {
            float& last = days[row->*thing];
            last = std::max(last, row->Creation_date);
        }
    return days;
}

AskedBefore::Days AskedBefore::LastDaysOfSubjects() {
    Days days = LastDays(&DAO::Story::Param1);
    constexpr int everything = std::numeric_limits<int>::max();
    for (const DAO::Video* video : ChannelDAO::GetLastVideos(ChannelDAO::getChannel()->Id, everything)) {
        float& last = days[video->Extra_id];
        last = std::max(last, video->Publish_date);
    }
    return days;
}
