/*
 * Answers questions about the recipes the player has by passing them to `Shelf`, set up here for
 * the ownership table with its recipe id and purchase state columns. Adding a recipe reads the
 * state first, so the rest relies on one row per recipe. Room is worked out from the shelf and the
 * limit in `HouseData`, and the sentence about making room is built from that result.
 */
#include "simulation/shops/cooking/CocinaRecetaOwnedDAO.h"

#include "data/DAOExcel.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_receta_owned.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/market/HouseData.h"
#include "simulation/shops/Shelf.h"

using DAO::Cocina_receta_owned;
using Recipes =
    Shelf<Cocina_receta_owned, &Cocina_receta_owned::Id_receta, &Cocina_receta_owned::Purchase_state>;

void CocinaRecetaOwnedDAO::AddPurchasedReceta(std::int64_t id, PuchaseState state, bool borrowed) {
    // Every state except `NotOwned` counts as owned, so a second call changes nothing;
    // `SetRecetaOwnedState` is the way to change the state of a recipe already there.
    if (isRecetaOwned(id) != PuchaseState::NotOwned)
        return platform::LogError("recipe ", id, " is owned already: it isn't bought again");
    Recipes::Add(id, state, borrowed).Save();
}
void CocinaRecetaOwnedDAO::SetRecetaOwnedState(std::int64_t id, PuchaseState state) {
    Recipes::SetState(id, state);
}
PuchaseState CocinaRecetaOwnedDAO::isRecetaOwned(std::int64_t id) {
    return Recipes::StateOf(id);
}
CocinaRecetaOwnedDAO::Owneds CocinaRecetaOwnedDAO::GetRecetasOwned() {
    return Recipes::All();
}
CocinaRecetaOwnedDAO::Owneds CocinaRecetaOwnedDAO::GetRecetasOwned(PuchaseState state) {
    return Recipes::In(state);
}
bool CocinaRecetaOwnedDAO::IsUsedByActiveStory(std::int64_t id) {
    return ShelfRules::IsUsedByActiveStory(id);
}
void CocinaRecetaOwnedDAO::FreeBorrowedReceta(std::int64_t id) {
    const auto recipe = DAO::DAOExcel::Cocina_receta->getByid(id);
    // Recipes marked as user-created stay with the player, and an id without a recipe row is
    // ignored.
    if (recipe && recipe->User_created == 0) Recipes::GiveBack(ChannelType::Cocina, id, recipe->Name);
}
int CocinaRecetaOwnedDAO::FreeRecetasSpace() {
    return Recipes::FreeSpace(HouseData::recetasSpace);
}
std::string CocinaRecetaOwnedDAO::HowToMakeRoom() {
    return ShelfRules::HowToMakeRoom(FreeRecetasSpace(), "cook_no_recipe_space_text",
                                     "cook_no_recipe_space_more");
}
