/*
 * Hands an opacity on to the Widget of its own object and keeps no copy itself.
 */
#include "ui/widgets/AlphaUIComponent.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Widget.h"

COMPONENT(AlphaUIComponent)

void AlphaUIComponent::ApplyAlpha(float newAlpha) {
    GetObject().NeedComponent<platform::Widget>().alpha = newAlpha;
}
