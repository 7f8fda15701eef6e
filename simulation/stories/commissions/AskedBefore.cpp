#include "simulation/stories/commissions/AskedBefore.h"

#include "data/tables/Story.h"
#include "simulation/stories/StoryDAO.h"

std::map<std::int64_t, float> AskedBefore::LastDays(Column what) {
    std::map<std::int64_t, float> days;
    for (const DAO::Story* row : StoryDAO::GetAllStories())
        if (StoryDAO::AsksForVideo(*row)) {
            float& last = days[row->*what];
            last = std::max(last, row->Creation_date);
        }
    return days;
}
