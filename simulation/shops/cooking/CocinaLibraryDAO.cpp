// Finds recipes and their pictures. RecipeMakers.cpp invents and judges them.
#include "simulation/shops/cooking/CocinaLibraryDAO.h"

#include "data/DAOExcel.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_receta_especial.h"
#include "data/tables/Cocina_receta_owned.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/shops/Genres.h"
#include "simulation/shops/Popularity.h"
#include "simulation/shops/Shelf.h"
#include "simulation/shops/cooking/CocinaRecetaOwnedDAO.h"
#include "simulation/shops/cooking/IngredienteDAO.h"

using DAO::Cocina_receta;
using DAO::DAOExcel;
using Library = CocinaLibraryDAO;
using OnShelf = Shelf<DAO::Cocina_receta_owned, &DAO::Cocina_receta_owned::Id_receta,
                      &DAO::Cocina_receta_owned::Purchase_state>;

platform::Routine Library::Update(float current_date) {
    Popularity::Update(DAOExcel::Cocina_receta->fill(), current_date);
    co_await platform::NextFrame();
    IngredienteDAO::UpdateStoreIngredients(int(current_date));
}

Library::Recipe Library::GetRecetaForID(std::int64_t id) {
    const Recipe recipe = DAOExcel::Cocina_receta->getByid(id);
    if (!recipe && id > 0) platform::LogWarning("there is no recipe with the id ", id);
    return recipe;
}
std::string Library::GetRecetaName(std::int64_t id) {
    const Recipe recipe = GetRecetaForID(id);
    return recipe ? recipe->Name : std::string();
}
const std::vector<const DAO::Gaming_genre*>& Library::Gastronomias() {
    return GenresOf(ChannelType::Cocina);
}
Library::Recipes Library::GetOwnedRecetas(int start, int limit, std::int64_t gastronomy) {
    Recipes recipes;
    for (const DAO::Cocina_receta_owned* owned : OnShelf::OnShow())
        if (const Recipe recipe = GetRecetaForID(owned->Id_receta);
            recipe && (gastronomy < 0 || recipe->Id_gastronomia == gastronomy))
            recipes.push_back(recipe);
    std::ranges::sort(recipes, std::greater{}, [](auto* recipe) { return std::int64_t(recipe->Id); });
    if (limit <= 0) return recipes;
    recipes.erase(recipes.begin(), recipes.begin() + std::clamp(start, 0, int(recipes.size())));
    if (limit < int(recipes.size())) recipes.resize(std::size_t(limit));
    return recipes;
}
int Library::GetOwnedRecetasCount() {
    return int(OnShelf::OnShow().size());
}
Library::Recipes Library::GetUserRecetas() {
    Recipes recipes;
    for (Cocina_receta* recipe : DAOExcel::Cocina_receta->fill())
        if (recipe->User_created == 1 && recipe->Retire_date > 0) recipes.push_back(recipe);
    return recipes;
}
void Library::RemoveReceta(std::int64_t id) {
    OnShelf::Remove(id);
}
int Library::GetCurrentTrending(const Cocina_receta& receta, float day) {
    return Popularity::Direction(receta, day);
}
int Library::getNumStarsRating(std::int64_t rating) {
    return std::max(1, int(rating));
}

std::string Library::getGastronomyName(std::int64_t id) {
    return LocaleManager::getLiteral(platform::Join("cook_genre_0", id - 24));
}
Library::Sprite Library::GetGenereSprite(std::int64_t gastronomy) {
    return AssetsLoader::Instance()
        .GetImage(platform::Join("GUI2.0/Cocina/Gastronomias/icon_categoria_",
                                 platform::NameOf(Gastronomia(gastronomy)), "_128"))
        .sprite;
}
Library::Sprite Library::GetGastronomiaPicture(std::int64_t gastronomy) {
    return AssetsLoader::Instance()
        .GetImage("GUI2.0/Cocina/Gastronomias", platform::NameOf(Gastronomia(gastronomy)))
        .sprite;
}
platform::Colour Library::GetColorGastronomia(std::int64_t gastronomy) {
    constexpr std::string_view colours[] = {"D04545", "5AC65D", "E9BF2F", "A26E3B", "D16ADD", "367BC3"};
    const std::int64_t index = gastronomy - std::int64_t(Gastronomia::Carnivoros);
    if (index < 0 || index >= std::int64_t(std::size(colours))) return {0, 0, 0, 0};
    return platform::Colour::FromHex(colours[index]);
}

bool Library::sendCompanyPresentReceta(std::int64_t idCompany) {
    if (const std::string full = CocinaRecetaOwnedDAO::HowToMakeRoom(); !full.empty()) {
        Ui::ShowAlertUnlessPopup(full);
        return false;
    }
    CompanyDAO::CollectCompanyPresent(idCompany);
    if (const Recipe present = CreateRandomReceta()) Engine::Get()->CompanyRecetaPresent(*present);
    return true;
}
