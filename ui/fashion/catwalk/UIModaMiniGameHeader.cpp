#include "ui/fashion/catwalk/UIModaMiniGameHeader.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaMiniGameHeader)

void UIModaMiniGameHeader::StartCountDown(float time) {
    UNBUILT;
}
void UIModaMiniGameHeader::Init(const ModaMinigameData::RoundData* round) {
    UNBUILT;
}
void UIModaMiniGameHeader::UpdateScore(int newScore) {
    UNBUILT;
}
void UIModaMiniGameHeader::setScore() {
    UNBUILT;
}
void UIModaMiniGameHeader::setTimer(int tiempo) {
    UNBUILT;
}
