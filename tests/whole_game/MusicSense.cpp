#include "tests/whole_game/MusicSense.h"

#include <algorithm>

#include "data/tables/Channel.h"
#include "data/tables/Music_song.h"
#include "data/tables/Video.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/makers/VideoRules.h"

// Counts the videos about a song, together with those that are still being made.
static float Made(VideoType kind, std::int64_t song) {
    return float(ChannelDAO::GetNumberVideosDone(ChannelDAO::getChannel()->Id, song, kind) +
                 std::ranges::count_if(Engine::Get()->videoMaker, [&](const auto& video) {
                     return video && video->videoType == kind && video->data->Extra_id == song &&
                            !VideoMaker::IsVideoPublished(video.get());
                 }));
}

float MusicSense::AppetiteFor(VideoType kind, std::int64_t id) {
    using enum VideoType;
    const DAO::Music_song& song = *MusicLibraryDAO::GetSongForID(id);
    const float heat = std::min(1.f, (song.Trending_current + 7 * float(song.Rating) + 30) / 150);
    const float made = Made(kind, id);
    switch (kind) {
        case Cover:
            return heat * (made < 3 ? 90 - 18 * made : 20);
        case OriginalSong:
            return heat * (made < 4 ? 90 - 6 * made : 20);
        case Music_Lessons:
            return 72;  // the song doesn't matter for a lesson
        case VideoClip:
            return made < 2 && TechnologyDAO::GetItemTypeOwned(0, TechonolgyItem::TYPE::CROMA) ? heat * 80
                                                                                               : 0;
        default:
            return 70;  // a video with a second person
    }
}

float MusicSense::WorthOf(std::int64_t song) {
    const bool isOwn = MusicLibraryDAO::GetSongForID(song)->Composed != 0;
    const float played = AppetiteFor(isOwn ? VideoType::OriginalSong : VideoType::Cover, song);
    return VideoRules::HasTalent(VideoRules::Talent::VideoClip)
               ? std::max(played, AppetiteFor(VideoType::VideoClip, song))
               : played;
}
