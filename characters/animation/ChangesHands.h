// A thing on its way into a hand, onto a head or back to its place: it goes there instead of being there at
// once, as fast as whoever moves it.
//     ChangesHands::Softly({headphones}, [&] { PutOnHead(headphones); });
#pragma once
#include <functional>
#include <optional>
#include <vector>

#include "platform/scene/Component.h"
#include "services/utilities/TransformCopy.h"

namespace platform {
class Animator;
}

class ChangesHands : public platform::Component {
public:
    using Things = std::vector<platform::Ref<platform::SceneObject>>;
    // `move` puts them where they will be, which may move meanwhile. `around`: the way bends towards there.
    static void Softly(const Things& things, const std::function<void()>& move, float seconds = .35f,
                       std::optional<platform::vec3> around = {});

    void LateUpdate() override;

private:
    void Show();

    TransformCopy from_, to_;               // in the world; in the new parent
    std::optional<platform::vec3> around_;  // in the world
    platform::Ref<platform::SceneObject> parent_;
    platform::Ref<const platform::Animator> mover_;
    float passed_ = 0, seconds_ = 0;
};
