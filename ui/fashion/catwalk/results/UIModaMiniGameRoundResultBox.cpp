#include "ui/fashion/catwalk/results/UIModaMiniGameRoundResultBox.h"

#include "minigames/catwalk/ModaMinigameController.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "ui/fashion/catwalk/UIModaMiniGameHeaderItemScore.h"

using namespace platform;

COMPONENT(UIModaMiniGameRoundResultBox, modelImage, marks, modelName, posesText, timerText, scoreText)

void UIModaMiniGameRoundResultBox::Init(const ModaMinigameData::RoundData& round) {
    modelImage->picture = round.modelImageSprite;
    modelName->text = round.modelName;
    for (std::size_t kind = 0; kind < marks.size(); ++kind) {
        const auto result = round.clothesResult.find(std::int64_t(kind));
        Show(marks[kind], result != round.clothesResult.end());
        if (result != round.clothesResult.end()) marks[kind]->Init(result->second);
    }
    posesText->text = Join(round.qTEGoods, "/", ModaMinigameController::QTEsByRound);
    timerText->text = LocaleManager::formatNumber(round.SecondsScore);
    scoreText->text = LocaleManager::formatNumber(round.totalScore);
    GetObject().NeedComponent<Widget>().Appear();
}
