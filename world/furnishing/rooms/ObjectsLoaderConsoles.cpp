#include "world/furnishing/rooms/ObjectsLoaderConsoles.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(ObjectsLoaderConsoles, shelfConsoles, consoleStartAction, portableStartAction, tabletStartAction,
          consoleStartActionPasive, portableStartActionPasive, tabletStartActionPasive,
          cameraConsolesAndMobile, cameraPortablesAndTablets)

void ObjectsLoaderConsoles::Awake() {
    UNBUILT;
}
platform::Routine ObjectsLoaderConsoles::LoadConsoles() {
    return UNBUILT;
}
void ObjectsLoaderConsoles::GetSceneReferences() {
    UNBUILT;
}
Node ObjectsLoaderConsoles::CreateConsole(GamingPlatform) {
    return UNBUILT;
}
void ObjectsLoaderConsoles::FinishConsoleColocation(GamingPlatform, Node, Node) {
    UNBUILT;
}
Node ObjectsLoaderConsoles::GetConsoleDestiny(const DAO::Gaming_platforms_owned&) const {
    return UNBUILT;
}
void ObjectsLoaderConsoles::ReUpdateConsoles() {
    UNBUILT;
}
