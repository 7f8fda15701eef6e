// One instrument that somebody could play.
#pragma once
#include "platform/scene/Component.h"

namespace DAO {
struct Instrument_data;
}  // namespace DAO
class UIConcertCollaboratorBox;

class UIConcertInstrumentBox : public platform::Component {
public:
    void InitializeData(UIConcertCollaboratorBox& box, const DAO::Instrument_data& instrument, bool selected,
                        int genreSelected, float skill);
    void FillInstrumentData();
    void setFavourite();
    void showAdecuation();
    void AddInstrument();
};
