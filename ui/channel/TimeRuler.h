// A ruler of days that runs under a mark, with flags at what is due next.
#pragma once
#include <cstdint>

#include "platform/scene/Component.h"

namespace platform {
class Widget;
}

class TimeRuler : public platform::Component {
public:
    void OnEnable() override { last_day = -1; }
    void Update() override;

    // ---- Set by its template. The flags stand on the ruler.
    platform::Ref<platform::Widget> timeRuler, encargoFlag, movingFlag;
    float day_width = 300, offset = 170;  // design pixels

private:
    void PlaceFlag(platform::Widget& flag, float day) const;
    void FlagCommission(float now);
    void FlagAgenda();

    std::int64_t last_day = -1;
};
