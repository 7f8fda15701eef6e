// A kind of garment with a good or a bad mark.
#pragma once
#include <cstdint>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

namespace platform {
class Icon;
}

class UIModaMiniGameHeaderItemScore : public platform::Component {
public:
    void Init(std::int64_t kind, bool isGood);

    platform::Ref<platform::Icon> icon;
    Node goodBox, badBox;
};
