#include "characters/content/fashion/PlayerDyingHairState.h"

#include "characters/machine/StateTable.h"
#include "data/DAOExcel.h"
#include "data/tables/Moda_dirty_hairstyle_data.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/WorkshopJobs.h"

STATE(PlayerDyingHairState, PS_DyeHair)

static DAO::Link<DAO::Moda_dirty_hairstyle_data> Job() {
    return DAO::DAOExcel::Moda_dirty_hairstyle_data->getById_savegame(Engine::savegame);
}

float* PlayerDyingHairState::TimeOfJob() {
    const auto job = Job();
    return job ? &job->Left_time : nullptr;
}
void PlayerDyingHairState::ApplyJob() {
    WorkshopJobs::Apply(*Job());
}
void PlayerDyingHairState::DeleteJob() {
    Job()->Delete();
}
