/*
 * Slides a ruler of days each frame to match the running game's clock, and moves its flags only
 * when the day number changes. The last day seen is the shared state: it triggers the flag update
 * and is also the origin from which flags are placed.
 */
#include "ui/channel/TimeRuler.h"

#include "data/tables/Agenda.h"
#include "data/tables/Story.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Widget.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/stories/commissions/StoryMakeVideoOutside.h"
#include "simulation/stories/offers/StoryEventCinemaParty.h"
#include "ui/hud/HudRules.h"

using namespace platform;

COMPONENT(TimeRuler, timeRuler, encargoFlag, movingFlag, day_width, offset)

void TimeRuler::Update() {
    const Engine* engine = HudRules::RunningGame();
    if (!engine) return;
    const float now = engine->current_day;
    // Only the fraction of the day moves the ruler. With the default sizes, day 3.25 gives 170 -
    // 0.25 * 300 = 95.
    timeRuler->offset = vec2(std::round(offset - (now - std::floor(now)) * day_width), timeRuler->offset->y);
    // The new day is stored before the flags are placed, because PlaceFlag measures from it.
    // OnEnable resets it to -1 to force an update.
    if (std::exchange(last_day, std::int64_t(now)) == std::int64_t(now)) return;
    FlagCommission(now);
    FlagAgenda();
}

void TimeRuler::PlaceFlag(Widget& flag, float day) const {
    flag.GetObject().SetActive(true);
    flag.offset = vec2(day_width * (day - float(last_day)), flag.offset->y);
}

void TimeRuler::FlagCommission(float now) {
    Show(encargoFlag, false);
    for (const Story* story : Engine::Get()->storyFactory->activeStories) {
        if (dynamic_cast<const StoryEventCinemaParty*>(story) ||
            dynamic_cast<const StoryMakeVideoOutside*>(story))
            continue;
        const float due = story->data->Finish_date;
        // At 5.2, due times after 4.2 and up to 6.2 count. With several, the last one found keeps
        // the single flag.
        if (due <= now + 1 && due > now - 1) PlaceFlag(*encargoFlag, due);
    }
}

void TimeRuler::FlagAgenda() {
    Show(movingFlag, false);
    const auto next = Engine::Get()->agendaDAO->GetNext();
    if (!next) return;
    const auto day = std::int64_t(next->Day);
    if (day == last_day || day == last_day + 1) PlaceFlag(*movingFlag, next->Day);
}
