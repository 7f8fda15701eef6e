#include "simulation/stories/EventDAO.h"

#include "platform/core/Unbuilt.h"

DAO::Link<const DAO::Event_data> EventDAO::GetEventData(std::int64_t id) {
    return UNBUILT;
}
EventDAO::Events EventDAO::GetLastTenPastEvents() {
    return UNBUILT;
}
EventDAO::Events EventDAO::GetAllEventsByType(EType type) {
    return UNBUILT;
}
DAO::Link<DAO::Event> EventDAO::AddWeddingEvent(std::int64_t vidstarId) {
    return UNBUILT;
}
