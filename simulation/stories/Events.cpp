#include "simulation/stories/Events.h"

#include "platform/core/Unbuilt.h"

void Events::Initialize() {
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
DAO::Link<DAO::Event> Events::GetEvent(std::int64_t id) {
    return UNBUILT;
}
