#include "characters/content/fashion/BaseDyeingState.h"

#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Game_balance.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/render/Particles.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/WorkshopJobs.h"
#include "world/objects/work/TGenericTaller.h"

using namespace platform;

static constexpr float steamIsDense = .4f;  // seconds after the steam appears

void BaseDyeingState::OnEnterState() {
    BaseWorkbenchState::OnEnterState();
    auto* const bench = dynamic_cast<TGenericTaller*>(tObject.Get());
    const float* const time = TimeOfJob();
    hasJob_ = bench && time;
    if (!hasJob_) {
        if (time)
            WorkshopJobs::FinishAll();  // the workbench was sold meanwhile, but the work is paid for
        else
            LogError(manager.Path(), " has nothing to dye");
        manager.CancelCurrentAction();
        return ForceEndState(manager);
    }
    LeftTime = *time;
    untilChange_ = 0;
    BeginWork(*bench, GetSpot());
}

float BaseDyeingState::MaxTime() const {
    return float(DAO::DAOExcel::Game_balance->moda_player_time_creation->Value);
}

void BaseDyeingState::OnUpdate() {
    if (!GoesOn(EPlayerActions::PA_CreateModaSet)) return;
    HoldPlace();
    LeftTime -= Time::Delta() * Engine::Get()->SpeedFactor();
    if (float* const time = TimeOfJob()) *time = std::max(0.f, LeftTime);
    if (LeftTime > 0) return;
    if (untilChange_ == 0) {
        ShowSteam();
        GetUp(GetSpot());
        untilChange_ = steamIsDense;
    }
    untilChange_ -= Time::Delta();
    if (untilChange_ > 0) return;
    manager.AnimatorSetTrigger("hurra");
    manager.ChangeState(EPlayerStates::PS_Idle);
    manager.CancelCurrentAction();
}

void BaseDyeingState::ShowSteam() const {
    constexpr float waist = .95f,  // metres above the floor
        gone = 2;                  // seconds until the steam is removed
    SceneObject& steam = manager.GetObject().AddChild("NewLook");
    steam.SetLocalPosition({0, waist, 0});
    steam.AddComponent<Particles>().effect = ParticleEffect::Load("effects/new_look");
    steam.GetComponent<Particles>()->Play();
    steam.Destroy(gone);
}

void BaseDyeingState::OnExitState() {
    BaseWorkbenchState::OnExitState();
    if (!std::exchange(hasJob_, false) || !TimeOfJob()) return;
    ApplyJob();
    DeleteJob();
}
