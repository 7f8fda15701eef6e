// What a prepared cooking channel owns and knows:   game Cocina recipes=12 tool=17 skilled=1
#include "data/DAOExcel.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/CocinaRecetaOwnedDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/vidstar/TalentTree.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "tools/scenes/PreparedGame.h"

namespace {

using PreparedGame::Setting;

// The player owns this many recipes, taken from the top of the table.
const Setting recipes("recipes", [](Engine&, double count) {
    for (const DAO::Cocina_receta* recipe : DAO::DAOExcel::Cocina_receta->fill())
        if (CocinaLibraryDAO::GetOwnedRecetasCount() < count &&
            CocinaRecetaOwnedDAO::isRecetaOwned(recipe->Id) == PuchaseState::NotOwned)
            CocinaRecetaOwnedDAO::AddPurchasedReceta(recipe->Id, PuchaseState::Purchased);
});

// The player owns the kitchen tool with this id, or all tools if the id is 0.
const Setting tool("tool", [](Engine&, double id) {
    for (const DAO::Cocina_utensilio_data* row : DAO::DAOExcel::Cocina_utensilio_data->fill()) {
        if (id != 0 && row->Id != std::int64_t(id)) continue;
        UtensilioDAO::PurchaseUtensilio(*row);
        UtensilioDAO::SetUtensilioCompleted(row->Id);
    }
});

// The player can make every kind of cooking video that is filmed at home.
const Setting skilled("skilled", [](Engine& engine, double) {
    using enum TalentTree::TalentType;
    for (const auto talent : {Receta, Kyaraben, SpeedCook, Menu, CocinandoCon, RepasandoTecnicas})
        engine.talentController->rankUp(int(talent), true);
});

}  // namespace
