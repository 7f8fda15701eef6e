#include "ui/fashion/catwalk/UIModaMiniGameHeader.h"

#include <cmath>

#include "data/tables/Moda_brand.h"
#include "data/tables/Moda_minigame_shows.h"
#include "minigames/catwalk/ModaMinigameController.h"
#include "platform/core/Text.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/market/CompanyDAO.h"
#include "ui/fashion/catwalk/ScoreToBeat.h"

using namespace platform;

COMPONENT(UIModaMiniGameHeader, placeImage, trademarkImage, placeText, trademarkText, roundsText, modelText,
          timerText, totalPoints, toBeatText, countDownText, countDownPanel, modelBox)

static constexpr int hurry = 5;  // seconds before the end, when the timer turns red

void UIModaMiniGameHeader::StartCountDown(float time) {
    Show(countDownPanel, true);
    SoundManager::playSound("countdown");
    StartRoutine(CountDown(time));
}

Routine UIModaMiniGameHeader::CountDown(float left) {
    std::string shown;
    while (left > 0) {
        const std::string text =
            left > 1 ? std::to_string(int(left)) : LocaleManager::getLiteral("_ui_minigame_go");
        if (text != shown) {
            countDownText->text = shown = text;
            countDownText->scale = 1.4f;
            countDownText->ScaleTo(1, .25f, Ease::OutCubic);
        }
        co_await NextFrame();
        if (Time::Scale() > 0) left -= Time::RealDelta();
    }
    Show(countDownPanel, false);
}

void UIModaMiniGameHeader::Init(const ModaMinigameData::RoundData* round) {
    if (!round) return;
    ModaMinigameController& show = *ModaMinigameController::instance;
    const ModaMinigameData& data = *show.data;
    UpdateScore(int(data.GetScore()));
    Show(countDownPanel, false);
    roundsText->text = Join(show.currentRound + 1, " / ", data.roundData.size());
    modelText->text = round->modelName;
    Show(modelBox, !round->modelName.empty());
    ShowScoreToBeat(*toBeatText);
    placeText->text = LocaleManager::getLiteral(data.show_config->Show);
    placeImage->picture = show.getPasarelaSprite();
    if (data.brand) {
        trademarkText->text = CompanyDAO::GetCompanyName(data.company);
        trademarkImage->picture = CompanyDAO::GetCompanyImage(data.company);
    }
    GetObject().NeedComponent<Widget>().Appear();
}

void UIModaMiniGameHeader::UpdateScore(int newScore) {
    currentScoreShowing = newScore;
    totalPoints->text = LocaleManager::formatNumber(std::int64_t(newScore));
}

void UIModaMiniGameHeader::setScore() {
    const int target = int(ModaMinigameController::instance->data->GetScore());
    if (!IsActive()) return UpdateScore(target);
    if (counting_) StopRoutine(counting_);
    counting_ = StartRoutine(AnimateScore(target));
    totalPoints->scale = 1.3f;
    totalPoints->ScaleTo(1, .4f);
}

Routine UIModaMiniGameHeader::AnimateScore(int target) {
    constexpr float duration = .5f;
    const int from = currentScoreShowing;
    for (float t = 0; t < 1;) {
        co_await NextFrame();
        t = std::min(t + Time::Delta() / duration, 1.f);
        UpdateScore(int(std::nearbyint(float(from) + float(target - from) * t)));
    }
}

void UIModaMiniGameHeader::setTimer(int tiempo) {
    timerText->text = LocaleManager::formatTimeLeftSecs(float(std::max(tiempo, 0)));
    if (tiempo < 1) return;
    timerText->tone = tiempo <= hurry ? Style::bad : Style::warn;
}
