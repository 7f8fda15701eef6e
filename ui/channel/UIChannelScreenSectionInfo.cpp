#include "ui/channel/UIChannelScreenSectionInfo.h"

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Channel_stats.h"
#include "data/tables/Network.h"
#include "data/tables/Network_user.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Chart.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/ShortNumber.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/channel/Strikes.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/channel/NetworkFacts.h"
#include "ui/channel/UIBoxRanking.h"
#include "ui/channel/UIBoxVideo.h"

using namespace platform;
using DAO::DAOExcel;

COMPONENT(UIChannelScreenSectionInfo, subs, views, money, moodText, no_network_message, subs_status,
          status_icons, growth, rankingRows, strikeResolveButtons, goBoxBestVideo, has_network, noGrowth,
          uncounted, othersGrow, no_penalties, noBestVideo)

void UIChannelScreenSectionInfo::FillData(DAO::Channel& channel) {
    subs->text = ShortNumberReached(double(channel.Subscribers));
    views->text = ShortNumberReached(double(channel.Views));
    FillMood(channel);
    FillGrowth(channel);
    FillRanking();
    FillVideos(channel);
    FillNetwork(channel);
}

void UIChannelScreenSectionInfo::FillMood(const DAO::Channel& channel) {
    const int best = int(status_icons.size()) - 1;
    const int mood =
        channel.Subscribers < 1 ? best : std::clamp(int(channel.Status / 100 * float(best + 1)), 0, best);
    subs_status->icon = status_icons[std::size_t(mood)];
    moodText->text = LocaleManager::getLiteral(channel.Subscribers < 1 ? "channel_mood_nobody"
                                                                       : Join("channel_mood_", mood + 1));
}

void UIChannelScreenSectionInfo::FillGrowth(const DAO::Channel& channel) {
    std::vector<float> subscribers, days;
    for (const DAO::Channel_stats* night : DAOExcel::Channel_stats->fill())
        if (night->Id_channel == channel.Id) {
            subscribers.push_back(float(night->Subs));
            days.push_back(float(night->Day) - .5f);  // written at midnight, it counts the day before
        }
    Show(noGrowth, days.empty());
    if (!days.empty()) {
        subscribers.push_back(float(channel.Subscribers));
        days.push_back(Engine::Get()->current_day);
    }
    const bool isYears = !days.empty() && days.back() - days.front() > 365;
    growth->Show({std::move(subscribers), ShortNumber, [isYears, days = std::move(days)](int index) {
                      const float day = days[std::size_t(index)];
                      if (isYears) return LocaleManager::formatDate(day, "MM/yyyy");
                      return index + 1 == std::ssize(days) ? LocaleManager::getLiteral("today")
                                                           : LocaleManager::formatDate(day, "default", true);
                  }});
}

// Shows the player's channel and the places just above it. If the channel is near the top, shows the
// first places instead.
void UIChannelScreenSectionInfo::FillRanking() {
    const int own = VidstarDAO::GetRanking(*Engine::Get()->vidstar->data);
    const ChannelDAO::Channels& all = ChannelDAO::getRankingChannels();
    Show(othersGrow, own == std::ssize(all));
    int index = std::max(own - int(rankingRows.size()), 0);
    for (const Ref<UIBoxRanking>& row : rankingRows) {
        Show(row, index < std::ssize(all));
        if (index < std::ssize(all)) row->Init(index + 1, *all[std::size_t(index)]);
        ++index;
    }
}

void UIChannelScreenSectionInfo::FillVideos(const DAO::Channel& channel) {
    double earned = 0;
    const DAO::Video* best = nullptr;
    std::vector<const DAO::Video*> striked;
    for (const DAO::Video* video : DAOExcel::Video->fill()) {
        if (video->Id_channel != channel.Id) continue;
        earned += VideoMaker::Earned(*video);
        if (video->Publish_date > 0 && (!best || video->Views > best->Views)) best = video;
        if (Strikes::IsOpen(*video)) striked.push_back(video);
    }
    money->text = LocaleManager::formatMoneyShortDigits(float(earned), 0, 5);

    std::int64_t newSubs = 0, newViews = 0;
    for (const Engine::Video& video : Engine::Get()->videoMaker)
        if (video->data->Id_channel == channel.Id && video->data->Publish_date > 0 &&
            video->status < VideoMaker::EState::Reward) {
            newSubs += video->data->Subscribers;
            newViews += video->data->Views;
        }
    Show(uncounted, newViews > 0 && newSubs >= 0);
    uncounted->text = LocaleManager::getLiteral(
        "channel_uncounted",
        {{"subs", ShortNumberReached(double(newSubs))}, {"views", ShortNumberReached(double(newViews))}});

    Show(goBoxBestVideo, best);
    Show(noBestVideo, !best);
    if (best) goBoxBestVideo->Init(*best);

    ChannelDAO::num_strikes = int(striked.size());
    Show(no_penalties, striked.empty());
    for (std::size_t slot = 0; slot < strikeResolveButtons.size(); ++slot) {
        Show(strikeResolveButtons[slot], slot < striked.size());
        if (slot < striked.size()) strikeResolveButtons[slot]->Init(*striked[slot]);
    }
}

void UIChannelScreenSectionInfo::FillNetwork(const DAO::Channel& channel) {
    const auto network = NetworkDAO::GetNetwork(channel);
    Show(has_network, network != nullptr);
    Show(no_network_message, !network);
    if (network) return has_network->Fill(*network, NetworkDAO::GetNetworkChannel(channel.Id));
    no_network_message->text = NetworkFacts::TextForNone();
}
