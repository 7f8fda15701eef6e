#include "ui/video/results/SkillRow.h"

#include <cmath>

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "platform/ui/widgets/Tag.h"
#include "services/texts/LocaleManager.h"
#include "ui/info/profile/VideoSkills.h"

using namespace platform;

COMPONENT(SkillRow, picture, title, level, bar, gain)

void SkillRow::Init(const VideoSkill& skill, float value) {
    picture->icon = std::string(skill.icon);
    picture->backing = skill.tint;
    title->text = LocaleManager::getLiteral(skill.name);
    bar->fill = skill.fill;
    shown_ = wanted_ = value;
    ShowValue();
}

void SkillRow::ShowValue() {
    level->text = LocaleManager::formatNumber(std::int64_t(shown_));
    bar->value = shown_ >= 100 ? 1 : shown_ - std::floor(shown_);
}

void SkillRow::ShowMax() {
    bar->value = 1;
    gain->text = LocaleManager::getLiteral("courses_max");
    Show(gain, true);
}

void SkillRow::Raise(float to, float levelsASecond) {
    wanted_ = to;
    speed_ = levelsASecond;
    gain->kind = TagKind::Good;
    gain->icon = "rise";
    gain->text = LocaleManager::formatNumber(std::int64_t(std::ceil(to - shown_ - .01f)));
    Show(gain, true);
    gain->Appear();
}

void SkillRow::Update() {
    if (shown_ >= wanted_) return;
    shown_ = std::min(shown_ + speed_ * Time::Delta(), wanted_);
    ShowValue();
}
