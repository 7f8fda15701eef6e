/*
 * Shows the one card that explains relationVidstar and hides the others.
 */
#include "ui/widgets/HoverRelations.h"

#include <array>

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT_FROM(HoverRelations, NewHover, relationTypes)

void HoverRelations::ActiveHover() {
    // The cards are listed in another order than the relations: relation 4 uses card 8, and
    // relation 8 uses card 6.
    constexpr std::array<std::size_t, 9> places{0, 1, 2, 3, 8,
                                                4, 5, 7, 6};  // by the numbers of the relations
    for (const auto& card : relationTypes) card->SetActive(false);
    // A negative number becomes a huge one here and fails the range check, so no card is shown.
    const std::size_t relation = std::size_t(relationVidstar);
    if (relation < places.size() && places[relation] < relationTypes.size())
        relationTypes[places[relation]]->SetActive(true);
}
