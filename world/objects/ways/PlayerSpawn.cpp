#include "world/objects/ways/PlayerSpawn.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(PlayerSpawn, isMainPlayer, overrideDresscode, dresscode_style, dresscode_id_color, aiPlayer,
          onlyPose, dance, drink, sellsStuff, sellsConsole, sellsGames)

void PlayerSpawn::Start() {
    UNBUILT;
}
std::string_view PlayerSpawn::GetAI() const {
    return UNBUILT;
}
void PlayerSpawn::SetupPlayer(Character) {
    UNBUILT;
}
