#include "ui/video/setup/DropDownImproved.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(DropDownImproved)

void DropDownImproved::ClearAndAddOptions(std::vector<std::string> options, std::vector<Extra> extras) {
    UNBUILT;
}
DropDownItemImproved* DropDownImproved::GetItemAt(int index) const {
    return UNBUILT;
}
void DropDownImproved::OnDisable() {
    UNBUILT;
}
