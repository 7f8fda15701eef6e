/*
 * Answers lookups and rankings, and applies changes, through two lists of row pointers in
 * ChannelState: all channels of the savegame, and the player's, one for each type. Init fills the
 * player's list and has to run once the engine and its star exist. Changes to subscribers and
 * views go through the setters, which refit the audience; for the player's channels the Increase
 * functions then refresh the public totals and send an event. The daily update records each of the
 * player's channels before subscribers may leave.
 */
#include "simulation/channel/ChannelDAO.h"

#include "data/DAOExcel.h"
#include "data/Derived.h"
#include "data/OfThisGame.h"
#include "data/WhenAnotherGameBegins.h"
#include "data/tables/Channel.h"
#include "data/tables/ChannelQueries.h"
#include "data/tables/Channel_stats.h"
#include "data/tables/Generator_name_channel.h"
#include "data/tables/Network.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/render/Picture.h"
#include "services/interface/Ui.h"
#include "services/messages/Messages.h"
#include "services/online/Logros.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/MathFuncs.h"
#include "simulation/channel/ChannelState.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/channel/Strikes.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/MarketLanguages.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/stories/LifeObjectivesDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;

int ChannelDAO::num_strikes = 0;
float ChannelDAO::average_status = 0;
std::int64_t ChannelDAO::total_views = 0;
std::int64_t ChannelDAO::total_subscribers = 0;
const std::array<ChannelDAO::Color, 6> ChannelDAO::colorAdecuation{{{255, 60, 0, 255},
                                                                    {255, 102, 19, 255},
                                                                    {255, 185, 19, 255},
                                                                    {83, 209, 0, 255},
                                                                    {0, 255, 74, 255},
                                                                    {255, 255, 255, 255}}};

ChannelState& ChannelState::Get() {
    static DAO::OfThisGame<ChannelState> state;
    return *state;
}

void ChannelDAO::Init() {
    ChannelState& state = ChannelState::Get();
    // Clearing the state also drops the cached list of all channels, so the loop below reads the
    // table afresh.
    state = {};
    const std::int64_t player = Engine::Get()->vidstar->GetID();
    num_strikes = 0;
    for (DAO::Channel* channel : allChannels()) {
        if (channel->Id_vidstar != player) continue;
        // If the player owns two channels of one type, only the first one met is kept at hand.
        // Strikes are still counted for both.
        const bool isFirstOfItsType = std::ranges::none_of(
            state.mine, [&](const DAO::Channel* other) { return other->Type == channel->Type; });
        if (isFirstOfItsType) state.mine.push_back(channel);
        num_strikes += int(GetStrikedVideos(channel->Id).size());
    }
    LoadMoodLosses();
    // Comes last because it sums over state.mine, which has to be complete by then.
    updateChannelsStats();
}

DAO::Link<DAO::Channel> ChannelDAO::createChannel(ChannelType type, MarketLanguages language,
                                                  std::int64_t id_vidstar, const std::string& name,
                                                  int random_values) {
    DAO::Channel& channel = *DAOExcel::Channel->New();
    channel.Name = name;
    channel.Type = int(type);
    channel.Id_vidstar = id_vidstar;
    channel.Id_savegame = Engine::savegame;
    channel.Language = int(language);
    // A value of 3 gives 1500 to 3000 views and 15 to 300 subscribers. With 0 or less the channel
    // keeps the counts of a new row.
    if (random_values >= 1) {
        channel.Views = MathFuncs::RandomRange(random_values * 500, random_values * 1000);
        channel.Subscribers = MathFuncs::RandomRange(random_values * 5, random_values * 100);
    }
    // The mood, its three wishes and the countdown to the next needed video all start full, so a
    // new channel has its whole term before anybody leaves.
    channel.Status = channel.Video_needed = 100;
    channel.ContentDesire = channel.PublicationDesire = channel.ExposureDesire = 100;
    const auto engine = Engine::Get();
    channel.Creation_date = engine ? engine->current_day : 0;
    channel.Save();

    ChannelState& state = ChannelState::Get();
    if (engine && engine->vidstar->GetID() == id_vidstar && !getChannel(type)) state.mine = {&channel};
    return &channel;
}

// ---- The player's channels.

DAO::Link<DAO::Channel> ChannelDAO::getChannel() {
    // Null as long as the player has no channel at hand, which callers have to expect.
    const Channels& mine = ChannelState::Get().mine;
    return mine.empty() ? nullptr : mine.front();
}

// Searches the player's channels only, so the id of a rival's channel gives null.
DAO::Link<DAO::Channel> ChannelDAO::getChannel(std::int64_t id) {
    for (DAO::Channel* channel : ChannelState::Get().mine)
        if (channel->Id == id) return channel;
    return nullptr;
}

DAO::Link<DAO::Channel> ChannelDAO::getChannel(ChannelType type) {
    for (DAO::Channel* channel : ChannelState::Get().mine)
        if (channel->Type == int(type)) return channel;
    return nullptr;
}

ChannelDAO::Channels ChannelDAO::getChannelsList() {
    // Hands out a copy: callers may sort or shorten it freely, but the pointers still lead to the
    // shared rows.
    return ChannelState::Get().mine;
}

ChannelDAO::Videos ChannelDAO::GetStrikedVideos(std::int64_t id_channel) {
    return DAOExcel::Video->FillData(
        [&](const DAO::Video& video) { return video.Id_channel == id_channel && Strikes::IsOpen(video); });
}

// ---- All channels.

ChannelDAO::Channels& ChannelDAO::allChannels() {
    std::optional<Channels>& all = ChannelState::Get().all;
    // Read on first use and kept until the state is reset. The result is a reference to the cached
    // list itself, so whatever a caller does to it is seen by the others.
    if (!all) all = DAOExcel::Channel->fillById_savegame(Engine::savegame);
    return *all;
}

int ChannelDAO::GetChannelsCount() {
    return int(allChannels().size());
}

static bool MoreSubscribers(const DAO::Channel* a, const DAO::Channel* b) {
    // Has to stay a strict comparison, as sorting requires. Channels with equal counts then keep
    // their earlier order under stable_sort.
    return a->Subscribers > b->Subscribers;
}

ChannelDAO::Channels ChannelDAO::getOthersChannelsList() {
    const std::int64_t player = Engine::Get()->vidstar->GetID();
    Channels others;
    std::ranges::copy_if(allChannels(), std::back_inserter(others),
                         [&](const DAO::Channel* channel) { return channel->Id_vidstar != player; });
    // Sorts the copy, so the order of the cached list doesn't change.
    std::ranges::stable_sort(others, MoreSubscribers);
    return others;
}

ChannelDAO::Channels ChannelDAO::getChannelsList(std::int64_t vidstarID) {
    Channels channels;
    std::ranges::copy_if(allChannels(), std::back_inserter(channels),
                         [&](const DAO::Channel* channel) { return channel->Id_vidstar == vidstarID; });
    // Ordered by the number of the type, not by subscribers.
    std::ranges::stable_sort(channels, {}, [](const DAO::Channel* channel) { return channel->Type; });
    return channels;
}

DAO::Link<DAO::Channel> ChannelDAO::getChannel(ChannelType type, std::int64_t id_vidstar) {
    for (DAO::Channel* channel : allChannels())
        if (channel->Type == int(type) && channel->Id_vidstar == id_vidstar) return channel;
    return nullptr;
}

DAO::Link<DAO::Channel> ChannelDAO::getVidstarChannel(std::int64_t id_vidstar) {
    for (DAO::Channel* channel : allChannels())
        if (channel->Id_vidstar == id_vidstar) return channel;
    return nullptr;
}

DAO::Link<DAO::Channel> ChannelDAO::getBestChannelVidstar(std::int64_t vidstarID) {
    DAO::Channel* best = nullptr;
    for (DAO::Channel* channel : allChannels())
        if (channel->Id_vidstar == vidstarID && (!best || channel->Subscribers > best->Subscribers))
            best = channel;
    return best;
}

// ---- Rankings.

ChannelDAO::Channels& ChannelDAO::getRankingChannels() {
    Channels& all = allChannels();
    // Sorts the cached list in place on each call, as subscribers may have changed since. Later
    // walks through allChannels follow this order, and places held from an earlier call may no
    // longer fit.
    std::ranges::stable_sort(all, MoreSubscribers);
    return all;
}

ChannelDAO::Channels ChannelDAO::GetBestChannelsList(int fromPos, int length) {
    const Channels& all = getRankingChannels();
    // fromPos counts from 0, and a negative one is taken as 0. The log below counts places from 1.
    const std::size_t from = std::size_t(std::max(fromPos, 0));
    // A range that runs past the end gives an empty list, not a shorter one. With 10 channels,
    // fromPos 8 and length 3 reach 11, so nothing is returned and the log names places 9 to 11.
    if (length < 0 || from + std::size_t(length) > all.size()) {
        platform::LogWarning("The ranking has no places from ", from + 1, " to ",
                             from + std::size_t(std::max(length, 0)));
        return {};
    }
    return {all.begin() + std::ptrdiff_t(from), all.begin() + std::ptrdiff_t(from) + length};
}

int ChannelDAO::GetRanking(const DAO::Vidstar& vidstar) {
    const DAO::Channel* best = getBestChannelVidstar(vidstar.Id);
    if (!best) return 0;
    const Channels& all = getRankingChannels();
    // The row is found by its pointer, which the sorting leaves valid. It comes from the same
    // list, so the search always succeeds; index 0 becomes place 1.
    return int(std::ranges::find(all, best) - all.begin()) + 1;
}

std::int64_t ChannelDAO::GetVidstarAtRanking(int position) {
    const Channels& all = getRankingChannels();
    // Places count from 1 here, unlike fromPos in GetBestChannelsList.
    return position < 1 || position > int(all.size()) ? -1 : all[std::size_t(position - 1)]->Id_vidstar;
}

// ---- Subscribers and views.

static bool IsPlayers(const DAO::Channel& channel) {
    const DAO::Channel* mine = ChannelDAO::getChannel();
    // Compares owners, not channels, so each channel of the player counts and not just the current
    // one.
    return mine && mine->Id_vidstar == channel.Id_vidstar;
}

void ChannelDAO::SetChannelSubscribers(DAO::Channel& channel, std::int64_t value) {
    channel.Subscribers = value;
    // The setters refit the audience at once but leave the player's totals alone and send no
    // event; the Increase functions add that.
    UpdateChannelPublicProfile(channel);
}

void ChannelDAO::SetChannelViews(DAO::Channel& channel, std::int64_t value) {
    channel.Views = value;
    UpdateChannelPublicProfile(channel);
}

void ChannelDAO::IncreaseChannelSubscribers(DAO::Channel& channel, std::int64_t increment) {
    // The increment may be negative, and the count stops at 0: 10 subscribers and -25 give 0.
    SetChannelSubscribers(channel, std::max<std::int64_t>(0, channel.Subscribers + increment));
    if (!IsPlayers(channel)) return;
    // The totals are refreshed before the objective and the event, so whoever reacts to them reads
    // the new numbers.
    updateChannelsStats();
    checkChannelScores(channel);
    EventMessagingManager::TriggerEvent(EventChannelSubsChange(increment));
}

void ChannelDAO::IncreaseChannelViews(DAO::Channel& channel, std::int64_t increment) {
    // Views can't go down this way: a negative increment becomes 0, though the event is still sent
    // for the player's channels.
    increment = std::max<std::int64_t>(0, increment);
    SetChannelViews(channel, channel.Views + increment);
    if (!IsPlayers(channel)) return;
    updateChannelsStats();
    EventMessagingManager::TriggerEvent(EventChannelViewsChange(increment));
}

void ChannelDAO::UpdateChannelPublicProfile(DAO::Channel& channel) {
    DAO::FitAudience(channel);
}

void ChannelDAO::updateChannelsStats() {
    const auto engine = Engine::Get();
    // Without a loaded savegame the old totals stay, but the steps after this block still run with
    // them.
    if (engine && engine->savegameData) {
        total_views = total_subscribers = 0;
        float moods = 0;
        for (const DAO::Channel* channel : ChannelState::Get().mine) {
            total_views += channel->Views;
            total_subscribers += channel->Subscribers;
            moods += channel->Status * float(channel->Subscribers);
        }
        // Each mood is weighted by its channel's subscribers: 900 at mood 80 and 100 at mood 30
        // give (72000 + 3000) / 1000 = 75. With no subscribers at all the average is 100, which
        // also avoids a division by zero.
        average_status = total_subscribers ? moods / float(total_subscribers) : 100;
    }
    if (engine) engine->narrativa->OnChannelStatsUpdateEvent();
    if (total_subscribers >= 5'000'000 && total_subscribers < 6'000'000) Logros::Unlock(LogroID::ACH_15M);
    if (total_views >= 100'000'000 && total_views < 150'000'000) Logros::Unlock(LogroID::ACH_100K_VIEWS);
}

void ChannelDAO::checkChannelScores(const DAO::Channel& channel) {
    // Passes the count of this one channel, not the total over all the player's channels.
    Engine::Get()->lifeObjectives->SetValueObjective("_mission_personality_superstar",
                                                     float(channel.Subscribers));
}

float ChannelDAO::GetCPM() {
    const DAO::Channel* channel = getChannel();
    const DAO::Network* network = channel ? NetworkDAO::GetNetwork(*channel) : nullptr;
    // Falls back to 1 if there is no current channel or it belongs to no network.
    return network ? network->Cpm : 1;
}

// ---- The audience.

using Segments = DAO::AudienceScale;
// Which scale is which depends only on the order of DAO::audienceScales; reordering that table
// would silently swap the scales here.
static constexpr const Segments &serious = DAO::audienceScales[0], &know = DAO::audienceScales[1],
                                &age = DAO::audienceScales[2], &sex = DAO::audienceScales[3];

static bool HasSegment(int i) {
    return i >= 0 && i < ChannelDAO::AUDIENCE_SEGMENTS;
}
static std::int64_t GetSegment(const DAO::Channel& channel, const Segments& scale, int i) {
    // A scale lists pointers to members, so the index picks a field of the channel. Outside 0 to 4
    // reading gives 0 and adding does nothing.
    return HasSegment(i) ? channel.*scale[std::size_t(i)] : 0;
}
static void AddToSegment(DAO::Channel& channel, const Segments& scale, int i, std::int64_t more) {
    // Changes the one segment as asked, without a lower limit and without touching the subscriber
    // count or refitting the others.
    if (HasSegment(i)) channel.*scale[std::size_t(i)] += more;
}

std::int64_t ChannelDAO::getChannelSerious(const DAO::Channel& c, int i) {
    return GetSegment(c, serious, i);
}
std::int64_t ChannelDAO::getChannelKnow(const DAO::Channel& c, int i) {
    return GetSegment(c, know, i);
}
std::int64_t ChannelDAO::getChannelAge(const DAO::Channel& c, int i) {
    return GetSegment(c, age, i);
}
std::int64_t ChannelDAO::getChannelSex(const DAO::Channel& c, int i) {
    return GetSegment(c, sex, i);
}
void ChannelDAO::incChannelSerious(DAO::Channel& c, int i, std::int64_t more) {
    AddToSegment(c, serious, i, more);
}
void ChannelDAO::incChannelKnow(DAO::Channel& c, int i, std::int64_t more) {
    AddToSegment(c, know, i, more);
}
void ChannelDAO::incChannelAge(DAO::Channel& c, int i, std::int64_t more) {
    AddToSegment(c, age, i, more);
}
void ChannelDAO::incChannelSex(DAO::Channel& c, int i, std::int64_t more) {
    AddToSegment(c, sex, i, more);
}

// ---- Changes over time.

void ChannelDAO::UpdateDailyChannelStats(std::int64_t savegame, std::int64_t id_vidstar, float delta_time) {
    const std::int64_t today = std::int64_t(Engine::Get()->current_day);
    for (const DAO::Channel* channel : ChannelState::Get().mine) {
        DAO::Channel_stats& stats = *DAOExcel::Channel_stats->New();
        stats.Id_channel = channel->Id;
        stats.Day = today;
        // Views and subscribers are the running totals on that day, not the gain since the day
        // before.
        stats.Views = channel->Views;
        stats.Subs = channel->Subscribers;
        stats.Status = channel->Status;
        for (const DAO::Video* video : DAOExcel::Video->fill()) {
            // Takes videos from the Published state on, whatever their age, so likes, dislikes and
            // money are totals over the channel's life as well.
            if (video->Id_savegame != savegame || video->Id_channel != channel->Id ||
                video->Status < int(VideoMaker::EState::Published))
                continue;
            stats.Likes += video->Likes;
            stats.Dislikes += video->Dislikes;
            // Each video counts for at least 1 and loses its fraction: 0.3 adds 1, and 12.9 adds
            // 12.
            stats.Money += std::trunc(std::max(video->Money, 1.0f));
        }
        stats.Save();
    }
    LoadMoodLosses();  // the losses depend on the number of subscribers
    // Runs after the rows are saved, so today's row still shows the count before anybody leaves.
    updateSubscribersStatus(savegame, id_vidstar, delta_time);
}

static void TellWhoLeft(std::int64_t fans) {
    News news(News::EType::NEWS);
    news.title = LocaleManager::getLiteral("fans_left", "n", LocaleManager::formatNumber(fans));
    news.des = LocaleManager::getLiteral("fans_left_desc");
    Ui::Tell(std::move(news));
}

// If no video is edited for eight days, subscribers leave: the worse their mood, the more of them.
void ChannelDAO::updateSubscribersStatus(std::int64_t, std::int64_t, float delta_time) {
    for (DAO::Channel* channel : ChannelState::Get().mine) {
        // An empty channel is skipped before the countdown, which stands still until it has a
        // subscriber.
        if (channel->Subscribers < 1) continue;
        // Loses 12.5 for each day, so 100 is used up after 8 days; the clamp stops it at 0.
        channel->Video_needed = std::clamp(channel->Video_needed - delta_time * 12.5f, 0.0f, 100.0f);
        if (channel->Video_needed > 0) continue;
        // Starts the next term at once, so without a new video the loss comes again after eight
        // more days.
        channel->Video_needed = 100;
        // At most 5% leave, scaled by how far the mood is below 100: 10,000 subscribers at mood 40
        // give 500 * 60 / 100 = 300 for a delta_time of 1. At mood 100 nobody leaves.
        float loss = float(channel->Subscribers) * 5 / 100 * delta_time * (100 - channel->Status) / 100;
        // Lets small channels lose somebody too: 15 subscribers at mood 40 give 0.45, which would
        // round to 0 but becomes 1. At 0.4 or less nobody goes.
        if (loss > 0.4f && loss < 1) loss = 1;
        const auto leaving = std::int64_t(std::nearbyint(loss));
        // Goes through the common function so that the audience, the totals and the objective
        // follow the loss.
        IncreaseChannelSubscribers(*channel, -leaving);
        if (leaving > 0) TellWhoLeft(leaving);
    }
}

void ChannelDAO::updateBufsDuration(float delta_time) {
    for (DAO::Channel* channel : ChannelState::Get().mine) {
        // The step that takes the duration to 0 or below doesn't announce the end; the next call
        // does. With 0.5 left and steps of 1, the first call leaves -0.5 and the second sets -100
        // and sends the event.
        if (channel->Bufduration > 0) {
            channel->Bufduration -= delta_time;
        } else if (channel->Bufduration != -100) {
            channel->Bufduration = -100;  // marks the end, which is told only once
            EventMessagingManager::TriggerEvent(EventBufChange(-100, channel->Bufmodificator));
        }
    }
}

// ---- Names and pictures.

const std::vector<const DAO::Generator_name_channel*>& ChannelDAO::GenerationNames() {
    static DAO::Derived<std::vector<const DAO::Generator_name_channel*>> names;
    return names.Get(*DAOExcel::Generator_name_channel,
                     [] { return DAOExcel::Generator_name_channel->FillData(); });
}

std::string ChannelDAO::GetRandomChannelName(ChannelType type, const DAO::Vidstar*) {
    // These words have to match the Channel column of the name table. Types without a word of
    // their own share the gaming names.
    const std::string_view kind = type == ChannelType::Moda     ? "moda"
                                  : type == ChannelType::Cocina ? "cooking"
                                  : type == ChannelType::Music  ? "music"
                                                                : "gaming";
    const auto part = [&](std::string_view affix) -> std::string {
        std::vector<const DAO::Generator_name_channel*> parts;
        std::ranges::copy_if(GenerationNames(), std::back_inserter(parts), [&](const auto* row) {
            return row->Affix == affix && (row->Channel == kind || row->Channel == "all");
        });
        // Picks one fitting row with equal weight for each, and gives an empty text if none fits,
        // so Index is never asked about an empty list.
        return parts.empty() ? "" : parts[platform::Random::Shared().Index(parts.size())]->Text;
    };
    // The prefix is drawn before the suffix; swapping them would change the names that a given
    // random sequence yields.
    const std::string prefix = part("prefix"), suffix = part("suffix");
    // The space is added only between two parts, so a missing one leaves no stray blank.
    return prefix.empty() || suffix.empty() ? prefix + suffix : prefix + " " + suffix;
}

static std::string TypeInLowerCase(ChannelType type) {
    const std::string_view name = platform::NameOf(type);
    // A type without a name is written as its number, so 42 would lead to the text key
    // "channel_42" and a picture name ending in "_42".
    return name.empty() ? platform::Join(int(type)) : platform::Lower(name);
}

std::string ChannelDAO::GetChannelTypeName(ChannelType type) {
    return LocaleManager::getLiteral("channel_" + TypeInLowerCase(type));
}

std::shared_ptr<platform::Picture> ChannelDAO::GetChannelTypeSprite(ChannelType type) {
    return platform::Picture::Load("GUI2.0/channelTypes/icon_128_" + TypeInLowerCase(type));
}

// These totals are plain statics outside ChannelState, so they need a reset of their own;
// otherwise the numbers of the previous game would stay until the next updateChannelsStats.
static const DAO::WhenAnotherGameBegins forget([] {
    ChannelDAO::num_strikes = 0;
    ChannelDAO::average_status = 0;
    ChannelDAO::total_views = ChannelDAO::total_subscribers = 0;
});
