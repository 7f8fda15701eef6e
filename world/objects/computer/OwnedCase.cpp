#include "world/objects/computer/OwnedCase.h"

#include "data/DAOExcel.h"
#include "data/tables/Technology_item.h"
#include "data/tables/Technology_owned.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/TechnologyDAO.h"

OwnedCase OwnedCase::Find(int group) {
    for (DAO::Technology_owned* owned : DAO::DAOExcel::Technology_owned->fill()) {
        if (owned->Active != 1 || owned->Id_group != group || owned->Id_savegame != Engine::GetSavegame())
            continue;
        const auto item = TechnologyDAO::GetTechById(owned->Id_technology);
        if (item && item->Model == int(TechnologyDAO::PCParts::PC)) return {owned, item};
    }
    return {};
}
