#include "simulation/engine/IntroStartHouseController.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(IntroStartHouseController)

void IntroStartHouseController::Awake() {
    UNBUILT;
}
void IntroStartHouseController::StartAnimation() {
    UNBUILT;
}
void IntroStartHouseController::OnAnimationEnd() {
    UNBUILT;
}
void IntroStartHouseController::OnAnimationEvent(std::string_view name, std::string_view value) {
    UNBUILT;
}
