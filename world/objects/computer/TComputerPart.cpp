#include "world/objects/computer/TComputerPart.h"

#include "platform/scene/ComponentType.h"
#include "world/objects/computer/TComputer.h"

COMPONENT_FROM(TComputerPart, TObject)
COMPONENT_FROM(TCase, TComputerPart)
COMPONENT_FROM(TKeyboard, TComputerPart)
COMPONENT_FROM(TMouse, TComputerPart)
COMPONENT_FROM(TWebcam, TComputerPart)
COMPONENT_FROM(TMicro, TComputerPart)

int TComputerPart::GetGroup() const {
    return computer->GetGroup();
}
int TComputerPart::GetUniqueID() const {
    return std::stoi(std::to_string(GetGroup()) + std::to_string(type) + std::to_string(id));
}

void TComputerPart::SetOriginalParent() {
    const platform::SceneObject& part = GetObject();
    originalParent = part.GetParent();
    originalPosition = part.GetPosition();
    originalRotation = part.GetTurn();
    originalScale = part.GetLocalScale();
}
