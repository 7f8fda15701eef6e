// What kind of video to make with a song; on which instrument, in which style, with whom.
#pragma once
#include <vector>

#include "platform/scene/Component.h"
#include "simulation/channel/ChannelDAO.h"

namespace platform {
class Label;
}  // namespace platform
namespace DAO {
struct Instrument_data;
struct Vidstar_skill;
}  // namespace DAO
class UICollectionSongInfo;
class UISongsCollection;

class UICollectionSongOptions : public platform::Component {
public:
    void Init(UISongsCollection& parent, UICollectionSongInfo& info,
              const ChannelDAO::VideosDone& numVideosRelation,
              std::vector<DAO::Instrument_data*> ownedInstruments, int favouriteFamily,
              std::vector<DAO::Vidstar_skill*> skills);
    void initialize();
    void ButtonSelectSong();
    void CheckUnlockeds();
    void ForceMultiplayer();
    void checkenableCreateButton();
    void prepareUISong();

    void OpenBox();
    void CloseBox();
    void SelectVideoType(int index);
    void videoTypeEnabling(int index, bool enabled);
    void setBoxColor(int index);

    void OpenInstrumentBox();
    void CloseInstrumentBox();
    void SelectInstrument(int index, int numVideos);
    void ChangeTitleInstrument(platform::Ref<platform::Label> label);

    void OpenGenreBox();
    void CloseGenreBox();
    void SelectGenre(int genre, int numVideos);
    void ChangeTitleGenre(platform::Ref<platform::Label> label);

    void ShowColabPanel();
    void HideColabPanel();
    void OpenInstrumentColabBox();
    void CloseColabBox();
    void SelectColabInstrument(int index);
    void ChangeTitleColab(platform::Ref<platform::Label> label);
};
