#include "world/furnishing/BoxPresent.h"

#include "platform/animation/Animator.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/space/Collider.h"

COMPONENT(BoxPresent, mycollider, animator, trDummy, goChasFX, fXAppear, fxDissapear)

void BoxPresent::Start() {
    UNBUILT;
}
void BoxPresent::Update() {
    UNBUILT;
}
void BoxPresent::OnDisable() {
    UNBUILT;
}
void BoxPresent::ResetBox() {
    UNBUILT;
}
void BoxPresent::MakeAppear() {
    UNBUILT;
}
void BoxPresent::Open() {
    UNBUILT;
}
void BoxPresent::ShowItem() {
    UNBUILT;
}
void BoxPresent::Hide() {
    UNBUILT;
}
void BoxPresent::Finish() {
    UNBUILT;
}
void BoxPresent::CancelOpen() {
    UNBUILT;
}
void BoxPresent::SetClickable(bool) {
    UNBUILT;
}
void BoxPresent::Parent_FinishDelivery() {
    UNBUILT;
}
