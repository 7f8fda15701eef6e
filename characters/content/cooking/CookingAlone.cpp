#include "characters/content/cooking/CookingAlone.h"

#include "characters/content/video/AutoRecording.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/StateTable.h"
#include "characters/people/behaviours/AI_Base.h"
#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "platform/animation/Animator.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/objects/work/TGenericIngrediente.h"
#include "world/objects/work/TGenericUtensilio.h"

using namespace platform;

STATE(PlayerHouseCocinaStateAuto, PS_HouseCocinaAuto)
STATE(PlayerHouseCocinaStateTecnicaAuto, PS_HouseCocinaTecnicaAuto)

void CookingAlone::OnEnterState() {
    BaseCocinaState::OnEnterState();
    TakePlace(needs_, true);
}

void CookingAlone::Begin() {
    TakeTool();
    if (!tObject1) return VideoOrder::GiveUpVideo(manager);
    manager.AnimatorResetTrigger("house_cocina_exit");
    TakeUpTool();
    manager.AnimatorSetTrigger("house_cocina");
}

void CookingAlone::OnUpdate() {
    if (spot.IsLost()) return ForceEndState(manager);
    // If a better tool has taken the place of this one, the video goes on with that.
    if (HasBegun() && !tObject1) manager.EndAction(action_);
    if (manager.currentAction != action_) return manager.ChangeState(EPlayerStates::PS_Idle);
    if (!HoldPlace() || !tObject1) return;
    Work();
    AutoRecording::Update(manager);
}

void CookingAlone::OnExitState() {
    BaseCocinaState::OnExitState();
    manager.AnimatorResetTrigger("house_cocina_friend");
    if (!VideoOrder::VideoOf(manager)) manager.EndAction(action_);
    if (manager.currentAI) manager.currentAI->forceMove = true;
}

// ---- Cooking a dish, again and again until the video is recorded.

void PlayerHouseCocinaStateAuto::TakeUpTool() {
    ingrediente = TGenericIngrediente::HandTo(manager, *cocinaData.ingrediente);
    Show(tObject1, true);
    manager.AnimatorSetTrigger("house_cocina_friend");
    manager.AnimatorSetInteger("house_cocina_utensilio", int(cocinaData.util1->Id));
    tObject1->StartAnimation(&manager);
}

void PlayerHouseCocinaStateAuto::Work() {
    Animator& body = *manager.root_animator_player();
    if (body.IsInTransition()) return;
    if (body.IsIn("Base Layer.House Cooking.PreNPC")) manager.AnimatorSetTrigger("house_cocina_preparation");
    if (!body.IsIn("Base Layer.House Cooking.PreCooking")) return;
    if (VideoOrder::VideoOf(manager)) {
        manager.AnimatorPlay("PreNPC", 0, 0);
        return;
    }
    if (manager.currentOrderQueue) manager.currentOrderQueue->wantedState = EPlayerStates::PS_Idle;
    manager.ChangeState(EPlayerStates::PS_Idle);
}

void PlayerHouseCocinaStateAuto::OnExitState() {
    CookingAlone::OnExitState();
    if (const auto engine = Engine::Get(); engine && engine->objectsLoader)
        engine->objectsLoader->DisposeIngredient(std::exchange(ingrediente, {}));
}

// ---- Showing a technique.

void PlayerHouseCocinaStateTecnicaAuto::TakeUpTool() {
    StartTechnique();
}
