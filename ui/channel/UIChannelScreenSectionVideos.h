// The channel's latest videos; those with a strike first.
#pragma once
#include <vector>

#include "ui/channel/UIChannelScreenSection.h"

namespace platform {
class VirtualList;
}
namespace DAO {
struct Video;
}

class UIChannelScreenSectionVideos : public UIChannelScreenSection {
public:
    void FillData(DAO::Channel& channel) override;

    // ---- Set by its template.
    platform::Ref<platform::VirtualList> videosContainer;
    platform::Ref<platform::SceneObject> noVideos;

private:
    std::vector<DAO::Video*> videos_;
};
