// Takes the pictures of what is cooked on restaurant night: each dish raw and done, with all that goes with
// it, and the tools. Run it whenever a model or a dish has changed:      art/photos.sh food
#pragma once
#include <string>
#include <vector>

#include "platform/core/Math.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

namespace platform {
class Camera;
class SceneObject;
}  // namespace platform

class FoodPhotographer : public platform::Component {
public:
    platform::Ref<platform::Camera> camera;
    platform::Ref<platform::SceneObject> done;  // shown after the last one

    void Start() override;

private:
    struct Thing {
        std::string model;
        platform::vec3 at{0};
        float size = 1;
    };
    platform::Routine PhotographAll();
    platform::Routine Photograph(std::string picture, std::vector<Thing> things);
};
