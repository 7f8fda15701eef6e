#include "ui/widgets/ChangeHovers.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(ChangeHovers, hovertext)

void ChangeHovers::HoverText(std::string_view key, int p) {
    UNBUILT;
}
