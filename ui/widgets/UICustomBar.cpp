/*
 * Shows an amount as a whole number beside a bar. The setters store the exact amount in myAmount
 * and rewrite the label; ShowExtraPointsCollaborator then works from both, so it has to come after
 * them.
 */
#include "ui/widgets/UICustomBar.h"

#include <cmath>

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"

using namespace platform;

COMPONENT(UICustomBar, imgBlue, imgDanger, label, skillAffect, skillAffectIcon)

namespace {
// Rounds down, so 37.9 reads 37 and a point shows only once it is fully reached.
std::string Whole(float number) {
    return ToText(std::int64_t(std::floor(number)));
}
}  // namespace

void UICustomBar::SetBarLabelByValue(float levelValue) {
    myAmount = levelValue;
    if (label) label->text = Whole(levelValue);
}

void UICustomBar::fill(float amount) {
    imgBlue->value = amount;
}

void UICustomBar::SetPercent(float amount, float cap) {
    SetBarLabelByValue(amount);
    Show(imgDanger, false);
    // 50 of 200 fills a quarter. A cap of 0 or less counts as full, which also avoids dividing by
    // it.
    fill(cap > 0 ? std::clamp(amount / cap, 0.f, 1.f) : 1);
}

// The label shows whole points, and the bar how much of the next point is reached.
void UICustomBar::SetSkillPercent(float skill_amount) {
    SetBarLabelByValue(skill_amount);
    Show(imgDanger, false);
    // 37.4 shows 37 and fills 0.4 of the bar; from 100 on there is no next point, so it stays
    // full.
    fill(skill_amount >= 100 ? 1 : skill_amount - std::floor(skill_amount));
}

void UICustomBar::EnableBarMax() {
    Show(imgDanger, true);
    fill(1);
}

void UICustomBar::ShowExtraPointsCollaborator(float percentChange, int mood) {
    constexpr std::string_view prefixes[] = {" <color=#b72c06>", " <color=#c25600>", " <color=#4f7a00>+",
                                             " <color=#138700>+"};
    // An amount of 40 with a change of 0.25 adds 10. Rounding goes down for losses too: -0.4
    // becomes -1.
    const auto extra = std::int64_t(std::floor(myAmount * percentChange));
    // The text is appended to what the label holds, so a setter must rewrite the label before the
    // next call.
    if (label && extra != 0 && mood >= 0 && mood < int(std::size(prefixes)))
        label->text = Join(label->text.Get(), prefixes[mood], extra, "</color>");
}
