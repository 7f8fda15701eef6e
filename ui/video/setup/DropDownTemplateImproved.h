// The list that a DropDownImproved opens.
#pragma once
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}
class DropDownItemImproved;

class DropDownTemplateImproved : public platform::Component {
public:
    std::vector<DropDownItemImproved*> GetItems() const;

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> dropdown, content;
};
