#include "ui/info/home/InfoColab.h"

#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Portrait.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/video/studio/GenerateVidstars.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;

COMPONENT(InfoColab, availablePanel, unavailablePanel, colabsName, colabsSalary, unlock_text, colabsImage,
          freeSign)

void InfoColab::ShowTeammate(VidstarController& teammate, float salary) {
    Show(availablePanel, true);
    Show(unavailablePanel, false);
    colabsName->text = teammate.name();
    colabsSalary->text = LocaleManager::formatMoney(salary, 0);
    if (!Game::instance->vidstarGen) return;
    Game::instance->vidstarGen->GetPhoto(&teammate, [face = colabsImage](auto photo) {
        if (face) face->picture = photo;
    });
}

void InfoColab::ShowFree(int firstHouse) {
    Show(availablePanel, false);
    Show(unavailablePanel, true);
    const bool isOpen = Engine::Get()->current_house >= firstHouse;
    const std::string house = LocaleManager::getLiteral(Join("_title_casa_", firstHouse));
    freeSign->icon = isOpen ? "friends" : "lock";
    unlock_text->text =
        LocaleManager::getLiteral(isOpen ? "expenses_free_place" : "_unlocks_at_house", "house", house);
}
