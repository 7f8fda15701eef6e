// Instruments: what there is, what the player owns, and which lessons were recorded.
#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"

namespace platform {
// Forward declarations are enough here, because this header uses these types only by pointer,
// reference or template argument. A caller that reads a field has to include the table's own
// header.
class Picture;
}  // namespace platform
namespace DAO {
struct Instrument_data;
struct Video_instrument_tactic;
}  // namespace DAO
// Naming the underlying type lets this header pass the enum by value without its list of values.
// The type must match the full definition.
enum class Instrument : int;
enum class PuchaseState : int;

// Each function is static and there are no instances. The lists hold pointers to const rows, so a
// caller reads instruments through them and changes ownership through the functions further down.
class InstrumentDAO {
public:
    using Instrument = ::Instrument;
    ENUM_IN_CLASS(InstrumentFamilyType, int, Micros, Guitars, Basses, Drums, Keyboards, Groovebox, Horns,
                  Strings)
    using Row = DAO::Link<const DAO::Instrument_data>;
    using Rows = std::vector<const DAO::Instrument_data*>;

    static void Init();
    // The result can be empty, so test it before use. Library::createLibrary does so before it
    // hands out the first instrument.
    static Row GetInstrument(std::int64_t id);
    static const Rows& GetAllInstruments();
    static Rows GetInstrumentsByFamily(int family);
    static Rows GetStoreInstrumentsByFamily(int family);
    static Row GetNextInstrument(std::int64_t id);
    static Row GetRandomInstrument(const Rows& excluded);
    static std::string GetInstrumentName(std::int64_t id);
    static std::string GetFamilyName(int family);
    static std::shared_ptr<platform::Picture> GetFamilyImage(int family);  // of its first instrument
    static std::shared_ptr<platform::Picture> GetInstrumentImage(const DAO::Instrument_data& instrument);
    static std::int64_t GetGenreAdecuation(const DAO::Instrument_data& instrument, std::int64_t genre);

    // The answer is a state and not a yes or no. Use IsInstrumentOwned where the kind of ownership
    // doesn't matter.
    static PuchaseState IsInstrumentOwnedState(std::int64_t id);
    static bool IsInstrumentOwned(std::int64_t id);
    static Rows GetAllOwnedInstruments();
    static Rows GetPhysicalOwnedInstruments(PuchaseState state);
    static Rows GetPhysicalOwnedInstruments();
    static Rows GetALLNotOwnedInstruments();
    static Rows GetActiveNotOwnedInstruments();
    static bool HasTalentFor(const DAO::Instrument_data& instrument);
    static bool CanBeLearnt(const DAO::Instrument_data& instrument);  // at the player's level
    // With that text; empty if nothing has to be learnt first.
    static std::string TellMissingTalent(const DAO::Instrument_data& instrument,
                                         std::string_view textKey = "instrument_talent");
    // In the house; see ToolLine.h.
    static bool HasRoomFor(const DAO::Instrument_data& instrument);
    static bool HasRoomWithout(const DAO::Instrument_data& instrument);  // for the one that comes back
    // Library::createLibrary calls this first and SetInstrumentCompleted after it, so that a new
    // run starts with a finished instrument.
    static void PurchaseInstrument(const DAO::Instrument_data& instrument);
    static void SetInstrumentOwnedState(std::int64_t id, PuchaseState state);
    static void SetInstrumentCompleted(std::int64_t id);
    static void SellInstrument(std::int64_t id);

    static constexpr int techniques = 4;  // of each family
    static std::string GetTechniqueName(int family, int number);
    static std::vector<DAO::Video_instrument_tactic*> getInstrumentTacticsRecorded(int family);
    static void insertInstrumentTacticRecorded(int family, int number);
    static int getFavouriteInstrumentFamily();
};
