// A commission or an offer that lasts for some days.
#pragma once
#include "data/Link.h"
#include "platform/core/Enum.h"
#include "platform/core/Ref.h"

namespace DAO {
struct Story;
}
class VideoMaker;

class Story : public platform::Object {
public:
    ENUM_IN_CLASS(StoryEvent, int, GameStart, HourlyUpdate, VideoEnd, EnterHouse, VideoPublish,
                  VideoHourlyUpdate, DailyUpdate)

    virtual bool IsValidVideo(const VideoMaker& video) const;  // whether it is what was asked for

    DAO::Link<DAO::Story> data;
};
