/*
 * Turns a number into a titled gauge whose length and colour both follow one clamped heat value.
 */
#include "ui/video/comments/Termometer.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/texts/LocaleManager.h"

using namespace platform;

COMPONENT(Termometer, title, value, termo)

void Termometer::ShowValueInstant(std::string_view text, int finalValue) {
    GetObject().SetActive(!text.empty());
    title->text = LocaleManager::getLiteral(text);
    value->text = LocaleManager::formatNumber(std::int64_t(finalValue));
    // Only the bar is clamped: 130 fills it completely but is still written as 130.
    const float heat = std::clamp(float(finalValue) / 100, 0.f, 1.f);
    termo->value = heat;
    // A value of 75 gives heat .75, and so a factor of .5 between sun and badFill.
    termo->fill = heat < .5f ? Mix(Style::infoFill, Style::sun, heat * 2)
                             : Mix(Style::sun, Style::badFill, heat * 2 - 1);
}
