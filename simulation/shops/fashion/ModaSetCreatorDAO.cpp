#include "simulation/shops/fashion/ModaSetCreatorDAO.h"

#include "platform/core/Unbuilt.h"

ModaSetCreatorDAO::Set ModaSetCreatorDAO::CreateModaSet(std::int64_t creator, const std::string& name,
                                                        Clothes clothes,
                                                        const DAO::Moda_makeup_data* makeup) {
    // One random cloth for each place, of a random wanted style and brand. Named "Moda Set @ " + its id.
    // Rating: 1, and 1 more for each chance that comes true: moda_collabs_style_*, _size_1, _3, _5 (below
    // 3, below 5 clothes), _course_1 to _3, _price_low, _mid, _high.
    return UNBUILT;
}
ModaSetCreatorDAO::Set ModaSetCreatorDAO::CreateModaSet(std::int64_t creator, const Order& order) {
    return UNBUILT;
}
ModaSetCreatorDAO::Set ModaSetCreatorDAO::CreateRandomSet(ModaStyle style, std::int64_t brand,
                                                          std::int64_t creator) {
    // Makeup by a draw from 0 to 7: 0 and 1 one that suits the style, 2 to 4 any, else none.
    return UNBUILT;
}
void ModaSetCreatorDAO::CalcularResultadoConjunto(DAO::Moda_set& set, int numStyles) {
    // Sets Valoracion by Moda_adeq_valoration.
    UNBUILT;
}
std::string ModaSetCreatorDAO::GenerateUniqueIdentifier(const DAO::Moda_set& set, Clothes& clothes,
                                                        const DAO::Moda_makeup_data* makeup) {
    // The makeup's id, then for each cloth by Id "_" id "-" colour 1 "--" colour 2. The player's sets
    // count dyed colours.
    return UNBUILT;
}
std::string ModaSetCreatorDAO::GetRandomName(const DAO::Moda_set& set) {
    // "_moda_name_generator_positioner" with name, season and adjective of its rows in
    // Gaming_name_generation; the first letter large.
    return UNBUILT;
}
void ModaSetCreatorDAO::EndModaSetCreation(VidstarController& vidstar, DAO::Moda_set& set) {
    // It is Purchased, the shelf is filled anew, the objectives ModaCrearPaso2 and
    // SeleccionarColaborador_ModaResult are reached, "mis_do_set" counts 1, OnModaSetCreated of Narrativa
    // (true: somebody else made it), EventMissionRefresh.
    UNBUILT;
}
