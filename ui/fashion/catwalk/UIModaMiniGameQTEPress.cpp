#include "ui/fashion/catwalk/UIModaMiniGameQTEPress.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaMiniGameQTEPress)

void UIModaMiniGameQTEPress::StartQTE(float circleSize, float safeInnerSize, float safeOuterSize, int button,
                                      float totalTime, GetQTEResultCallback callback) {
    UNBUILT;
}
void UIModaMiniGameQTEPress::Setup(float circleSize, float safeInnerSize, float safeOuterSize, float time,
                                   int button) {
    UNBUILT;
}
EQTEResult UIModaMiniGameQTEPress::UpdateTime(float percentTime) {
    return UNBUILT;
}
void UIModaMiniGameQTEPress::GoodEffect() {
    UNBUILT;
}
void UIModaMiniGameQTEPress::BadEffect() {
    UNBUILT;
}
void UIModaMiniGameQTEPress::OkPressed() {
    UNBUILT;
}
void UIModaMiniGameQTEPress::cancelPressed() {
    UNBUILT;
}
