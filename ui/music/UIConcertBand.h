// The page on which the band is put together: the places at the left, and the instruments for the chosen one.
#pragma once
#include <cstdint>
#include <vector>

#include "platform/core/Event.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

namespace DAO {
struct Concert_data;
struct Instrument_data;
}  // namespace DAO
class UIConcertCollaboratorBox;
struct ConcertPlan;

class UIConcertBand : public platform::Component {
public:
    void FillDataCollaborators();
    void SetPlaces(int count);                         // of the hall; nobody has an instrument then
    void TakeSaved(const DAO::Concert_data& concert);  // nothing if that band can't be booked any more
    void Open(std::int64_t genre);
    bool IsComplete(bool needsEverybody) const;
    void WriteInto(ConcertPlan& plan) const;

    platform::Event<> changed;
    Node places, instruments;

private:
    void ShowInstrumentsBox(UIConcertCollaboratorBox& box);
    void AddInstrumentList(const DAO::Instrument_data& instrument, UIConcertCollaboratorBox& box);

    std::vector<platform::Ref<UIConcertCollaboratorBox>> boxes_;
    std::int64_t genre_ = 0;
};
