#include "ui/fashion/catwalk/results/UIModaMiniGameModelResult.h"

#include "data/DAOExcel.h"
#include "data/tables/Moda_minigame_game_balance.h"
#include "minigames/catwalk/ModaMinigameController.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Widget.h"
#include "ui/fashion/catwalk/results/UIModaMiniGameModelResultItem.h"

using namespace platform;

COMPONENT(UIModaMiniGameModelResult, posesBox, clothesBox)

static constexpr float timeWaiting = .3f, timeToRead = 5;  // seconds

void UIModaMiniGameModelResult::OnEnable() {
    for (const std::vector<Line>& lines : {posesBox, clothesBox})
        for (const Line& line : lines) Show(line, false);
    GetObject().NeedComponent<Widget>().Appear();
    StartRoutine(ShowResults());
}

// A garment that nobody chose in time has no line.
Routine UIModaMiniGameModelResult::ShowResults() {
    const auto& balance = *DAO::DAOExcel::Moda_minigame_game_balance;
    for (std::size_t i = 0; i < std::min(posesBox.size(), qteResults.size()); ++i) {
        const bool isGood = qteResults[i] == EQTEResult::Success;
        posesBox[i]->ShowScore(isGood, isGood ? balance.points_per_qte->Value : 0);
        co_await Seconds(timeWaiting);
    }
    const ModaMinigameData::RoundData& round = *ModaMinigameController::instance->getCurentRoundData();
    for (const auto& [kind, isGood] : round.clothesResult) {
        clothesBox.at(std::size_t(kind))->ShowScore(isGood, isGood ? balance.points_per_clothing->Value : 0);
        co_await Seconds(timeWaiting);
    }
    co_await Seconds(timeToRead);
    ModaMinigameController::instance->GoToCamerino();
}
