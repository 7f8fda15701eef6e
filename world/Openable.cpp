#include "world/Openable.h"

#include "platform/animation/Animator.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"

using namespace platform;

COMPONENT(Openable)

void Openable::SetOpen(bool open) {
    if (open == isOpen_) return;
    isOpen_ = open;
    GetObject().NeedComponent<Animator>().SetTrigger(open ? "open" : "close");
}

void Openable::OnPointerClick(PointerEvent& event) {
    event.used = true;
    SetOpen(!isOpen_);
}
