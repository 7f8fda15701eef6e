// One place in the band: who plays what.
#pragma once
#include <array>

#include "platform/scene/Component.h"

namespace DAO {
struct Instrument_data;
}  // namespace DAO
class UIConcert;
class VidstarController;

class UIConcertCollaboratorBox : public platform::Component {
public:
    VidstarController* collaborator = nullptr;
    void InitializeData(UIConcert& uiConcert, VidstarController& collaborator, bool iHaveTalent, int index);
    void InitializeDataEmpty(bool iHaveTalent);
    void ShowInstrumentsBox();
    void HideInstrumentsBox();
    void SelectedInstrument(const DAO::Instrument_data& instrument);
    void RefreshInstruments(const std::array<int, 5>& selecteds, bool maxCollabsBool);
    void CleanSelection(bool maxCollabsBool);
    void RefreshButton();
    void checkInstrumentSelected() {}
};
