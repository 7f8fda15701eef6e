#include "ui/shops/music/UIRadioSubscribeHolder.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIRadioSubscribeHolder)

void UIRadioSubscribeHolder::onClickSubscribeRadio() {
    UNBUILT;
}
