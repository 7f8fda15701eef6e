// The persistent root of what all scenes of a game share. Each of them brings a copy: only the first one
// stays. Scenes without one (the menu, films) show nothing of it.
#pragma once
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}  // namespace platform

class CommonClon : public platform::Component {
public:
    static platform::Ref<CommonClon> instance;
    static void CheckAvailability();
    static void Renew();  // it goes with this scene: the next one brings its own, in another language
    void Check();         // shows or hides its children, and begins the scene's game
    void Awake() override;

private:
    struct Child {
        platform::Ref<platform::SceneObject> object;
        bool wasActive;
    };
    std::vector<Child> children_;
    bool isNoted_ = false, isInScene_ = false, isOutdated_ = false;
};
