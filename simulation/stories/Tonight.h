// What the player has gone out for, known as soon as the scene of that place opens.
#pragma once
#include <string>

namespace DAO {
struct Event;
}

namespace Tonight {

const DAO::Event* GetEvent();  // none at home, unless a party is about to begin
std::string GetKind();  // its name in Event_data, "event_masks" for a masked ball; empty without an event

}  // namespace Tonight
