#include "ui/music/UIConcertInstrumentBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIConcertInstrumentBox)

void UIConcertInstrumentBox::InitializeData(UIConcertCollaboratorBox& box,
                                            const DAO::Instrument_data& instrument, bool selected,
                                            int genreSelected, float skill) {
    UNBUILT;
}
void UIConcertInstrumentBox::FillInstrumentData() {
    UNBUILT;
}
void UIConcertInstrumentBox::setFavourite() {
    UNBUILT;
}
void UIConcertInstrumentBox::showAdecuation() {
    UNBUILT;
}
void UIConcertInstrumentBox::AddInstrument() {
    UNBUILT;
}
