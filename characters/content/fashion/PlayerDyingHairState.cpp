#include "characters/content/fashion/PlayerDyingHairState.h"

#include "characters/machine/StateTable.h"
#include "data/DAOExcel.h"
#include "data/tables/Moda_dirty_hairstyle_data.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/WorkshopJobs.h"
#include "world/objects/TObject.h"

STATE(PlayerDyingHairState, PS_DyeHair)

static DAO::Link<DAO::Moda_dirty_hairstyle_data> HairJob() {
    return DAO::DAOExcel::Moda_dirty_hairstyle_data->getById_savegame(Engine::savegame);
}

float* PlayerDyingHairState::TimeOfJob() {
    const auto job = HairJob();
    return job ? &job->Left_time : nullptr;
}
void PlayerDyingHairState::OnEnterState() {
    BaseDyeingState::OnEnterState();
    if (IsWorking()) Sit(tObject->GetObject());
}
void PlayerDyingHairState::ApplyJob() {
    WorkshopJobs::Apply(*HairJob());
}
void PlayerDyingHairState::DeleteJob() {
    HairJob()->Delete();
}
