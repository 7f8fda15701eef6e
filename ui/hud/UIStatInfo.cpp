#include "ui/hud/UIStatInfo.h"

#include <algorithm>

#include "data/tables/Vidstar.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/NeedKinds.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/hud/HudRules.h"

using namespace platform;

COMPONENT(UIStatInfo, bar, icon, trend)

void UIStatInfo::Init(EStat need) {
    stat_ = need;
    const NeedKind& kind = NeedKind::Of(need);
    icon->icon = std::string(kind.icon);
    HudRules::SetTooltip(GetObject().NeedComponent<Widget>(), kind.tooltip);
}

float UIStatInfo::GetPercent() const {
    const auto vidstar = HudRules::RunningGame()->GetSelectedVidstar();
    return vidstar ? vidstar->data->*NeedKind::Of(stat_).percent : 0;
}

float UIStatInfo::GetSpeed() const {
    const Engine& engine = *HudRules::RunningGame();
    const auto vidstar = engine.GetSelectedVidstar();
    if (!vidstar || engine.game_paused || engine.SpeedFactor() <= 0 || !Loader::IsInHouse()) return 0;
    return ((*vidstar).*NeedKind::Of(stat_).speed)();
}

void UIStatInfo::ShowTrend() {
    const float speed = GetSpeed();
    const bool isFull = speed > 0 && GetPercent() >= 100, isEmpty = speed < 0 && GetPercent() <= 0;
    trend->alpha = speed != 0 && !isFull && !isEmpty ? 1 : 0;
    trend->icon = speed > 0 ? "up" : "down";
    trend->tone = speed > 0 ? Style::good : Style::dim;
}

void UIStatInfo::Update() {
    if (!HudRules::RunningGame()) return;
    ShowTrend();
    const int halves = int(std::lround(GetPercent() * 2));  // finer steps can't be seen, but would be painted
    if (halves == shown_) return;
    shown_ = halves;
    bar->value = float(std::max(halves, 1)) / 200;  // an empty bar still shows a red dot, which pulses
}
