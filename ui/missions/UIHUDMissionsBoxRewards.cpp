/*
 * Shows a counter for each kind of reward above zero, one after the other, in place of the box's
 * content. init writes the texts, switches the object on and starts ShowRewards, which at the end
 * fades the box and switches the object off again.
 */
#include "ui/missions/UIHUDMissionsBoxRewards.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Counter.h"
#include "services/texts/LocaleManager.h"
#include "services/texts/ShortNumber.h"
#include "ui/missions/UIHUDMissionsBox.h"

using namespace platform;

COMPONENT(UIHUDMissionsBoxRewards, moneyBox, expBox, personalityBox)

void UIHUDMissionsBoxRewards::OnEnable() {
    for (const auto& one : {moneyBox, expBox, personalityBox}) one->GetObject().SetActive(false);
}

void UIHUDMissionsBoxRewards::init(UIHUDMissionsBox& box, int money, int exp, int personality) {
    moneyBox->text = LocaleManager::formatMoney(float(money), 0);
    expBox->text = ShortNumber(exp);
    personalityBox->text = LocaleManager::formatNumber(std::int64_t(personality));
    GetObject().SetActive(true);
    // Under a parent that is switched off the object stays inactive in spite of SetActive, so no
    // routine is started.
    if (!GetObject().IsActive()) {
        box.isActive = false;
        return;
    }
    StartRoutine(ShowRewards(box, money > 0, exp > 0, personality > 0));
}

Routine UIHUDMissionsBoxRewards::ShowRewards(Ref<UIHUDMissionsBox> box, bool hasMoney, bool hasExperience,
                                             bool hasPersonality) {
    // Money and experience together take 1 + 2 × 0.2 + 2.5 + 1 = 4.9 seconds; no reward takes 1 +
    // 1 = 2.
    constexpr float before = 1, between = .2f, stays = 2.5f, leaves = 1;  // seconds
    const bool hasReward = hasMoney || hasExperience || hasPersonality;
    co_await Seconds(before);
    // If there is no reward, keep the text, because the box would be empty without it.
    box->content->GetObject().SetActive(!hasReward);
    const std::pair<Ref<Counter>, bool> all[] = {
        {moneyBox, hasMoney}, {expBox, hasExperience}, {personalityBox, hasPersonality}};
    for (const auto& [one, isShown] : all) {
        if (!isShown) continue;
        one->GetObject().SetActive(true);
        one->scale = .4f;
        one->ScaleTo(1);
        co_await Seconds(between);
    }
    if (hasReward) co_await Seconds(stays);
    box->Leave();
    co_await Seconds(leaves);
    // Brought back only after the fade, ready for the next goal.
    box->content->GetObject().SetActive(true);
    GetObject().SetActive(false);
}
