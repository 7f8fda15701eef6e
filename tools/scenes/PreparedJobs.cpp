// What a script can ask for about jobs and achievements.
//     job=15       a row of Jobs_data: the game begins on the first day that offers it (give `house` first)
//     NumBreads=9  any name of Statistic: it has already happened so many times
#include <algorithm>
#include <stdexcept>

#include "data/tables/Jobs_data.h"
#include "data/tables/Savegame.h"
#include "platform/core/Text.h"
#include "services/online/Statistics.h"
#include "simulation/engine/Engine.h"
#include "tools/scenes/PreparedGame.h"
#include "ui/info/home/UIWork.h"

using PreparedGame::Setting;

namespace {

void BeginOnTheDayOf(Engine& engine, std::int64_t job) {
    constexpr int longest = 100;  // days; each job is offered within this time
    for (int day = 0; day < longest; ++day)
        if (std::ranges::count(UIWork::GetJobsOfDay(day), job, &DAO::Jobs_data::Id) > 0) {
            engine.savegameData->Current_date = float(day);
            return;
        }
    throw std::runtime_error(platform::Join("no day offers the job ", job, " in this house and channel"));
}

const Setting job(
    "job", [](Engine& engine, double row) { BeginOnTheDayOf(engine, std::int64_t(row)); },
    Setting::BeforeManagers);

const bool canCount = [] {
    for (const platform::EnumMember& what : platform::AllOf<Statistic>())
        Setting(std::string(what.name), [what = Statistic(what.value)](Engine&, double times) {
            Statistics::UpdateStats(what, int(times));
        });
    return true;
}();

}  // namespace
