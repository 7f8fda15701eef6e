#include "ui/video/editor/DragHandler.h"

#include <algorithm>
#include <cmath>

#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Widget.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "services/sound/SoundManager.h"
#include "ui/input/GameCursor.h"

using namespace platform;

COMPONENT(DragHandler)

Ref<DragHandler> DragHandler::itemBeingDragged;

Widget& DragHandler::GetWidget() const {
    return GetObject().NeedComponent<Widget>();
}

void DragHandler::MoveTo(SceneObject& parent, int index) {
    Widget& widget = GetWidget();
    const vec2 from = widget.GetRect().Centre();
    if (GetObject().GetParent() != &parent) GetObject().SetParent(parent, false);
    GetObject().SetIndex(index);
    widget.offset = vec2(0);
    widget.onTop = true;  // or the shelf would cut it off while it moves
    widget.offset = from - widget.GetRect().Centre();
    widget.MoveTo(vec2(0), .2f, Ease::OutCubic, [&widget] { widget.onTop = false; });
}

void DragHandler::GoHome() {
    const auto before = std::ranges::count_if(originalParent->GetChildren(), [this](const auto& other) {
        return other->template NeedComponent<DragHandler>().original_index < original_index;
    });
    MoveTo(*originalParent, int(before));
}

void DragHandler::OnBeginDrag(PointerEvent& event) {
    if (event.button != PointerEvent::Button::Left || !floatingParent) return;
    event.used = dragging = true;
    wasInVideo_ = GetObject().GetParent() != originalParent.Get();
    itemBeingDragged = this;
    SoundManager::playSound("editor_pick_clip");
    GetObject().SetParent(*floatingParent, false);
    GetWidget().MoveTo(vec2(0), 0);  // stops a movement that is still going on
    GetWidget().ignoresPointer = true;
    Follow(event.position);
    GameCursor::instance().SetCursor(GameCursor::CursorType::GRAB);
    EventMessagingManager::TriggerEvent(Event_DragStart());
    picked.Raise();
}

void DragHandler::ShowWhatDropDoes(bool isOverVideo) {
    using enum GameCursor::CursorType;
    GameCursor::instance().SetCursor(wasInVideo_ && !isOverVideo ? BIN : DRAG);
}

void DragHandler::OnDrag(PointerEvent& event) {
    if (dragging) Follow(event.position);
}

void DragHandler::Follow(vec2 pointer) {
    GetWidget().offset =
        floatingParent->NeedComponent<Widget>().ToLocal(pointer) - GetWidget().GetSize() / 2.f;
}

void DragHandler::Update() {
    if (dragging) GetWidget().scale = 1.1f + .05f * std::cos(6 * float(Time::RealNow()));
}

void DragHandler::OnEndDrag(PointerEvent&) {
    EndDrag();
}

void DragHandler::EndDrag() {
    if (!std::exchange(dragging, false)) return;
    itemBeingDragged = nullptr;
    SoundManager::playSound("editor_drop_clip");
    GetWidget().scale = 1;
    GetWidget().ignoresPointer = false;
    if (GetObject().GetParent() == floatingParent.Get()) MoveTo(*originalParent, 0);
    GameCursor::instance().SetCursor(GameCursor::CursorType::NORMAL);
    EventMessagingManager::TriggerEvent(Event_DragEnd());
    ended.Raise();
}
