// Who watches the channel, and how its videos did.
#pragma once
#include <array>
#include <cstdint>
#include <vector>

#include "ui/channel/UIChannelScreenSection.h"

namespace platform {
class Button;
class Chart;
class ProgressBar;
class Tabs;
}  // namespace platform
class UIGraphicBar;

class UIChannelScreenSectionStats : public UIChannelScreenSection {
public:
    void Awake() override;
    void Update() override;
    void FillData(DAO::Channel& channel) override;
    void SelectStatsType(int type);  // 0 views, 1 subscribers, 2 money, 3 interest

    // Where the audience stands on a scale: 0 if all are in its first segment, 1 if all are in the last.
    static float Balance(const DAO::Channel& channel, std::int64_t (*segment)(const DAO::Channel&, int));

    // ---- Set by its template.
    platform::Ref<platform::Tabs> kinds;
    platform::Ref<platform::Chart> graph;
    platform::Ref<platform::Button> earlier, later;
    platform::Ref<UIGraphicBar> chosenBar;
    platform::Ref<platform::SceneObject> noVideos;
    platform::Ref<platform::ProgressBar> bar_humor, bar_funny, bar_old, bar_female;

private:
    void ShowBar(int index);

    struct Bar {
        std::int64_t video;
        float day;
        std::array<float, 4> values{};  // for each kind of graph
        bool operator==(const Bar&) const = default;
    };
    std::vector<Bar> videos_;  // the published ones, the oldest first
};
