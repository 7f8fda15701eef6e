#include "world/effects/EmoticonOut.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(EmoticonOut)

void EmoticonOut::emoticonDentro() {
    UNBUILT;
}
void EmoticonOut::emoticonFuera() {
    UNBUILT;
}
