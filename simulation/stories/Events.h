// The player's coming events, soonest first. `events` of Engine.
#pragma once
#include <cstdint>

#include "data/Link.h"

namespace DAO {
struct Event;
}

class Events {
public:
    void Initialize();
    void Update();
    void CheckNewEventTypes();  // daily: books the year's fixed days and fills the calendar
    void AddIncomingEvent(DAO::Event* event);
    DAO::Link<DAO::Event> GetEvent(std::int64_t id);
};
