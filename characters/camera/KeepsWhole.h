// On a camera that leaves out what is near it: people and furniture that would be cut open there aren't seen
// at all.
#pragma once
#include <vector>

#include "characters/camera/CutThings.h"
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Renderer;
class SceneObject;
}  // namespace platform

class KeepsWhole : public platform::Component {
public:
    void OnEnable() override;
    void LateUpdate() override;
    void OnDisable() override;

private:
    struct Part {
        platform::Ref<platform::Renderer> renderer;
        float alpha;
        bool castsShadow;
    };
    struct Person {
        platform::Ref<platform::SceneObject> body;
        std::vector<Part> parts;  // as they were
        float share = 1;          // of their alpha
        void Show(float newShare);
    };
    bool IsCutOpen(platform::vec3 feet) const;
    void LeaveOutFurniture();

    std::vector<Person> people_;
    CutThings furniture_;
    platform::vec3 place_{0};  // from where that was judged
};
