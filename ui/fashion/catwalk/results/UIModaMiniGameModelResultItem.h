// One line of it.
#pragma once
#include <cstdint>

#include "platform/scene/Component.h"

class UIModaMiniGameModelResultItem : public platform::Component {
public:
    void DefaultScreen();
    void ShowScore(bool isGood, std::int64_t score);
    void Init(bool isGood, std::int64_t score);
};
