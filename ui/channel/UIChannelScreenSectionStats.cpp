#include "ui/channel/UIChannelScreenSectionStats.h"

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Video.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Chart.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/texts/ShortNumber.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "ui/channel/UIGraphicBar.h"

using namespace platform;
using DAO::DAOExcel;

COMPONENT(UIChannelScreenSectionStats, kinds, graph, earlier, later, chosenBar, noVideos, bar_humor,
          bar_funny, bar_old, bar_female)

namespace {

struct GraphKind {
    double (*of)(const DAO::Video&);
    std::string (*written)(std::string_view number);  // with its unit
};
std::string Alone(std::string_view number) {
    return std::string(number);
}
std::string Dollars(std::string_view number) {
    return Join("$", number);
}
constexpr GraphKind graphKinds[] = {
    {[](const DAO::Video& video) { return double(video.Views); }, Alone},
    {[](const DAO::Video& video) { return double(video.Subscribers); }, Alone},
    {[](const DAO::Video& video) { return double(VideoMaker::Earned(video)); }, Dollars},
    {[](const DAO::Video& video) { return double(video.Interest); }, LocaleManager::Percent}};

}  // namespace

void UIChannelScreenSectionStats::Awake() {
    Listen(kinds->picked, [this](int type) { SelectStatsType(type); });
    Listen(graph->picked, [this](int index) { ShowBar(index); });
    Listen(graph->clicked, [this] {
        if (graph->GetChosen() >= 0) chosenBar->OnVideoDetailsClick();
    });
    Listen(earlier->clicked, [this] { graph->TurnPage(-1); });
    Listen(later->clicked, [this] { graph->TurnPage(1); });
}

void UIChannelScreenSectionStats::Update() {
    earlier->interactable = graph->CanTurnPage(-1);
    later->interactable = graph->CanTurnPage(1);
}

void UIChannelScreenSectionStats::FillData(DAO::Channel& channel) {
    bar_humor->value = Balance(channel, ChannelDAO::getChannelSerious);
    bar_funny->value = Balance(channel, ChannelDAO::getChannelKnow);
    bar_old->value = Balance(channel, ChannelDAO::getChannelAge);
    bar_female->value = Balance(channel, ChannelDAO::getChannelSex);

    std::vector<Bar> videos;
    for (const DAO::Video* video : DAOExcel::Video->fill()) {
        if (video->Id_channel != channel.Id || video->Publish_date <= 0) continue;
        Bar& bar = videos.emplace_back(video->Id, video->Publish_date);
        for (std::size_t kind = 0; kind < bar.values.size(); ++kind)
            bar.values[kind] = float(graphKinds[kind].of(*video));
    }
    if (!std::ranges::is_sorted(videos, {}, &Bar::day)) std::ranges::stable_sort(videos, {}, &Bar::day);
    // If no number has changed, keep the chart, so that the bar that the player chose stays chosen.
    if (!videos.empty() && videos == videos_ && !force_update) return;
    videos_ = std::move(videos);
    Show(noVideos, videos_.empty());
    Show(chosenBar, !videos_.empty());
    SelectStatsType(0);
}

float UIChannelScreenSectionStats::Balance(const DAO::Channel& channel,
                                           std::int64_t (*segment)(const DAO::Channel&, int)) {
    constexpr int last = ChannelDAO::AUDIENCE_SEGMENTS - 1;
    double all = 0, high = 0;
    for (int i = 0; i <= last; ++i) {
        all += double(segment(channel, i));
        high += double(segment(channel, i)) * i / last;
    }
    return all == 0 ? .5f : float(high / all);
}

void UIChannelScreenSectionStats::SelectStatsType(int type) {
    kinds->chosen = type;
    const GraphKind& kind = graphKinds[type];
    Chart::Series series;
    for (const Bar& bar : videos_) series.values.push_back(bar.values[std::size_t(type)]);
    series.valueText = [&kind](float value) { return kind.written(ShortNumberReached(value)); };
    series.nameOf = [this](int index) {
        return LocaleManager::formatDate(videos_[std::size_t(index)].day, "default", true);
    };
    graph->Show(std::move(series));
}

void UIChannelScreenSectionStats::ShowBar(int index) {
    const GraphKind& kind = graphKinds[kinds->chosen];
    if (const DAO::Video* video = DAOExcel::Video->getByid(videos_[std::size_t(index)].video))
        chosenBar->FillBar(*video, kind.written(LocaleManager::formatNumber(std::int64_t(kind.of(*video)))));
}
