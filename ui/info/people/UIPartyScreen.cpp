#include "ui/info/people/UIPartyScreen.h"

#include "platform/scene/ComponentType.h"
#include "ui/widgets/UIGenericItemBox.h"

COMPONENT_FROM(UIPartyScreen, UIWindowScreen, origianlBoxItem, trContent)

UIGenericItemBox& UIPartyScreen::GetBoxItem() {
    return AddBox<UIGenericItemBox>(origianlBoxItem, *trContent);
}
