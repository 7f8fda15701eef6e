#include "ui/fashion/catwalk/UIModaMiniGameWearing.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaMiniGameWearing)

void UIModaMiniGameWearing::Init(const ModaMinigameData::RoundData& round) {
    UNBUILT;
}
void UIModaMiniGameWearing::FillingInfoClothes() {
    UNBUILT;
}
void UIModaMiniGameWearing::processStatus() {
    UNBUILT;
}
void UIModaMiniGameWearing::setResult(bool res) {
    UNBUILT;
}
void UIModaMiniGameWearing::darPuntosSegundosRestantes() {
    UNBUILT;
}
void UIModaMiniGameWearing::inactivarCajas() {
    UNBUILT;
}
UIModaMiniGameWearingItem* UIModaMiniGameWearing::InstantiateNewItem(ClothType type) {
    return UNBUILT;
}
