#include "simulation/shops/music/InstrumentDAO.h"

#include "platform/core/Unbuilt.h"

void InstrumentDAO::Init() {
    UNBUILT;
}
InstrumentDAO::Row InstrumentDAO::GetInstrument(std::int64_t id) {
    return UNBUILT;
}
const InstrumentDAO::Rows& InstrumentDAO::GetAllInstruments() {
    UNBUILT;
    static InstrumentDAO::Rows none;
    return none;
}
InstrumentDAO::Rows InstrumentDAO::GetInstrumentsByFamily(int family) {
    return UNBUILT;
}
InstrumentDAO::Rows InstrumentDAO::GetStoreInstrumentsByFamily(int family) {
    // Min_level reached.
    return UNBUILT;
}
InstrumentDAO::Row InstrumentDAO::GetNextInstrument(std::int64_t id) {
    // The one whose Previous_instrument it is.
    return UNBUILT;
}
InstrumentDAO::Row InstrumentDAO::GetRandomInstrument(const Rows& excluded) {
    return UNBUILT;
}
std::string InstrumentDAO::GetInstrumentName(std::int64_t id) {
    // "instrument_name_" + its name in small letters.
    return UNBUILT;
}
std::string InstrumentDAO::GetFamilyName(int family) {
    // "name_family_" + its name.
    return UNBUILT;
}
std::shared_ptr<platform::Picture> InstrumentDAO::GetInstrumentImage(const DAO::Instrument_data& instrument) {
    // "Store/Musica/" + its Image.
    return UNBUILT;
}
std::int64_t InstrumentDAO::GetGenreAdecuation(const DAO::Instrument_data& instrument, std::int64_t genre) {
    // Adecuation of Adecuation_instrument_genre where Id_family is the instrument's Id; else 0.
    return UNBUILT;
}
PuchaseState InstrumentDAO::IsInstrumentOwnedState(std::int64_t id) {
    return UNBUILT;
}
bool InstrumentDAO::IsInstrumentOwned(std::int64_t id) {
    return UNBUILT;
}
InstrumentDAO::Rows InstrumentDAO::GetOwnedInstruments() {
    return UNBUILT;
}
InstrumentDAO::Rows InstrumentDAO::GetAllOwnedInstruments() {
    return UNBUILT;
}
InstrumentDAO::Rows InstrumentDAO::GetPhysicalOwnedInstruments(PuchaseState state) {
    // Without those that a better one of the player's replaces.
    return UNBUILT;
}
InstrumentDAO::Rows InstrumentDAO::GetPhysicalOwnedInstruments() {
    return UNBUILT;
}
InstrumentDAO::Rows InstrumentDAO::GetALLNotOwnedInstruments() {
    return UNBUILT;
}
InstrumentDAO::Rows InstrumentDAO::GetActiveNotOwnedInstruments() {
    // Min_level reached.
    return UNBUILT;
}
void InstrumentDAO::PurchaseInstrument(const DAO::Instrument_data& instrument) {
    // Unless owned: a row, Delivering, group 1. OnNewInstrumentPurchasedEvent of Narrativa in any case.
    UNBUILT;
}
void InstrumentDAO::SetInstrumentOwnedState(std::int64_t id, PuchaseState state) {
    UNBUILT;
}
void InstrumentDAO::SetInstrumentCompleted(std::int64_t id) {
    UNBUILT;
}
void InstrumentDAO::SellInstrument(std::int64_t id) {
    UNBUILT;
}
std::vector<DAO::Video_instrument_tactic*> InstrumentDAO::getInstrumentTacticsRecorded(int family) {
    // By Recording_order.
    return UNBUILT;
}
void InstrumentDAO::insertInstrumentTacticRecorded(int family, int number) {
    // Once, with the next Recording_order.
    UNBUILT;
}
int InstrumentDAO::getFavouriteInstrumentFamily() {
    // The one recorded most; the first of equals, Micros if none.
    return UNBUILT;
}
