#include "world/objects/outside/TMovieSeat.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TMovieSeat, TActionObject)

void TMovieSeat::Start() {
    UNBUILT;
}
void TMovieSeat::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TMovieSeat::OnActionClicked(int) {
    UNBUILT;
}
