#include "ui/fashion/catwalk/UIModaMiniGameHeaderItemScore.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(UIModaMiniGameHeaderItemScore)

void UIModaMiniGameHeaderItemScore::Init(bool isGood) {
    UNBUILT;
}
