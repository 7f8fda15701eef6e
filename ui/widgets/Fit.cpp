/*
 * Shows a rating as lit bars or, without a value, as a question mark, and gives both their
 * tooltips.
 */
#include "ui/widgets/Fit.h"

#include "platform/core/Text.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Panel.h"
#include "services/texts/LocaleManager.h"

using namespace platform;

void ShowFit(SceneObject& bars, SceneObject& questionMark, std::optional<std::int64_t> fit,
             std::string_view key) {
    bars.SetActive(fit.has_value());
    questionMark.SetActive(!fit);
    bars.NeedComponent<Widget>().tooltip = LocaleManager::getLiteral(key);
    questionMark.NeedComponent<Widget>().tooltip = LocaleManager::getLiteral(Join(key, "_unknown"));
    // An empty optional compares as less than any number, so a missing fit ends at badFill without
    // being read.
    const Tone lit = fit >= 4 ? Style::goodFill : fit >= 2 ? Style::warnFill : Style::badFill;
    // A fit of 3 lights the first three panels in warnFill and gives the others the track colour.
    for (std::int64_t i = 0; Panel * bar : bars.FindComponents<Panel>())
        bar->fill = i++ < fit.value_or(0) ? lit : Style::track;
}
