// What the player has gone out for, known as soon as the scene of that place opens.
#pragma once
#include <string>

namespace DAO {
struct Event;
}

namespace Tonight {

const DAO::Event* GetEvent();  // none at home, unless a party is about to begin
// Its name in Event_data, as "event_masks", or that of a photo day in Moda_event_data, as "studio_rain_gala";
// empty without an event.
std::string GetKind();

}  // namespace Tonight
