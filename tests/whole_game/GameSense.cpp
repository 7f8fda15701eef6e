/*
 * Rates games and kinds of video by what the channel has already filmed. AppetiteFor scores one
 * kind for one game from its finished and unfinished videos and the game's age; MostAppetiteFor
 * takes the best kind that can be made alone, and WorthOf and CountFresh build on that. Nothing is
 * kept between calls.
 */
#include "tests/whole_game/GameSense.h"

#include <algorithm>

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_game_owned.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Video.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/makers/VideoRules.h"

float GameSense::AppetiteFor(VideoType kind, std::int64_t id) {
    using enum VideoType;
    const std::int64_t channel = ChannelDAO::getChannel()->Id;
    // Count the videos that are still being made, too.
    const auto inWork = [id](auto&& suits) {
        // A slot of videoMaker can be empty. From Rendering on, a video no longer counts as in
        // work.
        return std::ranges::count_if(Engine::Get()->videoMaker, [&](const auto& video) {
            return video && video->data->Extra_id == id && video->status < VideoMaker::EState::Rendering &&
                   suits(*video);
        });
    };
    const auto made = [&](VideoType type) {
        return float(ChannelDAO::GetNumberVideosDone(channel, id, type) +
                     inWork([type](const VideoMaker& video) { return video.videoType == type; }));
    };
    const auto all = float(ChannelDAO::GetNumberVideosDonePerEntity(channel, id) +
                           inWork([](const VideoMaker&) { return true; }));
    const float age = Engine::Get()->current_day - GamingGameLibraryDAO::GetGameForID(id)->Launch_date;
    switch (kind) {
        case Gameplay:
            // Falls from 70 to 54 with four videos, then drops to 30 at the fifth and turns
            // negative after the eighth.
            return made(kind) < 5 ? 70 - 4 * made(kind) : 30 - 10 * (made(kind) - 5);
        case FirstImpressions:
            // Full for a week after the launch, then 6 less a day: 40 at 17 days.
            return all > 0 ? 0 : 100 - 6 * std::max(0.f, age - 7);
        case Review:
            return made(kind) > 0 ? 0 : (made(FirstImpressions) > 0 ? 80 : 40) - 5 * all;
        case Tutorial:
            // Four gameplay videos and one tutorial give 100 * 0.8 = 80.
            return std::min(100.f, 20 + 20 * made(Gameplay)) * (1 - made(kind) / 5);
        case Proeza:
            return made(Tutorial) < 2 ? 0 : std::min(100.f, age) - 20 * made(kind);
        default:
            return 100;  // a video with a second person
    }
}

// How much viewers want to see the best kind of video about this game that the player can make alone.
static float MostAppetiteFor(std::int64_t id) {
    float most = 0;
    // Kinds for two are skipped, because AppetiteFor's default of 100 would hide the other scores.
    for (const VideoKind& kind : videoKinds)
        if (kind.channel == ChannelType::Gaming && kind.shelfPlace && !kind.isForTwo &&
            VideoRules::CanMake(kind))
            most = std::max(most, GameSense::AppetiteFor(kind.type, id));
    return most;
}

float GameSense::WorthOf(std::int64_t id) {
    const DAO::Gaming_game& game = *GamingGameLibraryDAO::GetGameForID(id);
    const float console = GamingGameLibraryDAO::getConsoleTrending(
        *GamingPlatformDAO::GetPlatformById(game.Id_platform), Engine::Get()->current_day);
    // The 30 leaves some worth to a game without appetite. Trending 60, rating 8 and appetite 70
    // give 100 * 100 / 200 = 50, times the console's trend.
    return (game.Trending_current + 5 * float(game.Rating)) * (30 + MostAppetiteFor(id)) / 200 * console;
}

float GameSense::WorthOf(std::string_view title) {
    for (const DAO::Gaming_game* game : DAO::DAOExcel::Gaming_game->fill())
        if (game->Name == title) return WorthOf(std::int64_t(game->Id));
    return 0;
}

int GameSense::CountFresh() {
    // With Gameplay as the one possible kind, a game is still wanted after three videos (58), but
    // not after four (54).
    constexpr float hot = 60, wanted = 55;
    return int(std::ranges::count_if(
        GamingGamesOwnedDAO::GetGamesOwned(PuchaseState::Purchased), [=](const DAO::Gaming_game_owned* own) {
            return GamingGameLibraryDAO::GetGameForID(own->Id_game)->Trending_current >= hot &&
                   MostAppetiteFor(own->Id_game) >= wanted;
        }));
}
