#include "world/furnishing/FloorsOnShow.h"

#include "characters/camera/FadeObject.h"
#include "platform/scene/World.h"
#include "services/interface/Ui.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/IntroStartHouseController.h"
#include "world/furnishing/ObjectFloor.h"

bool FloorsOnShow::AreAll(bool inCollectionToo) {
    if (IntroStartHouseController::IsAnyPlaying()) return true;
    if (Ui::ActiveScreen() == EPopup::Empty) return false;
    const auto isShown = [&](EPopup kind) { return Ui::IsScreenActive(kind); };
    return isShown(EPopup::VideoCardsGame) || isShown(EPopup::CreateVideo) || isShown(EPopup::Creativity) ||
           isShown(EPopup::CreativityMusic) || (inCollectionToo && isShown(EPopup::CollectionGames));
}

void FloorsOnShow::Refresh() {
    if (!Game::instance) return;
    for (FadeObject* wall : platform::World::Get().FindComponents<FadeObject>()) wall->Collect();
    for (const auto& floor : Game::instance->floorObjects) {
        if (!floor) continue;
        floor->CollectChildcomponents();
        floor->_UpdateFloorVisibility(true);
    }
}
