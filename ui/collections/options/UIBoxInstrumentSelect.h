// One instrument to choose.
#pragma once
#include "platform/scene/Component.h"

namespace DAO {
struct Instrument_data;
struct Music_song;
struct Vidstar_skill;
}  // namespace DAO
class UICollectionSongOptions;
enum class VideoType : int;

class UIBoxInstrumentSelect : public platform::Component {
public:
    const DAO::Instrument_data* instrument = nullptr;
    void init(const DAO::Instrument_data& instrument, UICollectionSongOptions& uiBox, bool isSelected,
              int index, const DAO::Vidstar_skill* skill, int adecuacion, bool favourite);
    void initColab(const DAO::Instrument_data& instrument, UICollectionSongOptions& uiBox, bool isSelected,
                   int index, const DAO::Vidstar_skill* skill, int adecuacion, bool favourite);
    void initBase(const DAO::Instrument_data& instrument, UICollectionSongOptions& uiBox, bool isSelected,
                  int index, const DAO::Vidstar_skill* skill, int adecuacion, bool favourite);
    void prepareUI();
    void onClickInstrument();
    void setNotSelected();
    void showAdecuation();
    void completeInfo(VideoType type, const DAO::Music_song& song);
};
