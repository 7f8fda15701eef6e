// A good or a bad mark beside the picture of what it is for.
#pragma once
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class UIModaMiniGameHeaderItemScore : public platform::Component {
public:
    void Init(bool isGood);
    Node goodBox, badBox;
};
