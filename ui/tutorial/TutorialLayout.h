// Keeps the guide's tip and the button that skips it off all that one reads or presses.
#pragma once
#include <vector>

#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Widget;
}

class TutorialLayout : public platform::Component {
public:
    std::vector<platform::Ref<platform::Widget>> tips;
    platform::Ref<platform::Widget> skip, arrow, guide;

    void LateUpdate() override;

private:
    void PlaceTip(platform::Widget& tip);
    bool PutBelow(const platform::Widget& glass, platform::Widget& tip);  // false: it is more than a line
    void PlaceSkip();
    bool IsInTheWay(const platform::Widget& box) const;

    struct Laid {  // for what; anything else asks for a new place
        const void* page = nullptr;
        const platform::Widget* tip = nullptr;
        platform::vec2 tipSize{0};
        bool skips = false;
        platform::vec2 screen{0};
        friend bool operator==(const Laid&, const Laid&) = default;
    } laid_;
    int inTheWay_ = 0;  // how many looks running
    double looked_ = 0;
};
