#include "tests/whole_game/Chronicle.h"

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Video.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/VideoType.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;

void Chronicle::Update() {
    const Engine& game = *Engine::Get();
    const auto channel = ChannelDAO::getChannel();
    if (!channel || int(game.current_day) == day_) return;
    day_ = int(game.current_day);
    for (const DAO::Video* video : DAO::DAOExcel::Video->fill()) {
        if (video->Id_savegame != channel->Id_savegame || video->Id_channel != channel->Id ||
            VideoMaker::EState(video->Status) != VideoMaker::EState::Finish ||
            !told_.insert(video->Id).second)
            continue;
        LogInfo("VIDEO of day ", int(video->Publish_date), ", ", NameOf(VideoType(video->Video_type)),
                video->Id_vidstar == channel->Id_vidstar ? "" : " by a teammate", ": score ",
                int(video->Absolute_score), " (", Fixed(video->Percent_score, 2), "), interest ",
                int(video->Interest), ", heat ", video->Starting_trending_1, ", kind ",
                int(video->Trending_video_type), ", ", video->Views, " views (", video->Views_organic,
                " strangers), ", video->Subscribers, " subs, $", int(video->Money));
    }
    std::int64_t rival = 0;
    for (const DAO::Channel* other : ChannelDAO::allChannels())
        if (other->Id != channel->Id) rival = std::max<std::int64_t>(rival, other->Subscribers);
    LogInfo("DAY ", day_, ": level ", game.vidstar->GetLevel(), ", ", channel->Subscribers, " subs, $",
            int(game.money), ", mood ", int(channel->Status), " (videos ", int(channel->ContentDesire),
            ", posts ", int(channel->PublicationDesire), ", outings ", int(channel->ExposureDesire),
            "), best rival ", rival, " subs");
}
