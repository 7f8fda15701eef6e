#include "ui/fashion/catwalk/UIModaMiniGameMoodBoard.h"

#include "minigames/catwalk/ModaMinigameController.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "ui/input/GamepadGUIController.h"

using namespace platform;

COMPONENT(UIModaMiniGameMoodBoard, modelImage, modelName, styleText, timerText, continueButton)

void UIModaMiniGameMoodBoard::Awake() {
    Listen(continueButton->clicked, [] { ModaMinigameController::instance->continueButton_click(); });
}
void UIModaMiniGameMoodBoard::OnEnable() {
    GamepadGUIController::Open(*this, ModaMinigameController::Pause);
    Focus::Set(continueButton.Get());
}
void UIModaMiniGameMoodBoard::OnDisable() {
    GamepadGUIController::Close(*this);
}

void UIModaMiniGameMoodBoard::Init(const ModaMinigameData::RoundData& round) {
    modelImage->picture = round.modelImageSprite;
    modelName->text = round.modelName;
    styleText->text = ModaLibraryDAO::GetStyleName(round.estilo);
    GetObject().NeedComponent<Widget>().Appear();
}

void UIModaMiniGameMoodBoard::setTime(int seconds) {
    timerText->text = LocaleManager::formatTimeLeftSecs(float(seconds));
}
