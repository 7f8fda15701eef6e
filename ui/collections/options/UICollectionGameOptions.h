// What kind of video to make about a game.
#pragma once
#include "platform/scene/Component.h"
#include "simulation/channel/ChannelDAO.h"

class UICollectionGameInfo;
class UIGamesCollection;
enum class VideoType : int;

class UICollectionGameOptions : public platform::Component {
public:
    VideoType videoSelected{};
    void Init(UIGamesCollection& parent, UICollectionGameInfo& info,
              const ChannelDAO::VideosDone& numVideosRelation);
    void SelectVideoType(int index);
    void ButtonSelectGame();
    void CheckUnlockeds();
    void ForceMultiplayer();
    void videoTypeEnabling(int index, bool enabled);
    void setBoxColor(int index);
};
