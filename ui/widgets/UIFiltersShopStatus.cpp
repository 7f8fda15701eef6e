/*
 * Marks the open section by making its button unpressable. SectionActive frees all the buttons
 * first, so only the new one is left blocked; the other two change a single button.
 */
#include "ui/widgets/UIFiltersShopStatus.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/Control.h"

COMPONENT(UIFiltersShopStatus, buttonsGo)

void UIFiltersShopStatus::SectionActive(int e) {
    for (const auto& button : buttonsGo) button->interactable = true;
    SelectSection(e);
}
void UIFiltersShopStatus::SelectSection(int e) {
    // An index outside the list is ignored, so SectionActive(-1) leaves every button pressable.
    if (e >= 0 && std::size_t(e) < buttonsGo.size()) buttonsGo[std::size_t(e)]->interactable = false;
}
void UIFiltersShopStatus::DeselectSection(int e) {
    if (e >= 0 && std::size_t(e) < buttonsGo.size()) buttonsGo[std::size_t(e)]->interactable = true;
}
