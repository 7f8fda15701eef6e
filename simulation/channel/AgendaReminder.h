// A notification about something that comes within two days.
#pragma once

namespace DAO {
struct Agenda;
}

// False if it has to wait: the player hasn't paid for the event yet.
bool RemindOf(const DAO::Agenda& entry);
