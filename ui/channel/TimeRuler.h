// A ruler of days that runs under a mark, with a flag at what is due next.
#pragma once
#include <cstdint>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Widget;
}

class TimeRuler : public platform::Component {
public:
    std::int64_t last_day = -1;

    // ---- Set by its template.
    platform::Ref<platform::Widget> timeRuler, encargoFlag, movingFlag, staticFlag;
    float day_width = 300, offset = 170;  // design pixels

    void Start() override;
    void Update() override;
};
