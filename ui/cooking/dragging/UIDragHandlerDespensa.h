// An ingredient on its way to the bin.
#pragma once
#include "ui/cooking/dragging/UIDragHandler.h"

namespace platform {
struct PointerEvent;
}  // namespace platform
class UIDespensa;

class UIDragHandlerDespensa : public UIDragHandler {
public:
    platform::Ref<UIDespensa> uiDespensa;
    void initPosition();
    void OnBeginD(platform::PointerEvent& event) override;
    void OnD(platform::PointerEvent& event) override;
    void OnEndD(platform::PointerEvent& event) override;
};
