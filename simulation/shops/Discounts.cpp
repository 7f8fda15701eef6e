#include "simulation/shops/Discounts.h"

#include <cmath>

#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/TalentTree.h"
#include "simulation/vidstar/TalentTreeController.h"

bool Discounts::ArePricesPlain() {
    return !Engine::Get() || Game::instance->loading;
}
static float ValueOf(TalentTree::TalentType talent) {
    const platform::Ref<Engine> engine = Engine::Get();
    const TalentTree* talents =
        engine && engine->talentController ? engine->talentController->talentTree.get() : nullptr;
    return talents ? float(talents->getValue(talent)) / 100 : 0;
}
float Discounts::Talent() {
    return ValueOf(TalentTree::TalentType::OffPrice);
}
float Discounts::ShopperTalent() {
    return ValueOf(TalentTree::TalentType::VIPShopper);
}
float Discounts::Company(std::int64_t id) {
    return CompanyDAO::getCompanyLevel(id) >= 2 ? .15f : 0;
}
float Discounts::RoundToEven(float price) {
    return std::nearbyint(price);
}

float Discounts::PriceOf(const DAO::Cocina_ingrediente_data& ingredient) {
    return ingredient.Precio * (1 - Company(ingredient.Id_companyia));
}
float Discounts::PriceOf(const DAO::Cocina_utensilio_data& tool) {
    return tool.Price * (1 - Company(tool.Id_companyia));
}
