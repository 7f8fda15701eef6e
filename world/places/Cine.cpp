#include "world/places/Cine.h"

#include "data/tables/Event.h"
#include "data/tables/Player_dataQueries.h"
#include "platform/animation/Animator.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "services/interface/Ui.h"
#include "services/online/Logros.h"

COMPONENT_FROM(Cine, PlaceEvent, lights, rendererScreen)

// Under this name, the save holds the id of the cinema evening that the player entered last.
static constexpr std::string_view enteredKey = "cinema_entered";

bool Cine::WasLeft(const DAO::Event& evening) {
    return DAO::SavedNumber(enteredKey) == evening.Id;
}

platform::Routine Cine::cSetup() {
    co_await PlaceEvent::cSetup();
    DAO::SaveNumber(enteredKey, evento->Id);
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
