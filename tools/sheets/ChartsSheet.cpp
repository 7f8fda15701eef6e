/*
 * Builds one made-up series of sixty values at start and gives the same series to each chart it
 * finds from its object.
 */
#include "tools/sheets/ChartsSheet.h"

#include <cmath>

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Chart.h"

using namespace platform;

COMPONENT(ChartsSheet)

void ChartsSheet::Start() {
    Chart::Series growth{.valueText = [](float value) { return Join(int(value)); },
                         .nameOf = [](int index) { return Join("Day ", index + 1); }};
    // The factor swings between 9 and 15, so the line climbs in waves: day 1 gives about 13, day
    // 60 about 884.
    for (float day = 1; day <= 60; ++day) growth.values.push_back(day * (12 + 3 * std::sin(day / 3)));
    for (Chart* chart : GetObject().FindComponents<Chart>()) chart->Show(growth);
}
