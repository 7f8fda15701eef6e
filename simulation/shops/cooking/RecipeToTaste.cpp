#include "simulation/shops/cooking/RecipeToTaste.h"

#include "data/DAOExcel.h"
#include "data/tables/Cocina_receta.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::Cocina_receta;

static Cocina_receta* OnTable() {
    for (Cocina_receta* recipe : DAO::DAOExcel::Cocina_receta->fill())
        if (recipe->User_created == 1 && recipe->Retire_date <= 0) return recipe;
    return nullptr;
}

void RecipeToTaste::Serve(const VidstarController& cook) {
    Clear();
    cook.GetCreateRecipeInfoAsDaoReceta()->Save();
}

void RecipeToTaste::ServeAgain(VidstarController& cook) {
    const Cocina_receta* const recipe = OnTable();
    if (!recipe || cook.isDiscoveringReceta) return;
    cook.SetCreateRecipeInfo({recipe->Name, recipe->User_created, recipe->Valoracion, recipe->Id_gastronomia,
                              recipe->Id_ingrediente1, recipe->Id_ingrediente2, recipe->Id_ingrediente3,
                              recipe->Id_ingrediente4});
    cook.hasRecetaReady = true;
}

void RecipeToTaste::Clear() {
    if (Cocina_receta* const recipe = OnTable()) recipe->Delete();
}
