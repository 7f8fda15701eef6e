#include "simulation/channel/AgendaReminder.h"

#include "platform/core/Unbuilt.h"

bool RemindOf(const DAO::Agenda&) {
    return UNBUILT;
}
