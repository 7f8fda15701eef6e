// A place where something carried can be dropped.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
struct PointerEvent;
}  // namespace platform

class UISlotEndDragHandler : public platform::Component {
public:
    void OnDrop(platform::PointerEvent& event) override;
    virtual void Dropped(platform::PointerEvent& event) {}
};
