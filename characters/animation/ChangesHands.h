// A thing on its way into a hand, onto a head or back to its place: it goes there instead of being there at
// once.
//     ChangesHands::Softly({headphones}, [&] { PutOnHead(headphones); });
#pragma once
#include <functional>
#include <vector>

#include "platform/scene/Component.h"
#include "services/utilities/TransformCopy.h"

class ChangesHands : public platform::Component {
public:
    using Things = std::vector<platform::Ref<platform::SceneObject>>;
    // `move` puts them where they will be, which may move meanwhile.
    static void Softly(const Things& things, const std::function<void()>& move, float seconds = .35f);

    void LateUpdate() override;

private:
    void Show();

    TransformCopy from_, to_;  // in the world; in the new parent
    platform::Ref<platform::SceneObject> parent_;
    float passed_ = 0, seconds_ = 0;
};
