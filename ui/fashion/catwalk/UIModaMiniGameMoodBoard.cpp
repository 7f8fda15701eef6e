#include "ui/fashion/catwalk/UIModaMiniGameMoodBoard.h"

#include <map>

#include "data/tables/Cloth_item.h"
#include "minigames/catwalk/ModaMinigameController.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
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

// Returns the most common style among the garments. If several are equally common, the
// round's style comes first.
static ModaStyle StyleOfMost(const ModaMinigameData::RoundData& round) {
    std::map<ModaStyle, int> pieces;
    for (const DAO::Cloth_item* item : round.avatar_pieces)
        if (item) ++pieces[ModaLibraryDAO::GetStyleByName(item->Style_1)];
    pieces.erase(ModaStyle::None);
    ModaStyle most = round.estilo;
    for (const auto& [style, count] : pieces)
        if (count > pieces[most]) most = style;
    return most;
}

void UIModaMiniGameMoodBoard::Init(const ModaMinigameData::RoundData& round) {
    modelImage->picture = round.modelImageSprite;
    modelName->text = round.modelName;
    styleText->text = ModaLibraryDAO::GetStyleName(StyleOfMost(round));
    GetObject().NeedComponent<Widget>().Appear();
}

void UIModaMiniGameMoodBoard::setTime(int seconds) {
    timerText->text = LocaleManager::formatTimeLeftSecs(float(seconds));
}
