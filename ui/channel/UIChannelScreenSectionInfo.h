// The channel in short: figures, growth, rank, strikes, the best video, the video network.
#pragma once
#include <string>
#include <vector>

#include "ui/channel/UIChannelScreenSection.h"

namespace platform {
class Chart;
class Icon;
class Label;
}  // namespace platform
class NetworkFacts;
class UIBoxRanking;
class UIBoxVideo;

class UIChannelScreenSectionInfo : public UIChannelScreenSection {
public:
    void FillData(DAO::Channel& channel) override;

    // ---- Set by its template.
    platform::Ref<platform::Label> subs, views, money, moodText, uncounted, no_network_message;
    platform::Ref<platform::Icon> subs_status;
    std::vector<std::string> status_icons;  // from the worst mood to the best
    platform::Ref<platform::Chart> growth;
    std::vector<platform::Ref<UIBoxRanking>> rankingRows;
    std::vector<platform::Ref<UIBoxVideo>> strikeResolveButtons;
    platform::Ref<UIBoxVideo> goBoxBestVideo;
    platform::Ref<NetworkFacts> has_network;
    platform::Ref<platform::SceneObject> noGrowth, othersGrow, no_penalties, noBestVideo;

private:
    void FillMood(const DAO::Channel& channel);
    void FillGrowth(const DAO::Channel& channel);
    void FillRanking();
    void FillVideos(const DAO::Channel& channel);
    void FillNetwork(const DAO::Channel& channel);
};
