#include "ui/video/results/SkillRow.h"

#include <algorithm>
#include <cmath>

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "platform/ui/widgets/Tag.h"
#include "services/texts/LocaleManager.h"
#include "ui/info/profile/VideoSkills.h"

using namespace platform;

COMPONENT(SkillRow, picture, ownPicture, title, level, bar, gain)

void SkillRow::Init(const VideoSkill& skill, float value) {
    Init(LocaleManager::getLiteral(skill.name), nullptr, value, 100);
    picture->icon = std::string(skill.icon);
    picture->backing = skill.tint;
    bar->fill = skill.fill;
}

void SkillRow::Init(std::string name, std::shared_ptr<Picture> image, float value, float cap) {
    GetObject().SetActive(true);
    picture->icon = image ? "" : "talent";
    picture->backing = Style::accentTint;
    ownPicture->picture = std::move(image);
    title->text = std::move(name);
    cap_ = cap;
    shown_ = wanted_ = value;
    ShowValue(value);
}

void SkillRow::ShowValue(float value) {
    if (int(value) > int(shown_)) {  // reached a new level
        level->scale = 1.7f;
        level->ScaleTo(1, .5f);
        level->tone = Style::good;
    }
    shown_ = value;
    level->text = LocaleManager::formatNumber(std::int64_t(shown_));
    bar->value = shown_ >= cap_ ? 1 : shown_ - std::floor(shown_);
}

void SkillRow::ShowMax() {
    bar->value = 1;
    gain->icon = "";
    gain->text = LocaleManager::getLiteral("courses_max");
    Show(gain, true);
}

void SkillRow::Raise(float to, float levelsASecond, int decimals) {
    wanted_ = std::min(to, std::max(cap_, shown_));
    speed_ = levelsASecond;
    if (wanted_ <= shown_) return;
    const float steps = std::pow(10.f, float(decimals));
    gain->kind = TagKind::Good;
    gain->icon = "rise";
    gain->text = LocaleManager::formatNumber(
        std::max(std::ceil((wanted_ - shown_) * steps - .01f), 1.f) / steps, decimals);
    Show(gain, true);
    gain->Appear();
}

void SkillRow::Finish() {
    if (shown_ < wanted_) ShowValue(wanted_);
}

void SkillRow::Update() {
    if (shown_ < wanted_) ShowValue(std::min(shown_ + speed_ * Time::Delta(), wanted_));
}
