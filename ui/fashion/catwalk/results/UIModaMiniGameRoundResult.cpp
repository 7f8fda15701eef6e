#include "ui/fashion/catwalk/results/UIModaMiniGameRoundResult.h"

#include "minigames/catwalk/ModaMinigameController.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/scene/World.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "ui/fashion/catwalk/results/UIModaMiniGameRoundResultBox.h"
#include "ui/input/GamepadGUIController.h"

using namespace platform;

COMPONENT(UIModaMiniGameRoundResult, models, totalScorePanel, boxTemplate, totalScore, nextButton)

void UIModaMiniGameRoundResult::Awake() {
    Listen(nextButton->clicked, [] { ModaMinigameController::instance->startGameResult(); });
}
void UIModaMiniGameRoundResult::OnDisable() {
    GamepadGUIController::Close(*this);
}

void UIModaMiniGameRoundResult::Init() {
    Show(totalScorePanel, false);
    Show(nextButton, false);
    StartRoutine(ShowScreen());
}

Routine UIModaMiniGameRoundResult::ShowScreen() {
    const ModaMinigameData& data = *ModaMinigameController::instance->data;
    for (const ModaMinigameData::RoundData& round : data.roundData) {
        World::Get()
            .Instantiate(boxTemplate, models.Get())
            .NeedComponent<UIModaMiniGameRoundResultBox>()
            .Init(round);
        co_await Seconds(.5);
    }
    co_await Seconds(.2);
    Show(totalScorePanel, true);
    totalScore->CountTo(double(data.GetScore()),
                        [](double score) { return LocaleManager::formatNumber(std::int64_t(score)); });
    co_await Seconds(.2);
    Show(nextButton, true);
    GamepadGUIController::Open(*this, ModaMinigameController::Pause);
    Focus::Set(nextButton.Get());
}
