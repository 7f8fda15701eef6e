// One shop on the browser's first page.
#pragma once
#include "platform/ui/Control.h"

namespace platform {
class Icon;
class Label;
class Panel;
}  // namespace platform
struct Store;

class UIButtonMainShop : public platform::Control {
public:
    void Show(const Store& store, bool isUnlocked);
    float FocusRadius() const override;

    platform::Ref<platform::Panel> backing;
    platform::Ref<platform::Icon> emoji, lock;
    platform::Ref<platform::Label> title, line;

protected:
    void Paint(platform::Painter& painter, const platform::Rect& box) override;
};
