#include "ui/widgets/AlphaUIComponent.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Widget.h"

COMPONENT(AlphaUIComponent)

void AlphaUIComponent::InitComponents() {
    UNBUILT;
}
void AlphaUIComponent::ApplyAlpha(float newAlpha) {
    UNBUILT;
}
void AlphaUIComponent::Start() {
    UNBUILT;
}
