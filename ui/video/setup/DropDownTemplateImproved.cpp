#include "ui/video/setup/DropDownTemplateImproved.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(DropDownTemplateImproved, dropdown, content)

std::vector<DropDownItemImproved*> DropDownTemplateImproved::GetItems() const {
    return UNBUILT;
}
