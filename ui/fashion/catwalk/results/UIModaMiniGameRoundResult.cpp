#include "ui/fashion/catwalk/results/UIModaMiniGameRoundResult.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaMiniGameRoundResult)

void UIModaMiniGameRoundResult::Init() {
    UNBUILT;
}
void UIModaMiniGameRoundResult::ShowScreen() {
    UNBUILT;
}
void UIModaMiniGameRoundResult::OnContinueButton() {
    UNBUILT;
}
