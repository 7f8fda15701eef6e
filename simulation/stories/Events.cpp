#include "simulation/stories/Events.h"

#include "platform/core/Unbuilt.h"

void Events::Initialize() {
    UNBUILT;
}
void Events::SyncEvents() {
    UNBUILT;
}
void Events::Update() {
    UNBUILT;
}
void Events::CheckNewEventTypes() {
    UNBUILT;
}
void Events::AddIncomingEvent(DAO::Event* event) {
    UNBUILT;
}
DAO::Link<DAO::Event> Events::GetEvent(std::int64_t id) const {
    return UNBUILT;
}
DAO::Link<DAO::Event> Events::GetNextEvent() const {
    return UNBUILT;
}
void Events::PlayerAssistedToEvent(std::int64_t id) {
    UNBUILT;
}
void Events::PlayerCancelledEvent(std::int64_t id) {
    UNBUILT;
}
DAO::Link<DAO::Event> Events::createEventInBD(const DAO::Event_data& eventToCreate, float day,
                                              std::int64_t cost) {
    return UNBUILT;
}
DAO::Link<DAO::Event> Events::CreateBarcoEvent(std::int64_t vidstarId, float forceDate) {
    return UNBUILT;
}
void Events::letsParty(DAO::Event& eventToDo) {
    UNBUILT;
}
DAO::Link<const DAO::Event_data> Events::getRandomCinemaEvent() const {
    return UNBUILT;
}
