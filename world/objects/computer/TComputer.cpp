#include "world/objects/computer/TComputer.h"

#include "platform/animation/Animator.h"
#include "platform/core/Unbuilt.h"
#include "platform/render/Particles.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TComputer, TGenericConsole, canBreak, trStartRepair, trStartShot, endCameraCreativityTransform,
               creativityCamera, smoke1, smoke2, smoke3, animatorTaburete)

void TComputer::Start() {
    UNBUILT;
}
void TComputer::MyUpdate() {
    UNBUILT;
}
void TComputer::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TComputer::OnActionClicked(int) {
    UNBUILT;
}
bool TComputer::CheckOutline() const {
    return UNBUILT;
}
platform::Ref<CameraWebCamRealtimeRT> TComputer::GetCameraWebcamController() const {
    return UNBUILT;
}
void TComputer::UpdateIsComplete() {
    UNBUILT;
}
void TComputer::OpenInfoMenu() {
    UNBUILT;
}
void TComputer::UpdateBase() {
    UNBUILT;
}
void TComputer::UpdateHealth() {
    UNBUILT;
}
void TComputer::DecreaseHealthByUse() {
    UNBUILT;
}
float TComputer::GetRemainingLifetime() const {
    return UNBUILT;
}
float TComputer::GetLifeTimeRepair() const {
    return UNBUILT;
}
float TComputer::GetLifeTimeDead() const {
    return UNBUILT;
}
std::int64_t TComputer::GetNumReparations() const {
    return UNBUILT;
}
void TComputer::SetRemainingLifetime(float) {
    UNBUILT;
}
void TComputer::ResetRemainingLifetime() {
    UNBUILT;
}
void TComputer::InitHealthForDeprecated() {
    UNBUILT;
}
bool TComputer::freeRepair() const {
    return UNBUILT;
}
void TComputer::Repair() {
    UNBUILT;
}
void TComputer::AddReparation() {
    UNBUILT;
}
void TComputer::Replace() {
    UNBUILT;
}
void TComputer::NewDeliveryPC() {
    UNBUILT;
}
int TComputer::GetNumberComputersBroken() {
    return UNBUILT;
}
platform::Ref<TComputer> TComputer::GetComputersBroken() {
    return UNBUILT;
}
void TComputer::stopSmoke() {
    UNBUILT;
}
void TComputer::forceStopSmoke() {
    UNBUILT;
}
void TComputer::recoverSmokeState() {
    UNBUILT;
}
void TComputer::OnFloorDisable() {
    UNBUILT;
}
void TComputer::OnFloorEnable() {
    UNBUILT;
}
