/*
 * Keeps a desk in step with the floor on show: Awake hands its group to the computer on the same
 * object and listens for changes of floor, and UpdateFloorVisibility then shows or hides the desk
 * and tells the computer.
 */
#include "world/furnishing/ObjectsLoaderComputer.h"

#include "platform/scene/ComponentType.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/scene/Game.h"
#include "world/furnishing/FloorsOnShow.h"
#include "world/objects/computer/TComputer.h"

COMPONENT(ObjectsLoaderComputer, group, floor, objectsContainer, caseAnchor, monitorAnchor, keyboardAnchor,
          mouseAnchor, webcamAnchor, microAnchor, headsetsAnchor, ghostAnchor)

void ObjectsLoaderComputer::Awake() {
    mycomputer = GetObject().GetComponent<TComputer>();
    if (mycomputer) mycomputer->group = group;
    Listen(Game::eventSceneChangeFloor, [this] { UpdateFloorVisibility(); });
}

void ObjectsLoaderComputer::UpdateFloorVisibility() {
    if (!Game::instance) return;
    const bool isAbove = Game::instance->currentActiveFloor < floor;
    // Dying ghosts don't count, because a destroyed one remains a child until the frame ends.
    const bool isForSale =
        ghostAnchor &&
        std::ranges::any_of(ghostAnchor->GetChildren(), [](const auto& ghost) { return !ghost->IsDying(); });
    bool shown = true;
    // A desk for sale is switched as a whole and its container stays shown; otherwise only the
    // container is switched.
    if (isForSale)
        GetObject().SetActive(Engine::Get()->narrativa->CanAccessNewPC() &&
                              !(isAbove && !Loader::Here().showsFreeDesksAbove));
    else
        shown = !isAbove || (Game::instance->loaded && FloorsOnShow::AreAll(false));
    if (objectsContainer && objectsContainer->IsActiveSelf() != shown) objectsContainer->SetActive(shown);
    if (!mycomputer) return;
    if (shown)
        mycomputer->OnFloorEnable();
    else
        mycomputer->OnFloorDisable();
}
