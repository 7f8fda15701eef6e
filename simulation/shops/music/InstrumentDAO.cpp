/*
 * Answers what instruments there are, which the player has, may buy or has room for, and which
 * techniques were taught with them. The choices start from one sorted list of all instruments,
 * filtered by `Those`, so their results share its order and its row pointers. Ownership and its
 * state are in Instrument_owned, where a missing row means not owned. Whether an instrument fits
 * depends on its size, the current house and what `ToolLine::InPlace` leaves standing. Lessons are
 * rows of their own, counted by family.
 */
#include "simulation/shops/music/InstrumentDAO.h"

#include "data/DAOExcel.h"
#include "data/Derived.h"
#include "data/tables/Adecuation_instrument_genre.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Instrument_owned.h"
#include "data/tables/Talent_tree.h"
#include "data/tables/Video_instrument_tactic.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/HouseData.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/ToolLine.h"
#include "simulation/shops/music/Instrument.h"
#include "simulation/video/makers/VideoRules.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;
using DAO::Instrument_data;
using DAO::Instrument_owned;

template <class Test>
static InstrumentDAO::Rows Those(Test&& test) {
    // Collects pointers to the table's rows, not copies. Other methods here compare instruments by
    // address and rely on that.
    InstrumentDAO::Rows found;
    std::ranges::copy_if(InstrumentDAO::GetAllInstruments(), std::back_inserter(found),
                         [&](auto* instrument) { return test(*instrument); });
    return found;
}
static bool IsLevelReached(const Instrument_data& instrument) {
    // Without an engine there is no level to compare, so no instrument counts as reached.
    const platform::Ref<Engine> engine = Engine::Get();
    return engine && instrument.Min_level <= engine->vidstar->GetLevel();
}
static bool IsOwned(const Instrument_data& instrument) {
    return InstrumentDAO::IsInstrumentOwned(std::int64_t(instrument.Id));
}

// ---- All instruments.

void InstrumentDAO::Init() {}  // nothing to reset: everything is read from the tables
InstrumentDAO::Row InstrumentDAO::GetInstrument(std::int64_t id) {
    return DAOExcel::Instrument_data->getByid(id);
}
// Sorted by family, then by the level needed. The sort is stable, so instruments equal in both
// keep their order in the table. `GetFamilyImage` and `GetNextInstrument` take the first match and
// so depend on this order. The list is kept between calls: copy it before changing it.
const InstrumentDAO::Rows& InstrumentDAO::GetAllInstruments() {
    static DAO::Derived<Rows> all;
    return all.Get(*DAOExcel::Instrument_data, [] {
        const auto rows = DAOExcel::Instrument_data->fill();
        Rows sorted(rows.begin(), rows.end());
        std::ranges::stable_sort(sorted, {},
                                 [](auto* one) { return std::pair(one->Instrument_family, one->Min_level); });
        return sorted;
    });
}
InstrumentDAO::Rows InstrumentDAO::GetInstrumentsByFamily(int family) {
    return Those([&](const Instrument_data& one) { return one.Instrument_family == family; });
}
InstrumentDAO::Rows InstrumentDAO::GetStoreInstrumentsByFamily(int family) {
    return Those(
        [&](const Instrument_data& one) { return one.Instrument_family == family && IsLevelReached(one); });
}
// Follows the chain backwards: the next instrument is the one that names this id as its previous
// one. At the end of a chain the result is empty.
InstrumentDAO::Row InstrumentDAO::GetNextInstrument(std::int64_t id) {
    const Rows next = Those([&](const Instrument_data& one) { return one.Previous_instrument == id; });
    return next.empty() ? nullptr : next.front();
}
// Exclusion is by address, so `excluded` must hold rows of this same table. If nothing is left, it
// returns before a random index is drawn from an empty list.
InstrumentDAO::Row InstrumentDAO::GetRandomInstrument(const Rows& excluded) {
    const Rows left = Those(
        [&](const Instrument_data& one) { return std::ranges::find(excluded, &one) == excluded.end(); });
    return left.empty() ? nullptr : left[platform::Random::Shared().Index(left.size())];
}
// The text's key is the enumerator's name in lower case: `GuitarElectric1` becomes
// "instrument_name_guitarelectric1". Family names, below, keep their capitals.
std::string InstrumentDAO::GetInstrumentName(std::int64_t id) {
    return LocaleManager::getLiteral("instrument_name_" + platform::Lower(platform::NameOf(Instrument(id))));
}
std::string InstrumentDAO::GetFamilyName(int family) {
    return LocaleManager::getLiteral(
        platform::Join("name_family_", platform::NameOf(InstrumentFamilyType(family))));
}
std::shared_ptr<platform::Picture> InstrumentDAO::GetInstrumentImage(const Instrument_data& instrument) {
    return AssetsLoader::Instance().GetImage("Store/Musica/" + instrument.Image).sprite;
}
std::int64_t InstrumentDAO::GetGenreAdecuation(const Instrument_data& instrument, std::int64_t genre) {
    for (const DAO::Adecuation_instrument_genre* row : DAOExcel::Adecuation_instrument_genre->fill())
        if (row->Id_family == std::int64_t(instrument.Id) && row->Id_genre == genre) return row->Adecuation;
    return 0;
}

// ---- What the player owns.

PuchaseState InstrumentDAO::IsInstrumentOwnedState(std::int64_t id) {
    const auto owned = DAOExcel::Instrument_owned->getById_instrument(id);
    return owned ? PuchaseState(owned->Purchase_state) : PuchaseState::NotOwned;
}
// True from the moment of purchase, while the instrument is still being delivered.
bool InstrumentDAO::IsInstrumentOwned(std::int64_t id) {
    return IsInstrumentOwnedState(id) != PuchaseState::NotOwned;
}
InstrumentDAO::Rows InstrumentDAO::GetAllOwnedInstruments() {
    return Those(IsOwned);
}
// Filters by state first, so `InPlace` judges only the instruments in that state. The version
// without a state gives it all owned ones, and the two can't be mixed freely.
InstrumentDAO::Rows InstrumentDAO::GetPhysicalOwnedInstruments(PuchaseState state) {
    return ToolLine::InPlace(Those(
        [&](const Instrument_data& one) { return IsInstrumentOwnedState(std::int64_t(one.Id)) == state; }));
}
InstrumentDAO::Rows InstrumentDAO::GetPhysicalOwnedInstruments() {
    return ToolLine::InPlace(GetAllOwnedInstruments());
}
InstrumentDAO::Rows InstrumentDAO::GetALLNotOwnedInstruments() {
    return Those([](const Instrument_data& one) { return !IsOwned(one); });
}
InstrumentDAO::Rows InstrumentDAO::GetActiveNotOwnedInstruments() {
    return Those([](const Instrument_data& one) { return !IsOwned(one) && IsLevelReached(one); });
}

// ---- Buying and selling.

static VideoRules::Talent TalentFor(const Instrument_data& instrument) {
    using enum InstrumentDAO::InstrumentFamilyType;
    // Horns and strings need one talent, drums and grooveboxes another. `Undefined` means that the
    // family needs none.
    const auto family = InstrumentDAO::InstrumentFamilyType(instrument.Instrument_family);
    return family == Horns || family == Strings     ? VideoRules::Talent::Classico
           : family == Drums || family == Groovebox ? VideoRules::Talent::Modernillo
                                                    : VideoRules::Talent::Undefined;
}
bool InstrumentDAO::HasTalentFor(const Instrument_data& instrument) {
    const VideoRules::Talent talent = TalentFor(instrument);
    return talent == VideoRules::Talent::Undefined || VideoRules::HasTalent(talent);
}
// True if the talent is there already, or if the main level is high enough to take it. A talent
// without a row in Talent_tree can't be learnt. Needs a running engine once it comes to the level.
bool InstrumentDAO::CanBeLearnt(const Instrument_data& instrument) {
    const auto talent = DAOExcel::Talent_tree->getByid(int(TalentFor(instrument)));
    return HasTalentFor(instrument) || (talent && talent->Req_level <= Engine::Get()->vidstar->mainLevel);
}
// An empty text means that nothing is missing, so callers can use it as the test too.
std::string InstrumentDAO::TellMissingTalent(const Instrument_data& instrument, std::string_view textKey) {
    if (HasTalentFor(instrument)) return {};
    return LocaleManager::getLiteral(textKey, "talent",
                                     TalentTreeController::GetTalentName(int(TalentFor(instrument))));
}

// Whether the house has room for the instruments of this size. Microphones need none.
static bool Fit(const InstrumentDAO::Rows& inPlace, std::int64_t size) {
    // The order matters, since the size is the index: 0 is small, 1 medium and 2 large. Any other
    // size makes `at` throw.
    const std::array spaces{&HouseData::smallInstrumentSpace, &HouseData::mediumInstrumentSpace,
                            &HouseData::largeInstrumentSpace};
    const auto taken = std::ranges::count_if(inPlace, [size](const Instrument_data* one) {
        return one->Instrument_size == size &&
               one->Instrument_family != int(InstrumentDAO::InstrumentFamilyType::Micros);
    });
    // The list already includes the instrument in question, which is why equal is enough. In a
    // house with 3 places, 2 instruments and a new one make 3 and fit, but a fourth doesn't.
    return taken <= (*spaces.at(std::size_t(size)))[std::size_t(Engine::Get()->current_house)];
}
// Adds the newcomer before calling `InPlace`, so that the count is of what would stand in the
// house after the purchase. Only its own size is checked, as the limits are separate.
bool InstrumentDAO::HasRoomFor(const Instrument_data& instrument) {
    Rows owned = GetAllOwnedInstruments();
    owned.push_back(&instrument);
    return Fit(ToolLine::InPlace(owned), instrument.Instrument_size);
}
// Whether the instrument can go without leaving the house too full. Taking it away may put another
// one in place that wasn't before, perhaps of another size.
bool InstrumentDAO::HasRoomWithout(const Instrument_data& instrument) {
    const Rows before = GetPhysicalOwnedInstruments();
    Rows left = GetAllOwnedInstruments();
    std::erase(left, &instrument);
    left = ToolLine::InPlace(left);
    return std::ranges::all_of(left, [&](const Instrument_data* one) {
        // Instruments that stood there before raise no new question, even in a house that is full.
        // Only those that come into place now must fit.
        return std::ranges::count(before, one) > 0 || Fit(left, one->Instrument_size);
    });
}

void InstrumentDAO::PurchaseInstrument(const Instrument_data& instrument) {
    // Keeps it to one row for each instrument, which the lookups by instrument id rely on.
    if (IsOwned(instrument)) return;
    Instrument_owned* row = DAOExcel::Instrument_owned->New();
    row->Id_instrument = instrument.Id;
    row->Purchase_state = std::int64_t(PuchaseState::Delivering);
    row->Id_group = 1;
    row->Save();
}
// Does nothing for an instrument that the player doesn't have: it changes rows but never adds one.
void InstrumentDAO::SetInstrumentOwnedState(std::int64_t id, PuchaseState state) {
    for (Instrument_owned* owned : DAOExcel::Instrument_owned->fill())
        if (owned->Id_instrument == id) owned->Purchase_state = std::int64_t(state);
}
void InstrumentDAO::SetInstrumentCompleted(std::int64_t id) {
    SetInstrumentOwnedState(id, PuchaseState::Purchased);
}
// Deletes the row, after which the instrument counts as not owned. `HasRoomWithout` isn't asked
// here, so the caller has to do that first.
void InstrumentDAO::SellInstrument(std::int64_t id) {
    if (const auto owned = DAOExcel::Instrument_owned->getById_instrument(id)) owned->Delete();
}

// ---- Techniques that the player has taught in videos.

std::string InstrumentDAO::GetTechniqueName(int family, int number) {
    return LocaleManager::getLiteral(
        platform::Join("tecnica_", platform::NameOf(InstrumentFamilyType(family)), "_", number));
}
// In the order in which they were taught. The table is searched for each call, and the list is
// empty for a family without lessons.
std::vector<DAO::Video_instrument_tactic*> InstrumentDAO::getInstrumentTacticsRecorded(int family) {
    std::vector<DAO::Video_instrument_tactic*> lessons;
    for (DAO::Video_instrument_tactic* lesson : DAOExcel::Video_instrument_tactic->fill())
        if (lesson->Id_instrument_family == family) lessons.push_back(lesson);
    std::ranges::sort(lessons, {}, &DAO::Video_instrument_tactic::Recording_order);
    return lessons;
}
void InstrumentDAO::insertInstrumentTacticRecorded(int family, int number) {
    const auto lessons = getInstrumentTacticsRecorded(family);
    // Each technique counts once for its family. A repeat is only logged, so the order and the
    // number of lessons stay as they were.
    if (std::ranges::find(lessons, number, &DAO::Video_instrument_tactic::Tecnica_num) != lessons.end())
        return platform::LogWarning("technique ", number, " of instrument family ", family,
                                    " was taught already");
    DAO::Video_instrument_tactic* row = DAOExcel::Video_instrument_tactic->New();
    row->Id_instrument_family = family;
    row->Tecnica_num = number;
    // Numbers start at 1 for each family: after 2 lessons, the next gets 3.
    row->Recording_order = std::int64_t(lessons.size()) + 1;
    row->Save();
}
// The family with the most lessons. Only a higher count replaces the leader, so with 3 lessons
// each, the family that comes first in the enum wins. Without any lessons the result is 0.
int InstrumentDAO::getFavouriteInstrumentFamily() {
    int favourite = 0;
    std::size_t most = 0;
    for (const platform::EnumMember& family : platform::AllOf<InstrumentFamilyType>())
        if (const std::size_t count = getInstrumentTacticsRecorded(int(family.value)).size(); count > most)
            most = count, favourite = int(family.value);
    return favourite;
}

// A family has no picture of its own, so it borrows that of its first instrument, the one with the
// lowest level needed. The picture is null for a family without instruments.
std::shared_ptr<platform::Picture> InstrumentDAO::GetFamilyImage(int family) {
    const Rows instruments = GetInstrumentsByFamily(family);
    return instruments.empty() ? nullptr : GetInstrumentImage(*instruments.front());
}
