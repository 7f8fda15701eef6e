#include "characters/content/fashion/PlayerDyeingClothState.h"

#include "characters/machine/StateTable.h"
#include "data/DAOExcel.h"
#include "data/tables/Moda_dirty_dyed_cloth_data.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/WorkshopJobs.h"

STATE(PlayerDyeingClothState, PS_DyeCloth)

static DAO::Link<DAO::Moda_dirty_dyed_cloth_data> ClothJob() {
    return DAO::DAOExcel::Moda_dirty_dyed_cloth_data->getById_savegame(Engine::savegame);
}

float* PlayerDyeingClothState::TimeOfJob() {
    const auto job = ClothJob();
    return job ? &job->Left_time : nullptr;
}
void PlayerDyeingClothState::ApplyJob() {
    WorkshopJobs::Apply(*ClothJob());
}
void PlayerDyeingClothState::DeleteJob() {
    ClothJob()->Delete();
}
