#include "simulation/shops/cooking/UtensilioDAO.h"

#include "platform/core/Unbuilt.h"

UtensilioDAO::Row UtensilioDAO::GetUtensilio(std::int64_t id) {
    return UNBUILT;
}
UtensilioDAO::Rows UtensilioDAO::GetUtensiliosByFamily(int family) {
    return UNBUILT;
}
UtensilioDAO::Rows UtensilioDAO::GetUtensiliosByTipoUso(int use) {
    return UNBUILT;
}
UtensilioDAO::Rows UtensilioDAO::GetStoreUtensilioByFilter(int use) {
    // Min_level and Min_house reached; -1: of every use.
    return UNBUILT;
}
std::string UtensilioDAO::GetUtensilioName(std::int64_t id) {
    // The text of its Image.
    return UNBUILT;
}
std::string UtensilioDAO::GetFamilyLiteralName(std::int64_t family) {
    return UNBUILT;
}
UtensilioDAO::Sprite UtensilioDAO::GetUtensiliosImage(const DAO::Cocina_utensilio_data& utensilio) {
    // "Store/Cocina/" + its Image.
    return UNBUILT;
}
UtensilioDAO::Sprite UtensilioDAO::getUtensilioIcon(std::int64_t id) {
    return UNBUILT;
}
UtensilioDAO::Sprite UtensilioDAO::getUtensilioUsoIcon(int use) {
    return UNBUILT;
}
std::int64_t UtensilioDAO::GetUtensilioGastronomiaAdecuation(const DAO::Cocina_utensilio_data& utensilio,
                                                             std::int64_t gastronomy) {
    // Adecuacion of Cocina_utensilio_gastronomia_adecuacion for its Id_family; else 0.
    return UNBUILT;
}
UtensilioDAO::Rows UtensilioDAO::GetOwnedUtensilios() {
    return UNBUILT;
}
UtensilioDAO::Rows UtensilioDAO::GetAllOwnedUtensilios() {
    return UNBUILT;
}
UtensilioDAO::Rows UtensilioDAO::GetPhysicalOwnedUtensilios(PuchaseState state) {
    // Without those that a better one of the player's replaces.
    return UNBUILT;
}
UtensilioDAO::Rows UtensilioDAO::GetALLNotOwnedUtensilios() {
    return UNBUILT;
}
UtensilioDAO::Rows UtensilioDAO::GetActiveNotOwnedUtensilios() {
    // Min_level and Min_house reached.
    return UNBUILT;
}
std::int64_t UtensilioDAO::GetDeskLevel() {
    // The highest Id of the Purchased ones of the family ChefDesk; 0 without.
    return UNBUILT;
}
PuchaseState UtensilioDAO::IsUtensilioOwnedState(std::int64_t id) {
    return UNBUILT;
}
void UtensilioDAO::PurchaseUtensilio(const DAO::Cocina_utensilio_data& utensilio) {
    // Unless owned: a row, Delivering, group 1. OnNewUtensilioPurchasedEvent of Narrativa in any case.
    UNBUILT;
}
void UtensilioDAO::SetUtensilioOwnedState(std::int64_t id, PuchaseState state) {
    UNBUILT;
}
void UtensilioDAO::SetUtensilioCompleted(std::int64_t id) {
    UNBUILT;
}
UtensilioDAO::Skills UtensilioDAO::getUtensilioSkillsBonus(std::int64_t id) {
    return UNBUILT;
}
UtensilioDAO::Rows UtensilioDAO::GetSkillUtensilios(std::int64_t skill) {
    return UNBUILT;
}
float UtensilioDAO::getBestVidstarSkillFromUtensilio(std::int64_t id) {
    // The highest sum of the player's Skill_amount and the tool's Skill_bonus; 1 if no skill fits.
    return UNBUILT;
}
std::string UtensilioDAO::GetSkillName(std::int64_t skill) {
    // "cook_skill_" + two digits.
    return UNBUILT;
}
UtensilioDAO::Sprite UtensilioDAO::getSkillIcon(std::int64_t skill) {
    // "GUI2.0/Cocina/CookingIcons/icon_" + its name in small letters + "_128".
    return UNBUILT;
}
