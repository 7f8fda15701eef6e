#include "ui/fashion/catwalk/results/UIModaMiniGameRoundResultBox.h"

#include "minigames/catwalk/ModaMinigameController.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "ui/fashion/catwalk/UIModaMiniGameHeaderItemScore.h"

using namespace platform;

COMPONENT(UIModaMiniGameRoundResultBox, modelImage, marks, markTemplate, modelName, posesText, timerText,
          scoreText)

void UIModaMiniGameRoundResultBox::Init(const ModaMinigameData::RoundData& round) {
    modelImage->picture = round.modelImageSprite;
    modelName->text = round.modelName;
    for (const auto& [kind, isGood] : round.clothesResult)
        World::Get()
            .Instantiate(markTemplate, marks.Get())
            .NeedComponent<UIModaMiniGameHeaderItemScore>()
            .Init(kind, isGood);
    posesText->text = Join(round.qTEGoods, "/", ModaMinigameController::QTEsByRound);
    timerText->text = LocaleManager::formatNumber(round.SecondsScore);
    scoreText->text = LocaleManager::formatNumber(round.totalScore);
    GetObject().NeedComponent<Widget>().Appear();
}
