#include "characters/content/cooking/BaseCocinaState.h"

#include "characters/content/video/VideoOrder.h"
#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "platform/core/Log.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "services/sound/PlayerSoundManager.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/rooms/CocinaSpots.h"
#include "world/objects/work/TGenericUtensilio.h"

using namespace platform;

void BaseCocinaState::OnEnterState() {
    BaseHouseState::OnEnterState();
    hasBegun_ = false;
}

void BaseCocinaState::TakePlace(Needs needs, bool automatic) {
    cocinaData = manager.currentOrderQueue ? manager.currentOrderQueue->cocinaStatedata : CocinaStateData();
    const std::string_view state = NameOf(manager.currentStateEnum);
    const bool hasPlace = cocinaData.myCocinaStartAction || cocinaData.colaboratorStartAction;
    const bool hasThings = cocinaData.util1 && (needs == Tool || cocinaData.ingrediente);
    if (!hasPlace) {
        LogError(state, " -> cocina_action:() colab_action(): there is no place to cook");
    } else if (!hasThings) {
        LogError(state, " -> util1:(", cocinaData.util1 ? std::string(cocinaData.util1->Name) : "",
                 ") ingrediente:(", cocinaData.ingrediente ? std::string(cocinaData.ingrediente->Nombre) : "",
                 "): something is missing for the recording");
    } else {
        spot.Take(cocinaData, automatic);
        return;
    }
    VideoOrder::GiveUpVideo(manager);  // otherwise the order would be tried again and again
}

void BaseCocinaState::TakeTool() {
    tObject1 = Engine::Get()->objectsLoader->GetUtensilio(*cocinaData.util1, false);
    if (cocinaData.util1->Size < 1) Show(tObject1, false);  // hide small tools until they are used
    manager.currentObject = tObject1;
}

void BaseCocinaState::StartTechnique() {
    Show(tObject1, true);
    if (tObject1) tObject1->StartAnimation(&manager);
    manager.AnimatorSetInteger("house_cocina_utensilio", int(cocinaData.util1->Id));
    manager.AnimatorSetTrigger("house_cocina_tecnica");
}

bool BaseCocinaState::HoldPlace() {
    if (!spot.Get()) return false;
    if (StandAt(*spot.Get()) && !std::exchange(hasBegun_, true)) Begin();
    return hasBegun_;
}

void BaseCocinaState::OnExitState() {
    BaseHouseState::OnExitState();
    manager.AnimatorSetTrigger("house_cocina_exit");
    spot.Leave();
    VideoOrder::CloseArcadeGame(manager);
    if (manager.soundManager) manager.soundManager->StopAllSounds();
    if (const auto engine = Engine::Get(); tObject1 && engine && engine->objectsLoader) {
        tObject1->StopAnimation(&manager);
        engine->objectsLoader->ReUpdateCocinaUtensilio(tObject1, false);
    }
    tObject1 = nullptr;
}
