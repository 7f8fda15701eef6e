// A place of the new recipe; or one of the pantry, which takes nothing.
#pragma once
#include "ui/cooking/dragging/UISlotEndDragHandler.h"

namespace platform {
class SceneObject;
struct PointerEvent;
}  // namespace platform
class UICrearReceta;

class UISlotEndDragHandlerCrearReceta : public UISlotEndDragHandler {
public:
    bool tengoItemPermanente = false;  // takes nothing
    bool tengoItem = false;
    platform::Ref<platform::SceneObject> itemActual;
    platform::Ref<UICrearReceta> uiReceta;
    int id = 0;
    void init();
    void Dropped(platform::PointerEvent& event) override;
};
