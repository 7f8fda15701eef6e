#include "ui/fashion/catwalk/UIModaMiniGameMoodBoard.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Image.h"

COMPONENT(UIModaMiniGameMoodBoard)

void UIModaMiniGameMoodBoard::Init(const ModaMinigameData::RoundData& round) {
    UNBUILT;
}
void UIModaMiniGameMoodBoard::setTime(int seconds) {
    UNBUILT;
}
void UIModaMiniGameMoodBoard::OnButtonContinue() {
    UNBUILT;
}
