// What talents and friends in companies take off a price.
#pragma once
#include <cstdint>

namespace DAO {
struct Cocina_ingrediente_data;
struct Cocina_utensilio_data;
}  // namespace DAO

namespace Discounts {

bool ArePricesPlain();  // while a scene loads, or no game runs, they are as in the tables
float Talent();         // 0.05 is five percent less
float ShopperTalent();  // the same in the fashion shop
float Company(std::int64_t id);
float RoundToEven(float price);  // a half goes to the even number

// What the shops show, and what is paid.
float PriceOf(const DAO::Cocina_ingrediente_data& ingredient);
float PriceOf(const DAO::Cocina_utensilio_data& tool);

}  // namespace Discounts
