/*
 * Looks the key up once, on Awake, so a key changed later doesn't reach the tooltip by itself.
 */
#include "services/texts/LocaleTooltip.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Widget.h"
#include "services/texts/LocaleManager.h"

COMPONENT(LocaleTooltip, key)

void LocaleTooltip::Awake() {
    auto& widget = GetObject().NeedComponent<platform::Widget>();
    widget.takesPointer = true;
    widget.tooltip = LocaleManager::getLiteral(key);
}
