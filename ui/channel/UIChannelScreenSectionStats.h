// Who watches the channel, and how its videos did.
#pragma once
#include <vector>

#include "data/Link.h"
#include "ui/channel/UIChannelScreenSection.h"

namespace DAO {
struct Video;
}

class UIChannelScreenSectionStats : public UIChannelScreenSection {
public:
    void FillData(DAO::Channel& channel, bool findInfraction) override;
    // 0 views, 1 subscribers, 2 money, 3 interest
    void SelectStatsType(int type);
    void SelectStatsTypeVideo(int type);
    void FillGraf(const std::vector<float>& progress_values, const std::vector<DAO::Video*>& videos,
                  int type);

private:
    DAO::Link<DAO::Channel> channel;
    std::int64_t last_day_update = -1;
};
