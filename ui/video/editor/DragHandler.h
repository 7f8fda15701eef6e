// A clip or an effect that the pointer drags between its shelf and the strip.
#pragma once
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
class Widget;
}  // namespace platform

class DragHandler : public platform::Component {
public:
    static platform::Ref<DragHandler> itemBeingDragged;

    void MoveTo(platform::SceneObject& parent, int index);  // it glides to its place there
    void GoHome();                                          // to its place on the shelf
    void EndDrag();                           // where no slot took it, it goes to the front of its shelf
    void ShowWhatDropDoes(bool isOverVideo);  // by the shape of the pointer

    platform::Ref<platform::SceneObject> originalParent, floatingParent;  // its shelf; the layer above all
    int original_index = 0;                                               // on the full shelf
    bool dragging = false;
    platform::Event<> picked, ended;

    void Update() override;
    void OnBeginDrag(platform::PointerEvent& event) override;
    void OnDrag(platform::PointerEvent& event) override;
    void OnEndDrag(platform::PointerEvent& event) override;

private:
    platform::Widget& GetWidget() const;
    void Follow(platform::vec2 pointer);
    bool wasInVideo_ = false;
};
