// What a prepared cook has at hand:   game Cocina pantry=3 chef=1 cookbook=8
#include "data/DAOExcel.h"
#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Course.h"
#include "data/tables/Course_state.h"
#include "data/tables/Friend_data.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Courses.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/IngredienteDAO.h"
#include "simulation/vidstar/TalentTree.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/VidstarController.h"
#include "tools/scenes/PreparedGame.h"

namespace {

using PreparedGame::Setting;

// The player gets this many of every simple ingredient, as long as the pantry has room.
const Setting pantry("pantry", [](Engine&, double count) {
    for (const DAO::Cocina_ingrediente_data* ingredient : IngredienteDAO::Ingredients())
        for (int i = 0; i < count && ingredient->Calidad < 2 && IngredienteDAO::HasRoomFor(*ingredient); ++i)
            IngredienteDAO::PurchaseIngredient(ingredient->Id, 1);
});

// Everybody has done all cooking courses, and the player can use four ingredients in a recipe.
const Setting chef("chef", [](Engine& engine, double) {
    using enum TalentTree::TalentType;
    for (const auto talent : {IngredienteMas, IngredienteMas2})
        engine.talentController->rankUp(int(talent), true);
    std::vector<std::int64_t> cooks{engine.vidstar->GetID()};
    for (const DAO::Friend_data* row : DAO::DAOExcel::Friend_data->fill()) cooks.push_back(row->Vidstar);
    for (const std::int64_t cook : cooks)
        for (int type = int(CourseType::CrearReceta_bas); type <= int(CourseType::Gastronomia_Molecular);
             ++type) {
            engine.courses->StartCourse(*engine.courses->GetCourse(type), cook);
            engine.courses->GetCourseState(type, cook)->Done = 1;
        }
});

// The player's cookbook gets this many invented recipes.
const Setting cookbook("cookbook", [](Engine&, double count) {
    for (int i = 0; i < count; ++i)
        CocinaLibraryDAO::CreateRecetaFromData(
            *CocinaLibraryDAO::CreateColabReceta(int(CourseType::CrearReceta_adv)));
});

}  // namespace
