#include "ui/widgets/Hover.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(Hover)

void Hover::HideHover() {
    UNBUILT;
}
void Hover::Awake() {
    UNBUILT;
}
void Hover::Update() {
    UNBUILT;
}
