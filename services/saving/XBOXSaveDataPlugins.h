// A mark on scene objects of a console: it does nothing here.
#pragma once

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}  // namespace platform

class XBOXSaveDataPlugins : public platform::Component {
public:
    platform::Ref<platform::SceneObject> alert;
};
