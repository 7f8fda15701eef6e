// A ground to land on.
#pragma once
#include <vector>

#include "platform/scene/Component.h"

class MiniGameLunarBase;

class MiniGameLunarMap : public platform::Component {
public:
    void Init();

    std::vector<platform::Ref<MiniGameLunarBase>> bases;
};
