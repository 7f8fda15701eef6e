// Which kind of video viewers want about a game, and when: first looks while it is new, a review after that,
// guides from somebody who has played it, feats when it is old. Their comments say why; once the player has
// noted one, the shelf marks the kinds of video by it.
#include <cmath>

#include "data/tables/Channel.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Video.h"
#include "data/tables/Video_type.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/Popularity.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/video/makers/VideoMakerGaming.h"
#include "simulation/video/makers/VideoRules.h"

using enum VideoRules::Reason;
using VideoRules::Clamp01;
using VideoRules::InterestAfter;
using VideoRules::Knows;

namespace {

// A game, and how many videos a channel has made about it: `same` of the kind in question, `all` of any kind.
struct History {
    History(const DAO::Gaming_game& game, std::int64_t channel, VideoType type)
        : game(game),
          channel(channel),
          age(Engine::Get()->current_day - game.Launch_date),
          heat(Popularity::Fashion(game, Engine::Get()->current_day)),
          same(Count(type)),
          all(ChannelDAO::GetNumberVideosDonePerEntity(channel, game.Id)),
          enough(VideoMaker::GetVideoTypeDAO(type)->Max_videos_per_item) {}
    int Count(VideoType type) const { return ChannelDAO::GetNumberVideosDone(channel, game.Id, type); }
    int Surplus() const { return std::max(0, all - 2); }

    const DAO::Gaming_game& game;
    const std::int64_t channel;
    const float age;  // days since the game came out
    const int heat;   // -1 out of fashion, 0 average, 1 in fashion
    const int same, all;
    const std::int64_t enough;
};

// Works out the interest in each kind of video, and writes the comments that explain it.
struct Viewers : History {
    VideoComments& comments;

    void Say(const std::string& key, int variants, int karma, VideoRules::Reason why) const {
        comments.Remark("comment_" + key, variants, karma, game.Name, why);
    }

    float InterestIn(VideoType type) const {
        using enum VideoType;
        // clang-format off
        switch (type) {
            case Gameplay: return OfGameplay();
            case FirstImpressions: return OfFirstLook();
            case Review: return OfReview();
            case Tutorial: return OfGuide();
            case Live_GamingWFriends: return OfLive();
            case Proeza: return OfFeat();
            case Game_Unboxing: return OfUnboxing();
            default: return VideoRules::InterestOfUnknown(type);
        }
        // clang-format on
    }

    float OfGameplay() const {
        if (same < enough)
            Say("good_too_few_gameplays_", 3, 1, VideoTypeAdecuationGameplayNum);
        else
            Say("bad_too_much_gameplays_", 3, -1, VideoTypeAdecuationGameplayNum);
        return InterestAfter(same, enough, 70, 20);
    }
    float OfFirstLook() const {
        constexpr auto why = VideoTypeAdecuationFirstImpressionsGameLife;
        if (age <= 8)
            Say("good_juego_recien_lanzado_", 3, 2, why);
        else if (age <= 15)
            Say("medium_juego_recien_lanzado_", 3, 1, why);
        else
            Say("bad_juego_recien_lanzado_", 3, -1, why);
        if (same > 0)
            Say("bad_primeras_imprs_mas_videos_hechos_", 3, -1, VideoTypeAdecuationFirstImpressionsNum);
        if (all > 0)
            Say("bad_primeras_imprs_otros_videos_", 2, -1, VideoTypeAdecuationFirstImpressionsNumVideos);
        return 100 - 90 * Clamp01((age - 7) / 15) - (same > 0 ? 50 : 0) - (all > 0 ? 50 : 0);
    }
    float OfReview() const {
        const bool hadLook = Count(VideoType::FirstImpressions) > 0;
        if (!hadLook) Say("bad_review_too_few_gameplays_", 3, -1, VideoTypeAdecuationReviewNumGameplays);
        if (Surplus() > 3) Say("bad_review_too_many_videos_done_", 3, -1, VideoTypeAdecuationReviewNumVideos);
        if (same > 0) Say("bad_review_del_juego_ya_hecha_", 3, -1, VideoTypeAdecuationReviewNum);
        return float((hadLook ? 80 : 40) - 5 * Surplus() - (same > 0 ? 60 : 0));
    }
    float OfGuide() const {
        const auto played = float(Count(VideoType::Gameplay));
        if (played < 3)
            Say("bad_tutorial_too_few_gameplays_", 3, -1, VideoTypeAdecuationTutorialNumGameplays);
        else
            Say("good_tutorial_too_many_gameplays_", 3, 1, VideoTypeAdecuationTutorialNumGameplays);
        if (same < enough) {
            Say("good_too_few_tutorials_", 1, 1, VideoTypeAdecuationTutorialNum);
            return std::lerp(20 * played + 20, 20.f, float(same) / float(enough));
        }
        Say("bad_too_many_tutorials_", 1, -1, VideoTypeAdecuationTutorialNum);
        return std::lerp(5 * played + 10, 10.f, Clamp01(float(same - enough) / 2));
    }
    float OfLive() const {
        if (same < enough)
            Say("good_too_few_gameplays_", 1, 1, VideoTypeAdecuationLiveGamingWFriendsNum);
        else
            Say("bad_too_many_live_gaming_", 1, -1, VideoTypeAdecuationLiveGamingWFriendsNum);
        return InterestAfter(same, enough, 100, 30);
    }
    float OfFeat() const {
        const int guides = Count(VideoType::Tutorial);
        if (age < 30)
            Say("bad_proeza_game_life_", 3, -1, VideoTypeAdecuationProezaGameLife);
        else
            Say("good_proeza_game_life_", 3, 1, VideoTypeAdecuationProezaGameLife);
        if (guides <= 1) Say("bad_proeza_no_tutorials_", 3, -1, VideoTypeAdecuationProezaNumTutorials);
        if (same > enough) Say("bad_too_many_proeza_", 1, -1, VideoTypeAdecuationProezaNum);
        const int shortcomings = std::max(0, 2 - guides) + std::max(0, same - int(enough));
        return 30 + 70 * Clamp01((age - 30) / 90) - 20 * float(shortcomings);
    }
    float OfUnboxing() const {
        constexpr auto why = VideoTypeAdecuationGameUnboxingTrending;
        if (heat < 0) Say("bad_unboxing_juego_pasado_", 3, -1, why);
        if (heat == 0) Say("medium_unboxing_juego_pse_", 3, 1, why);
        if (heat > 0) Say("good_unboxing_juego_trending_", 3, 2, why);
        return (heat < 0 ? 0 : heat == 0 ? 50 : 75) + 25 * Clamp01(float(game.Rating) / 10);
    }
};

struct Sign {
    bool applies;
    VideoRules::Reason reason;
    int karma;
};
int FirstKnown(std::initializer_list<Sign> signs, int otherwise = 0) {
    for (const Sign& sign : signs)
        if (sign.applies && Knows(sign.reason, sign.karma)) return sign.karma;
    return otherwise;
}

}  // namespace

float VideoMakerGaming::getInterestSpecific() {
    return Viewers{{*game, data->Id_channel, videoType}, *videoComments}.InterestIn(videoType);
}

int VideoMakerGaming::getVideoComboAdequation(VideoType type, std::int64_t gameId) {
    using enum VideoType;
    const auto game = GamingGameLibraryDAO::GetGameForID(gameId);
    if (!game || !GetVideoTypeDAO(type)) return 0;
    const History past(*game, ChannelDAO::getChannel()->Id, type);
    const int fresh = past.same < past.enough ? 1 : -1;
    switch (type) {
        case Gameplay:
            return FirstKnown({{true, VideoTypeAdecuationGameplayNum, fresh}});
        case FirstImpressions:
            return FirstKnown({{past.same > 0, VideoTypeAdecuationFirstImpressionsNum, -1},
                               {past.all > 0, VideoTypeAdecuationFirstImpressionsNumVideos, -1},
                               {past.all == 0 || past.age > 15, VideoTypeAdecuationFirstImpressionsGameLife,
                                past.age <= 8    ? 2
                                : past.age <= 15 ? 1
                                                 : -1}});
        case Review:
            return FirstKnown({{past.Count(FirstImpressions) == 0, VideoTypeAdecuationReviewNumGameplays, -1},
                               {past.Surplus() > 3, VideoTypeAdecuationReviewNumVideos, -1},
                               {past.same > 0, VideoTypeAdecuationReviewNum, -1}});
        case Tutorial:
            return FirstKnown(
                {{true, VideoTypeAdecuationTutorialNumGameplays, past.Count(Gameplay) < 3 ? -1 : 1},
                 {true, VideoTypeAdecuationTutorialNum, fresh}});
        case Live_GamingWFriends:
            return FirstKnown({{true, VideoTypeAdecuationLiveGamingWFriendsNum, fresh}});
        case Proeza:
            return FirstKnown({{true, VideoTypeAdecuationProezaGameLife, past.age < 30 ? -1 : 1},
                               {past.Count(Tutorial) <= 1, VideoTypeAdecuationProezaNumTutorials, -1},
                               {past.same > past.enough, VideoTypeAdecuationProezaNum, -1}},
                              1);
        case Game_Unboxing:
            return FirstKnown(
                {{true, VideoTypeAdecuationGameUnboxingTrending, past.heat < 0 ? -1 : past.heat + 1}});
        default:
            return 0;
    }
}
