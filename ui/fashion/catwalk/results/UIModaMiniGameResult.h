// What the show brought.
#pragma once
#include <cstdint>

#include "platform/scene/Component.h"

class UIModaMiniGameResult : public platform::Component {
public:
    void Init();
    void OnButtonClose();
    std::int64_t GetPercentage() const;
};
