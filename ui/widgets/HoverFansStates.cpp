/*
 * Pairs states and explanations by position: when the card is activated, explanation i is shown
 * exactly if state i is active.
 */
#include "ui/widgets/HoverFansStates.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT_FROM(HoverFansStates, NewHover, fanStates, fanStatesHovers)

void HoverFansStates::ActiveHover() {
    for (std::size_t i = 0; i < std::min(fanStates.size(), fanStatesHovers.size()); ++i)
        fanStatesHovers[i]->SetActive(fanStates[i]->IsActiveSelf());
}
