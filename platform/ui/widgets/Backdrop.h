// Behind a full screen: the channel's colours and three soft rings. Dark while one records or edits.
#pragma once
#include "platform/ui/Widget.h"

namespace platform {

class Backdrop : public Widget {
public:
    Backdrop();
    Look<bool> isDark{this, false};

protected:
    void Paint(Painter& painter, const Rect& box) override;
    bool IsOpaque() const override { return true; }
};

}  // namespace platform
