#include "characters/content/gaming/DuoAtConsole.h"

#include "characters/machine/StateTable.h"
#include "simulation/scene/Game.h"
#include "world/objects/consoles/TGenericConsole.h"

STATE(PlayerPlayConsoleDuo, PS_PlayConsoleDuo)
STATE(PlayerPlayPortableDuo, PS_PlayPortableDuo)
STATE(PlayerPlayTabletDuo, PS_PlayTabletDuo)

platform::SceneObject* DuoAtConsole::GetOwnSpot() const {
    const auto* const console = dynamic_cast<const TGenericConsole*>(tObject.Get());
    return !console ? nullptr : (IAmActive ? console->trStart : console->trDuoPassive).Get();
}

void DuoAtConsole::OnBegin() {
    if (IAmActive) Game::instance->SetConsoleOntheTable(static_cast<TGenericConsole&>(*tObject));
}
