#include "world/places/Cine.h"

#include "platform/animation/Animator.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "services/interface/Ui.h"
#include "services/online/Logros.h"

COMPONENT_FROM(Cine, PlaceEvent, lights, rendererScreen)

platform::Routine Cine::cSetup() {
    co_await Cinema::cSetup();
    Ui::ShowHud(true);
    co_await cFillHall(6, 11);
    if (companyNPC) co_await cSeatGuest(companyNPC, "AI_Talk");
    OpenDoors();
    Logros::Unlock(LogroID::ACH_CINE);
}

void Cine::SetHallLights(bool on) {
    for (const Node& light : lights) platform::Show(light, on);
    if (rendererScreen) rendererScreen->SetTrigger(on ? "dark" : "lit");
}
