#include "ui/video/scores/SkillMeter.h"

#include <algorithm>

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/texts/LocaleManager.h"
#include "ui/video/scores/CardSkill.h"

using namespace platform;

COMPONENT(SkillMeter, picture, title, points, bar)

void SkillMeter::Init(int skill) {
    const CardSkill& shown = *CardSkill::Of(skill);
    picture->icon = std::string(shown.icon);
    title->text = LocaleManager::getLiteral(shown.name);
    bar->fill = shown.fill;
}

void SkillMeter::Show(std::int64_t value, std::int64_t target) {
    bar->MoveTo(target < 1 ? 0 : std::clamp(float(value) / float(target), 0.f, 1.f));
    points->text = Join(LocaleManager::formatNumber(value), "/", LocaleManager::formatNumber(target));
}

void SkillMeter::Empty() {
    bar->value = 0;
    points->text = "";
}
