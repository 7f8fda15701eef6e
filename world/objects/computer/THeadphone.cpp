#include "world/objects/computer/THeadphone.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(THeadphone, TComputerPart)

void THeadphone::PutOnPlayer(Character) {
    UNBUILT;
}
void THeadphone::Remove() {
    UNBUILT;
}
