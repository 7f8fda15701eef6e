// Gives every model below this object a Collider of its shape, unless it has one.
//     <Object name="Furniture"><ModelColliders/> ... </Object>
#pragma once
#include "platform/scene/Component.h"

namespace platform {

class ModelColliders : public Component {
public:
    void Awake() override;
};

}  // namespace platform
