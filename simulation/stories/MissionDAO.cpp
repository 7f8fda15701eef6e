#include "simulation/stories/MissionDAO.h"

#include "platform/core/Unbuilt.h"

void MissionDAO::Reset() {
    UNBUILT;
}
