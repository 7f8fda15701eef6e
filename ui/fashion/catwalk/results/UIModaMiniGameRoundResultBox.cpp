#include "ui/fashion/catwalk/results/UIModaMiniGameRoundResultBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaMiniGameRoundResultBox)

void UIModaMiniGameRoundResultBox::Init(int num) {
    UNBUILT;
}
void UIModaMiniGameRoundResultBox::FIllScores() {
    UNBUILT;
}
