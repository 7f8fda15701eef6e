// A place of the pantry, or the bin.
#pragma once
#include "ui/cooking/dragging/UISlotEndDragHandler.h"

namespace platform {
struct PointerEvent;
}  // namespace platform

class UISlotEndDragHandlerDespensa : public UISlotEndDragHandler {
public:
    bool soyBorrar = false;  // the bin
    void Dropped(platform::PointerEvent& event) override;
};
