#include "ui/fashion/catwalk/results/UIModaMiniGameResultBrand.h"

#include <cmath>

#include "data/tables/Company.h"
#include "data/tables/Company_data.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/texts/LocaleManager.h"
#include "simulation/market/CompanyDAO.h"

using namespace platform;

COMPONENT(UIModaMiniGameResultBrand, iconImage, nameText, pointsText, levelText, frontBar, backBar)

static constexpr float startsAfter = .7f, secondsForAll = 1, rests = 1;

std::pair<int, float> UIModaMiniGameResultBrand::GetAffinityLevelValues(float affinity) {
    float from = 0;
    int level = 0;
    for (const int to : CompanyDAO::affinityLevels) {
        if (affinity < float(to)) return {level, (affinity - from) / (float(to) - from)};
        from = float(to);
        ++level;
    }
    return {level, (affinity - from) / (float(CompanyDAO::maxAffinity) - from)};
}

void UIModaMiniGameResultBrand::Init(EBehaviour behaviour, const DAO::Company_data& companydata,
                                     float affinity) {
    if (!CompanyDAO::getUnlockedCompanyById(companydata.Id))
        return LogError(Path(), ": the player doesn't know company ", companydata.Id);
    _behaviour = behaviour;
    _initialAffinity = affinity;
    iconImage->picture = CompanyDAO::GetCompanyImage(&companydata);
    nameText->text = CompanyDAO::GetCompanyName(&companydata);
    Show(pointsText, false);
    const auto [level, part] = GetAffinityLevelValues(_initialAffinity);
    SetLevel(level);
    frontBar->value = backBar->value = part;
}

void UIModaMiniGameResultBrand::SetLevel(int level) {
    _companyLevel = level;
    levelText->text = LocaleManager::getLiteral("catwalk_brand_level", "level", std::to_string(level));
}

void UIModaMiniGameResultBrand::ApplyEffect(int offset, std::function<void()> callback) {
    if (_initialAffinity < 0) return callback();  // the player doesn't know this brand
    pointsText->text = (offset > 0 ? "+" : "") + LocaleManager::formatNumber(std::int64_t(offset));
    pointsText->tone = offset < 0 ? Style::bad : Style::good;
    Show(pointsText, true);
    StartRoutine(Animate(_initialAffinity + float(offset), std::move(callback)));
}

Routine UIModaMiniGameResultBrand::Animate(float affinity, std::function<void()> callback) {
    const bool rises = _behaviour == EBehaviour::INCREASING;
    co_await Seconds(startsAfter);
    const auto [level, part] = GetAffinityLevelValues(affinity);
    while (_companyLevel != level) {
        co_await FillBoth(rises);
        SetLevel(_companyLevel + (rises ? 1 : -1));
        frontBar->value = backBar->value = !rises;
    }
    co_await FillBoth(part);
    callback();
}

Routine UIModaMiniGameResultBrand::FillBoth(float value) {
    const bool rises = _behaviour == EBehaviour::INCREASING;
    const Ref<ProgressBar> first = rises ? backBar : frontBar, second = rises ? frontBar : backBar;
    for (const Ref<ProgressBar>& bar : {first, second}) {
        const float seconds = secondsForAll * std::abs(value - bar->value);
        bar->MoveTo(value, seconds);
        co_await Seconds(seconds + (bar == first ? rests : 0));
    }
}
