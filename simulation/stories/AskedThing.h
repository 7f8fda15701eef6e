// A thing that somebody asks the player to use or to buy: which one will do, and what it takes to get it.
#pragma once
#include <string>

namespace DAO {
struct Cocina_utensilio_data;
struct Gaming_platform;
struct Instrument_data;
struct Moda_shop_data;
}  // namespace DAO

namespace AskedThing {

// A request for a video with a certain instrument or tool accepts others, too.
bool WillDo(const DAO::Instrument_data& one, const DAO::Instrument_data& asked);
bool WillDo(const DAO::Cocina_utensilio_data& one, const DAO::Cocina_utensilio_data& asked);

// So this is the one to name: the player's own, else the cheapest on sale.
const DAO::Instrument_data& OneToUse(const DAO::Instrument_data& asked);
const DAO::Cocina_utensilio_data& OneToUse(const DAO::Cocina_utensilio_data& asked);

// Is it there, or can the player pay for it now? Nobody asks for anything else.
bool IsInReach(const DAO::Instrument_data& instrument);
bool IsInReach(const DAO::Cocina_utensilio_data& tool);
bool IsInReach(const DAO::Moda_shop_data& product);
bool IsInReach(const DAO::Gaming_platform& console);

// The price, and all that the shop wants first; empty if the player has it.
std::string HowToGet(const DAO::Instrument_data& instrument);
std::string HowToGet(const DAO::Cocina_utensilio_data& tool);
std::string HowToGet(const DAO::Moda_shop_data& product);
std::string HowToGet(const DAO::Gaming_platform& console);

}  // namespace AskedThing
