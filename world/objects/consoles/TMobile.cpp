#include "world/objects/consoles/TMobile.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TMobile, TGenericConsole)

void TMobile::Start() {
    UNBUILT;
}
void TMobile::SetToPlayer(Character) {
    UNBUILT;
}
void TMobile::LeaveMobile() {
    UNBUILT;
}
