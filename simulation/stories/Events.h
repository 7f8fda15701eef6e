// The player's coming events, soonest first. `events` of Engine.
#pragma once
#include <cstdint>

#include "simulation/stories/EventDAO.h"

class Events {
public:
    EventDAO::Events incomingEvents;
    EventDAO::Datas datas;

    void Initialize();
    void SyncEvents();          // after events were made or changed elsewhere
    void Update();              // hourly: sends the player to the next event, or drops it
    void CheckNewEventTypes();  // daily: books the year's fixed days and fills the calendar
    void AddIncomingEvent(DAO::Event* event);
    DAO::Link<DAO::Event> GetEvent(std::int64_t id) const;
    DAO::Link<DAO::Event> GetNextEvent() const;
    // Whether the star still goes there, even if it is late, for example once Mom has brought the monitor
    // back.
    bool IsToCome(const DAO::Event& event) const;
    void PlayerAssistedToEvent(std::int64_t id);
    void PlayerCancelledEvent(std::int64_t id);
    DAO::Link<DAO::Event> createEventInBD(const DAO::Event_data& eventToCreate, float day, std::int64_t cost);
    DAO::Link<DAO::Event> CreateBarcoEvent(std::int64_t vidstarId,
                                           float forceDate = -1);  // a friend's boat party
    void letsParty(DAO::Event& eventToDo);
    DAO::Link<const DAO::Event_data> getRandomCinemaEvent() const;

private:
    void BookYearlyEvents();
    void TopUp();
    bool IsIncoming(const DAO::Event_data& kind) const;
    bool IsWeddingOff(DAO::Event& wedding);
    void Drop(DAO::Event& event);

    EventDAO::Events overdue_;  // too late for, and nobody has been told yet
};
