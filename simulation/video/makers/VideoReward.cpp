// When a video gets no more views, the channel gets its subscribers and the player its money.
#include <cmath>

#include "data/tables/Channel.h"
#include "data/tables/Video.h"
#include "platform/core/Log.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "services/startup/Loader.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/cooking/CocinaRecetaOwnedDAO.h"
#include "simulation/shops/fashion/ModaSetOwnedDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "simulation/stories/LifeObjectivesDAO.h"
#include "simulation/stories/MiniHistorias.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/makers/VideoOnScreen.h"
#include "simulation/vidstar/ProgressController.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

namespace {

using Unlock = ProgressController::ProgressElement;

bool IsSceneReady() {
    return Game::instance && !Game::instance->loading;
}
// Spreads the subscribers that a video has won or lost over the segments of the audience. Segments near the
// video's target get a larger share.
void Spread(std::int64_t subscribers, float target, DAO::Channel& channel,
            void (*add)(DAO::Channel&, int, std::int64_t)) {
    const auto closeness = [target](int i) {
        return 1 - std::abs(MarketData::reference_values[std::size_t(i)] - target);
    };
    float all = 0;
    for (int i = 0; i < ChannelDAO::AUDIENCE_SEGMENTS; ++i) all += closeness(i);
    if (all <= 0) return;
    for (int i = 0; i < ChannelDAO::AUDIENCE_SEGMENTS; ++i)
        add(channel, i, std::int64_t(std::nearbyint(closeness(i) * float(subscribers) / all)));
}

bool HasOpenStrike(std::int64_t channel) {
    return !ChannelDAO::GetStrikedVideos(channel).empty();
}
void LoseMoneyToStrikes(DAO::Video& video) {
    if (HasOpenStrike(video.Id_channel)) video.Money = 0;
}

}  // namespace

void VideoMaker::UpdateEndedState(float current_time) {
    SetStatus(EState::Ended);
    channel = ChannelDAO::getChannel(data->Id_channel);
    CalculateVideoMoney();
    SpreadSubscribers();
    channel->Last_video_date = current_time;
    channel->Last_video_views = data->Views;
    ++channel->Num_videos;
    channel->Save();
    // Not only with the reward, because that can come after the end of the month.
    const float money = HasOpenStrike(data->Id_channel) ? 0 : data->Money;
    NetworkDAO::UpdateNetworkMemberStats(data->Id_channel, data->Views, data->Subscribers, money);
    const bool fansGive = Engine::Get()->progress->CheckProgressElement(Unlock::ActividadParaLaCaridad);
    data->Money_crowdfunding =
        fansGive ? float(channel->Status) / 100 * std::pow(float(ChannelDAO::total_subscribers), .2f) * 2.5f
                 : 0;
    Save();
    RetroAlimentarTrending();
    EventMessagingManager::TriggerEvent(EventUpdateNewNetwork());
    GoOnWithoutBox();
}

void VideoMaker::SpreadSubscribers() {
    const DAO::Video& row = *data;
    Spread(row.Subscribers, row.Target_serious_humour, *channel, ChannelDAO::incChannelSerious);
    Spread(row.Subscribers, row.Target_knowledge_entertainment, *channel, ChannelDAO::incChannelKnow);
    Spread(row.Subscribers, row.Target_age, *channel, ChannelDAO::incChannelAge);
    Spread(row.Subscribers, row.Target_sex, *channel, ChannelDAO::incChannelSex);
}

// In the house, a video without a box in the HUD takes its next step by itself, because the player has no
// box to click.
void VideoMaker::GoOnWithoutBox() {
    if (!Loader::IsInHouse() || VideoOnScreen::HasBox(data->Id)) return;
    platform::LogInfo("VideoMaker.UpdateEndedState -> no video in UI, going directly to Finis State");
    NextStep();
}

// Pays when the reward has flown to the HUD. If a scene is loading, `UpdateCurrentState` pays later.
void VideoMaker::BeginReward() {
    status = EState::Reward;
    LoseMoneyToStrikes(*data);
    FireEvent_VideoNextStep();
    if (!IsSceneReady()) return;
    isRewardFlying_ = true;
    VideoOnScreen::ShowReward(*data, [self = weak_from_this()] {
        const auto video = self.lock();
        if (!video) return;
        video->isRewardFlying_ = false;
        video->RewardAndEndUploading();
    });
}

void VideoMaker::RewardAndEndUploading() {
    if (status != EState::Reward || !IsSceneReady()) return;
    // Set the status before paying, so that the video can't pay twice.
    status = EState::Finish;
    Save();

    constexpr std::int64_t unheardOf = 100'000'000;
    Engine& engine = *Engine::Get();
    DAO::Video& row = *data;
    LoseMoneyToStrikes(row);
    engine.AddMoney(Earned(row));
    if (row.Subscribers < -channel->Subscribers || row.Subscribers > std::min(unheardOf, row.Views))
        row.Subscribers = 0;
    ChannelDAO::IncreaseChannelViews(*channel, row.Views);
    ChannelDAO::IncreaseChannelSubscribers(*channel, row.Subscribers);
    const auto maker = VidstarDAO::GetVidstarController(row.Id_vidstar);
    if (maker && !engine.progress->CheckProgressElement(Unlock::MaxHome)) maker->AddVideoExp(*this);
    GiveBackBorrowed();
    FireEvent_VideoNextStep();
    engine.lifeObjectives->SetValueObjective("_mission_personality_loaded", Earned(row));
    engine.miniHistorias->CheckKeyPoint(MiniHistorias::KeyPoint::FinVideo, &row);
}

void VideoMaker::GiveBackBorrowed() const {
    const std::int64_t item = data->Extra_id;
    if (item <= 0) return;
    switch (channelType) {
        case ChannelType::Gaming:
            return GamingGamesOwnedDAO::FreeBorrowedGame(item);
        case ChannelType::Moda:
            return ModaSetOwnedDAO::FreeBorrowedSet(item);
        case ChannelType::Cocina:
            return CocinaRecetaOwnedDAO::FreeBorrowedReceta(item);
        case ChannelType::Music:
            return MusicSongsOwnedDAO::FreeBorrowedSong(item);
        default:
            return;
    }
}
