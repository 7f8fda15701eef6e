/*
 * Makes the filter a component; its numbers are plain fields that the template can set.
 */
#include "ui/shops/fashion/UITobbyFilters.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UITobbyFilters)

void UITobbyFilters::CheckNumberOfClothesOfTheFilter() {
    UNBUILT;
}
bool UITobbyFilters::IsFilterActive() const {
    return UNBUILT;
}
