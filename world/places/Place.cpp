#include "world/places/Place.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(Place)

platform::Routine Place::cSetup() {
    return UNBUILT;
}
platform::Routine Place::cEnd() {
    return UNBUILT;
}
platform::Routine Place::WaitRecordVideoToEnd() {
    return UNBUILT;
}
