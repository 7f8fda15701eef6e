#include "ui/hud/UIStatInfo.h"

#include "data/tables/Vidstar.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/hud/HudRules.h"

using namespace platform;

COMPONENT(UIStatInfo, stat, bar)

float UIStatInfo::GetPercent() const {
    const auto vidstar = HudRules::RunningGame()->GetSelectedVidstar();
    if (!vidstar) return 0;
    switch (stat) {
        case EStat::ENERGY:
            return vidstar->data->Energy;
        case EStat::FOOD:
            return vidstar->data->Hunger;
        case EStat::SOCIAL:
        case EStat::MOTIVATION:  // these have no bar any more
            return 0;
    }
    return 0;
}

void UIStatInfo::Update() {
    if (!HudRules::RunningGame()) return;
    const int halves = int(std::lround(GetPercent() * 2));  // finer steps can't be seen, and each is painted
    if (halves == shown_) return;
    shown_ = halves;
    bar->value = float(std::max(halves, 1)) / 200;  // an empty one keeps a red dot, which pulses
}
