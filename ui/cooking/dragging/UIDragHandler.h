// An icon that the pointer can carry. Kinds of it override the last three.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
struct PointerEvent;
}  // namespace platform

class UIDragHandler : public platform::Component {
public:
    bool isEnabled = true;
    void OnBeginDrag(platform::PointerEvent& event) override;
    void OnDrag(platform::PointerEvent& event) override;
    void OnEndDrag(platform::PointerEvent& event) override;
    virtual void OnBeginD(platform::PointerEvent& event) {}
    virtual void OnD(platform::PointerEvent& event) {}
    virtual void OnEndD(platform::PointerEvent& event) {}
};
