#include "ui/hud/menus/MissionCompleteUIEventsHandler.h"

#include "platform/scene/ComponentType.h"
#include "ui/hud/menus/UISpawner.h"

using namespace platform;

COMPONENT(MissionCompleteUIEventsHandler)

void MissionCompleteUIEventsHandler::OnEventFinishAnimatiom() {
    UISpawner::MissionCompleteAnimation();
}
void MissionCompleteUIEventsHandler::OnAnimationEvent(std::string_view name, std::string_view) {
    if (name == "OnEventFinishAnimatiom") OnEventFinishAnimatiom();
}
