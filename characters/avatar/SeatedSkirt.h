// Lays a skirt on the legs of whoever sits, because cloth that is cut wide would stand out like a board, and
// a mantle on the seat, because it would go through. Hangs on the Skeleton.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class Skeleton;
}

class SeatedSkirt : public platform::Component {
public:
    void Awake() override;
    void LateUpdate() override;

private:
    platform::Ref<platform::Skeleton> skeleton_;
    int hips_ = -1, back_ = -1;
};
