#include "world/objects/computer/TComputerPart.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TComputerPart, TObject)
COMPONENT_FROM(TCase, TComputerPart)
COMPONENT_FROM(TKeyboard, TComputerPart)
COMPONENT_FROM(TMouse, TComputerPart)
COMPONENT_FROM(TWebcam, TComputerPart)
COMPONENT_FROM(TMicro, TComputerPart)

int TComputerPart::GetGroup() const {
    return UNBUILT;
}
int TComputerPart::GetUniqueID() const {
    return UNBUILT;
}
void TComputerPart::SetOriginalParent() {
    UNBUILT;
}
