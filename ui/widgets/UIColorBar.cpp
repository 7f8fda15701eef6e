/*
 * Drives a bar, its number and its colour from one value between 0 and 1. Init sets the title and
 * empties the bar, ShowValue fills it, and ActiveBuff shows at most one of the two signs.
 */
#include "ui/widgets/UIColorBar.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/texts/LocaleManager.h"

using namespace platform;

COMPONENT(UIColorBar, title, value, bar, bounds, colors, buffIcon, debuffIcon)

void UIColorBar::Init(std::string_view titleKey) {
    GetObject().SetActive(!titleKey.empty());
    if (title && !titleKey.empty()) title->text = LocaleManager::getLiteral(titleKey);
    if (value) value->text = "";
    bar->value = 0;
    ActiveBuff(EBuffType::NONE);
}

void UIColorBar::ShowValue(float finalValue) {
    // This also brings back a bar that Init hid for want of a title.
    GetObject().SetActive(true);
    const float shown = std::clamp(finalValue, 0.f, 1.f);
    if (value) value->text = LocaleManager::formatNumber(shown * 100, 0);
    bar->value = shown;
    if (colors.empty()) return;
    // Bounds must ascend, as the first one not below the value wins: with the defaults 0.33 gives
    // range 0 and 0.5 gives range 1.
    const auto range =
        std::find_if(bounds.begin(), bounds.end(), [shown](float bound) { return shown <= bound; });
    const std::size_t index = range == bounds.end() ? 0 : std::size_t(range - bounds.begin());
    // If there are fewer colours than ranges, the last colour serves the rest.
    bar->fill = colors[std::min(index, colors.size() - 1)];
}

void UIColorBar::ActiveBuff(EBuffType type) {
    Show(buffIcon, type == EBuffType::BUFF);
    Show(debuffIcon, type == EBuffType::DEBUFF);
}
