#include "ui/video/editor/Slot.h"

#include "platform/input/Input.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"
#include "platform/scene/SceneObject.h"
#include "ui/video/editor/ClipMaker.h"
#include "ui/video/editor/DragHandler.h"
#include "ui/video/editor/UIVideoEditorEffectsItem.h"
#include "ui/video/editor/VideoEditManager.h"

using namespace platform;

COMPONENT(Slot, videoManager)

namespace {

template <class Item>
Item* Dragged() {
    Item* const item = DragHandler::itemBeingDragged
                           ? DragHandler::itemBeingDragged->GetObject().GetComponent<Item>()
                           : nullptr;
    return item && item->isAvailable() ? item : nullptr;
}

}  // namespace

void Slot::Update() {
    const vec2 pointer = Input::PointerPosition();
    const bool isOver = GetObject().NeedComponent<Widget>().GetScreenRect().Contains(pointer);
    if (DragHandler::itemBeingDragged) DragHandler::itemBeingDragged->ShowWhatDropDoes(isOver);
    if (isOver && Dragged<ClipMaker>())
        videoManager->onEnter(videoManager->PlaceAt(pointer));
    else
        videoManager->onExit();
}

void Slot::OnDrop(PointerEvent& event) {
    event.used = true;
    if (ClipMaker* const clip = Dragged<ClipMaker>())
        videoManager->SlotDrop(*clip, videoManager->PlaceAt(event.position));
    else if (auto* const effect = Dragged<UIVideoEditorEffectsItem>())
        videoManager->EffectDrop(*effect);
}
