#include "ui/collections/options/UIBoxInstrumentSelect.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIBoxInstrumentSelect)

void UIBoxInstrumentSelect::init(const DAO::Instrument_data& instrument, UICollectionSongOptions& uiBox,
                                 bool isSelected, int index, const DAO::Vidstar_skill* skill, int adecuacion,
                                 bool favourite) {
    UNBUILT;
}
void UIBoxInstrumentSelect::initColab(const DAO::Instrument_data& instrument, UICollectionSongOptions& uiBox,
                                      bool isSelected, int index, const DAO::Vidstar_skill* skill,
                                      int adecuacion, bool favourite) {
    UNBUILT;
}
void UIBoxInstrumentSelect::initBase(const DAO::Instrument_data& instrument, UICollectionSongOptions& uiBox,
                                     bool isSelected, int index, const DAO::Vidstar_skill* skill,
                                     int adecuacion, bool favourite) {
    UNBUILT;
}
void UIBoxInstrumentSelect::prepareUI() {
    UNBUILT;
}
void UIBoxInstrumentSelect::onClickInstrument() {
    UNBUILT;
}
void UIBoxInstrumentSelect::setNotSelected() {
    UNBUILT;
}
void UIBoxInstrumentSelect::showAdecuation() {
    UNBUILT;
}
void UIBoxInstrumentSelect::completeInfo(VideoType type, const DAO::Music_song& song) {
    UNBUILT;
}
