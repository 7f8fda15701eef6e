#include "minigames/restaurant/screens/UIDesafioCocinaResult.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIDesafioCocinaResult, UIWindowScreen)

void UIDesafioCocinaResult::In(delegate_InFinished) {
    UNBUILT;
}
void UIDesafioCocinaResult::Out(delegate_OutFinished) {
    UNBUILT;
}
void UIDesafioCocinaResult::FillData() {
    UNBUILT;
}
void UIDesafioCocinaResult::InitializeData() {
    UNBUILT;
}
void UIDesafioCocinaResult::initializeGeneralValues() {
    UNBUILT;
}
void UIDesafioCocinaResult::initializeStep1Values() {
    UNBUILT;
}
void UIDesafioCocinaResult::initializeStep2Values() {
    UNBUILT;
}
void UIDesafioCocinaResult::onClickNextStep() {
    UNBUILT;
}
