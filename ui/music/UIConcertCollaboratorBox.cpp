#include "ui/music/UIConcertCollaboratorBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIConcertCollaboratorBox)

void UIConcertCollaboratorBox::InitializeData(UIConcert& uiConcert, VidstarController& collaborator,
                                              bool iHaveTalent, int index) {
    UNBUILT;
}
void UIConcertCollaboratorBox::InitializeDataEmpty(bool iHaveTalent) {
    UNBUILT;
}
void UIConcertCollaboratorBox::ShowInstrumentsBox() {
    UNBUILT;
}
void UIConcertCollaboratorBox::HideInstrumentsBox() {
    UNBUILT;
}
void UIConcertCollaboratorBox::SelectedInstrument(const DAO::Instrument_data& instrument) {
    UNBUILT;
}
void UIConcertCollaboratorBox::RefreshInstruments(const std::array<int, 5>& selecteds, bool maxCollabsBool) {
    UNBUILT;
}
void UIConcertCollaboratorBox::CleanSelection(bool maxCollabsBool) {
    UNBUILT;
}
void UIConcertCollaboratorBox::RefreshButton() {
    UNBUILT;
}
