#include "simulation/shops/cooking/CocinaLibraryDAO.h"

#include "platform/core/Unbuilt.h"

void CocinaLibraryDAO::createLibrary(Engine& engine, std::int64_t savegame) {
    // Default recipes and ingredients; the player gets the first recipe on sale, the utensils 23, 1 and
    // 12, and one of each starting ingredient.
    UNBUILT;
}
platform::Routine CocinaLibraryDAO::Update(float current_date, int day, std::int64_t savegame, float delta) {
    return UNBUILT;
}
CocinaLibraryDAO::Recipe CocinaLibraryDAO::GetRecetaForID(std::int64_t id) {
    return UNBUILT;
}
std::string CocinaLibraryDAO::GetRecetaName(std::int64_t id) {
    return UNBUILT;
}
const std::vector<const DAO::Gaming_genre*>& CocinaLibraryDAO::Gastronomias() {
    UNBUILT;
    static std::vector<const DAO::Gaming_genre*> none;
    return none;
}
CocinaLibraryDAO::Recipes CocinaLibraryDAO::GetOwnedRecetas(int start, int limit, std::int64_t gastronomy) {
    // Purchased ones by Id downwards, without lent ones that no story needs. -1: all.
    return UNBUILT;
}
int CocinaLibraryDAO::GetOwnedRecetasCount() {
    return UNBUILT;
}
CocinaLibraryDAO::Recipes CocinaLibraryDAO::GetUserRecetas() {
    // User_created.
    return UNBUILT;
}
void CocinaLibraryDAO::RemoveReceta(std::int64_t id) {
    UNBUILT;
}
int CocinaLibraryDAO::GetCurrentTrending(const DAO::Cocina_receta& receta, float day) {
    // As games, see GamingGameLibraryDAO.
    return UNBUILT;
}
int CocinaLibraryDAO::getNumStarsRating(std::int64_t rating) {
    // At least 1.
    return UNBUILT;
}
CocinaLibraryDAO::Recipe CocinaLibraryDAO::CreateRandomReceta() {
    // Of a cuisine from 25 to 29 and up to four ingredients that can be had; launched today, retired
    // after 300 days.
    return UNBUILT;
}
CocinaLibraryDAO::Recipe CocinaLibraryDAO::CreateColabReceta(int courseType) {
    return UNBUILT;
}
CocinaLibraryDAO::Recipe CocinaLibraryDAO::CreateRecetaFromData(const DAO::Cocina_receta& receta) {
    // Stores it: trends by the channel and its Valoracion, retired 20000 days later, and an owned row,
    // Purchased.
    return UNBUILT;
}
bool CocinaLibraryDAO::CheckExistReceta(const DAO::Cocina_receta& receta) {
    // Does the player have one of the same cuisine, Valoracion and ingredients: the pairs 1, 3 and 2, 4
    // are the same, in any order?
    return UNBUILT;
}
void CocinaLibraryDAO::CalcularResultadoReceta(DAO::Cocina_receta& receta) {
    // n ingredients. Quality: the whole parts of Calidad / n. Adecuacion: of the neighbours (1,2) (2,3)
    // (3,4) (4,1) and of each with the cuisine. Valoracion: column IngNcalQ of
    // Cocina_receta_resultado_adecuacion, else 1.
    UNBUILT;
}
AdecuationResult CocinaLibraryDAO::GetIngredientsAdecuation(std::int64_t ingredient1,
                                                            std::int64_t ingredient2) {
    // Of their families, in either order. Below 0 red FF0000, 0 orange FFB900, above green 00C91A;
    // without ids all 0.
    return UNBUILT;
}
AdecuationResult CocinaLibraryDAO::GetGastronomiaIngredientAdecuation(std::int64_t ingredient,
                                                                      std::int64_t gastronomy) {
    return UNBUILT;
}
std::string CocinaLibraryDAO::GetRandomName(const DAO::Cocina_receta& receta,
                                            const Ingredients& ingredients) {
    // A pattern of Position 0 with the first ingredient as ingredient_name, one of Position 1 with the
    // second; from the third on "cook_name_generation_and" too.
    return UNBUILT;
}
DAO::Link<const DAO::Cocina_receta_especial> CocinaLibraryDAO::GetSpecialRecetaImage(
    const DAO::Cocina_receta& receta) {
    // Of its Special_image_id, else the first whose families fit as in CheckExistReceta.
    return UNBUILT;
}
std::string CocinaLibraryDAO::getGastronomyName(std::int64_t id) {
    // "cook_genre_" + (id - 24) in two digits.
    return UNBUILT;
}
CocinaLibraryDAO::Sprite CocinaLibraryDAO::GetGenereSprite(std::int64_t gastronomy) {
    // "GUI2.0/Cocina/Gastronomias/icon_categoria_" + its name + "_128".
    return UNBUILT;
}
platform::Colour CocinaLibraryDAO::GetColorGastronomia(std::int64_t gastronomy) {
    // D04545, 5AC65D, E9BF2F, A26E3B, D16ADD, 367BC3 for 25 to 30.
    return UNBUILT;
}
bool CocinaLibraryDAO::sendCompanyPresentReceta(std::int64_t idCompany) {
    // As that of games, with "cook_no_recipe_space_text".
    return UNBUILT;
}
