// What a script can ask for on a fashion channel.
//     catwalk=0         the player's own show, now, in hall 0 to 2, with as few models as it allows
//     catwalk_filmed=1  that show is recorded
//     brands=1          the player knows so many fashion houses
#include "data/DAOExcel.h"
#include "data/tables/Event.h"
#include "data/tables/Moda_brand.h"
#include "data/tables/Moda_catwalk_data.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/shops/fashion/CatwalkPlan.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/OwnEvening.h"
#include "tools/scenes/PreparedGame.h"

using PreparedGame::Setting;

namespace {

const Setting brands("brands", [](Engine&, double many) {
    for (const DAO::Moda_brand* brand : DAO::DAOExcel::Moda_brand->fill())
        if (brand->Id <= std::int64_t(many)) CompanyDAO::UnlockCompany(brand->Id);
});

const Setting catwalk("catwalk", [](Engine& engine, double hall) {
    CatwalkPlan plan{.show = std::size_t(hall),
                     .showKey = ModaCatwalkDAO::GetAllShowDifferentKeys().at(std::size_t(hall)),
                     .day = OwnEvening::FreeDay(1),
                     .brand = 1};
    plan.models = ModaCatwalkDAO::GetModelsRange(plan.showKey).first;
    engine.AddMoney(float(plan.Cost()));
    plan.Book();
    DAO::DAOExcel::Event->FillData().back()->Day = engine.current_day + .02f;
    engine.events->SyncEvents();
});

const Setting walkFilmed("catwalk_filmed", [](Engine&, double) {
    DAO::DAOExcel::Moda_catwalk_data->FillData().back()->Record_video = "True";
});

}  // namespace
