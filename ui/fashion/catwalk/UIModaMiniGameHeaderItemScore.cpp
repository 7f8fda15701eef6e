#include "ui/fashion/catwalk/UIModaMiniGameHeaderItemScore.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"

COMPONENT(UIModaMiniGameHeaderItemScore, goodBox, badBox)

void UIModaMiniGameHeaderItemScore::Init(bool isGood) {
    platform::Show(goodBox, isGood);
    platform::Show(badBox, !isGood);
}
