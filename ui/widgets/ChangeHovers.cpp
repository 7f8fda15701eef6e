/*
 * Sets one label of a card by its position; a negative or too large position changes nothing.
 */
#include "ui/widgets/ChangeHovers.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(ChangeHovers, hovertext)

void ChangeHovers::HoverText(std::string_view key, int p) {
    if (p >= 0 && std::size_t(p) < hovertext.size()) hovertext[std::size_t(p)]->text = std::string(key);
}
