#include "ui/widgets/UIFiltersShopStatus.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Control.h"

COMPONENT(UIFiltersShopStatus, buttonsGo)

void UIFiltersShopStatus::SectionActive(int e) {
    UNBUILT;
}
void UIFiltersShopStatus::SelectSection(int e) {
    UNBUILT;
}
void UIFiltersShopStatus::DeselectSection(int e) {
    UNBUILT;
}
