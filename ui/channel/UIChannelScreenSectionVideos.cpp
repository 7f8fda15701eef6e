#include "ui/channel/UIChannelScreenSectionVideos.h"

#include "data/tables/Channel.h"
#include "data/tables/Video.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/VirtualList.h"
#include "simulation/channel/Strikes.h"
#include "simulation/video/makers/VideoMaker.h"
#include "ui/channel/UIBoxVideo.h"

using namespace platform;

COMPONENT(UIChannelScreenSectionVideos, videosContainer, noVideos)

static constexpr int mostVideos = 25;

void UIChannelScreenSectionVideos::FillData(DAO::Channel& channel) {
    videos_ = VideoMaker::GetVideosDone(channel.Id, mostVideos);
    const auto settled = std::ranges::stable_partition(
        videos_, [](const DAO::Video* video) { return Strikes::IsOpen(*video); });
    std::reverse(videos_.begin(), settled.begin());  // puts the oldest strike at the top
    Show(noVideos, videos_.empty());
    videosContainer->Show(int(videos_.size()), [this](int index, SceneObject& row) {
        row.NeedComponent<UIBoxVideo>().Init(*videos_[std::size_t(index)]);
    });
}
