// One cuisine to choose.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
class Switch;
}  // namespace platform

class GastronomiaItem : public platform::Component {
public:
    platform::Ref<platform::SceneObject> Block;
    platform::Ref<platform::Switch> tog;
    void Active();
    void DesActive();
};
