// How much viewers like a music video: they tire of a song, like it on another instrument, and want lessons
// in order. Their comments say why; once the player has noted one, the shelf marks the kinds of video by it.
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Video.h"
#include "data/tables/Video_instrument_tactic.h"
#include "data/tables/Video_type.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/video/makers/VideoMakerMusic.h"
#include "simulation/video/makers/VideoRules.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

using DAO::DAOExcel;
using VideoRules::Clamp01;
using VideoRules::Reason;

static constexpr float knownFrom = 50;  // the player's own song counts as known if its trend starts this high

// ---- Interest.

float VideoMakerMusic::getInterestSpecific() {
    if (IsLesson()) return InterestOfLesson();
    if (videoType == VideoType::Concert) return data->Live_interest;
    if (!song) return 100;
    const int done = ChannelDAO::GetNumberVideosDone(data->Id_channel, song->Id, videoType);
    // clang-format off
    switch (videoType) {
        case VideoType::Cover: return InterestOfCover(done);
        case VideoType::OriginalSong: return InterestOfOwnSong(done);
        case VideoType::VideoClip: return InterestOfClip(done);
        case VideoType::Duet: return InterestOfDuet(done);
        default: return VideoRules::InterestOfUnknown(videoType);
    }
    // clang-format on
}

bool VideoMakerMusic::IsFresh(int done) const {
    return done < vTypeDAO->Max_videos_per_item;
}

// Raises the interest for each earlier video of this kind about the song, unless there are too many of them
// or more than `mostWithIt` show this instrument.
float VideoMakerMusic::WithNewInstrument(float interest, int done, int mostWithIt) const {
    if (!IsFresh(done) ||
        ChannelDAO::GetNumberVideosSameExtraID(song->Id, videoType, instrument->Id, "2") > mostWithIt)
        return interest;
    return std::clamp(interest + float(done * DAOExcel::Game_balance->musica_video_type_add_interest->Value),
                      0.f, 100.f);
}

float VideoMakerMusic::InterestOfCover(int done) {
    videoComments->Remark(IsFresh(done) ? "comment_good_too_few_covers_" : "comment_bad_too_much_covers_", 3,
                          IsFresh(done) ? 1 : -1, song->Name, Reason::VideoTypeAdecuationCoverNum);
    const float interest =
        WithNewInstrument(VideoRules::InterestAfter(done, vTypeDAO->Max_videos_per_item, 70, 20), done, 0);
    return interest * applyFactorRepeatInstrumentOrGenre() + (song->Id_genre == data->Extra_id3 ? 15 : 0);
}

float VideoMakerMusic::InterestOfOwnSong(int done) {
    constexpr auto why = Reason::VideoTypeAdecuationOriginalSongNum;
    if (!IsFresh(done))
        videoComments->Remark("comment_bad_interest_music_", 8, -1, song->Name, why);
    else if (song->Trending_start >= knownFrom)
        videoComments->Remark("comment_good_interest_music_", 8, 1, song->Name, why);
    else
        videoComments->Remark("comment_unknown_original_song_", 3, -1, song->Name);
    const auto enough = float(vTypeDAO->Max_videos_per_item);
    const float interest =
        IsFresh(done) ? 80 - 15 * float(done) / enough : 45 - 35 * Clamp01((float(done) - enough) / 2);
    return WithNewInstrument(interest, done, 1) * applyFactorRepeatInstrumentOrGenre();
}

float VideoMakerMusic::InterestOfClip(int done) {
    if (!IsFresh(done)) {
        videoComments->Remark("comment_bad_videoclip_repeated_", 3, -1, song->Name,
                              Reason::VideoTypeAdecuationVideoclipNum);
        return 10;
    }
    const bool hasCroma = data->Croma > 0;
    videoComments->Remark(hasCroma ? "comment_good_videoclip_" : "comment_bad_videoclip_no_chroma_", 3,
                          hasCroma ? 1 : -1, song->Name);
    return hasCroma ? 100 : 30;
}

float VideoMakerMusic::InterestOfDuet(int done) {
    constexpr int unknown = 51;  // a partner from this place in the ranking on adds no fame
    videoComments->Remark(IsFresh(done) ? "comment_good_too_few_duets_" : "comment_bad_too_much_dues_", 1,
                          IsFresh(done) ? 1 : -1, song->Name, Reason::VideoTypeAdecuationDuetNum);
    const int ranking = collaborator ? VidstarDAO::GetRanking(*collaborator->data) : 0;
    const int fame = ranking > 0 ? std::max(unknown - ranking, 0) : 0;
    return applyFactorRepeatInstrumentOrGenre() *
           (float(fame) + VideoRules::InterestAfter(done, vTypeDAO->Max_videos_per_item, 100, 30) * .5f);
}

float VideoMakerMusic::applyFactorRepeatInstrumentOrGenre() {
    const auto same =
        ChannelDAO::GetNumberVideosSameExtraIDs(data->Extra_id, videoType, data->Extra_id2, data->Extra_id3);
    if (same < 1) return 1;
    videoComments->Remark("comment_music_bad_genre_repeat_", 3, -1,
                          MusicLibraryDAO::getGenreName(data->Extra_id3));
    videoComments->Remark("comment_music_bad_instrument_repeat_", 3, -1,
                          InstrumentDAO::GetInstrumentName(instrument->Id));
    const float once = float(DAOExcel::Game_balance->musica_video_type_cover_original_decrease->Value) / 100;
    return once * (1 - .5f * Clamp01(float(same - 1) / 3));
}

// ---- Lessons.

static bool IsTaught(const std::vector<DAO::Video_instrument_tactic*>& lessons, int technique) {
    return std::ranges::find(lessons, technique, &DAO::Video_instrument_tactic::Tecnica_num) != lessons.end();
}

// Returns the technique that the lesson teaches. If none is saved, takes the first that wasn't taught yet, or
// the last one if all were taught.
int VideoMakerMusic::Technique() const {
    const auto chosen = int(data->Tactic);
    const auto lessons = InstrumentDAO::getInstrumentTacticsRecorded(Family());
    int technique = std::max(chosen, 1);
    while (chosen < 1 && technique < InstrumentDAO::techniques && IsTaught(lessons, technique)) ++technique;
    return technique;
}

float VideoMakerMusic::calculateInterestMusicLesson() const {
    const int technique = Technique();
    const auto lessons = InstrumentDAO::getInstrumentTacticsRecorded(Family());
    for (int earlier = 1; earlier < technique; ++earlier)
        if (!IsTaught(lessons, earlier)) return float(platform::Random::Shared().Range(10, 20));
    const bool isInOrder = technique > 1 && lessons.back()->Tecnica_num == technique - 1;
    return float(60 + (isInOrder ? 10 * (technique - 1) : 0));
}

float VideoMakerMusic::InterestOfLesson() {
    const float interest = calculateInterestMusicLesson();
    const bool isClear = interest >= 60;
    const char* const how = Technique() == 1 ? "principiante_" : isClear ? "good_avanzado_" : "bad_avanzado_";
    RemarkOnInstrument(platform::Join("comment_music_lesson_", how), isClear ? 1 : -1,
                       InstrumentDAO::GetTechniqueName(Family(), Technique()), false);
    return interest;
}

// ---- Comments.

void VideoMakerMusic::RemarkOnInstrument(const std::string& key, int karma, const std::string& what,
                                         bool teaches) {
    videoComments->saveComment(key, 1, 3, InstrumentDAO::GetInstrumentName(instrument->Id), what, {}, karma,
                               VideoComments::anybodyOnInterest,
                               teaches ? Reason::InstrumentGenreAdecuation : Reason::None);
}

void VideoMakerMusic::RemarkOnKnownSong(const std::string& key, int karma) {
    if (song && videoType != VideoType::OriginalSong) videoComments->Remark(key, 8, karma, song->Name);
}
void VideoMakerMusic::generateBadInterestComment() {
    RemarkOnKnownSong("comment_bad_interest_music_", -1);
}
void VideoMakerMusic::generateGoodInterestComment() {
    RemarkOnKnownSong("comment_good_interest_music_", 1);
}
void VideoMakerMusic::generateTooMuchVideosComment() {
    RemarkOnKnownSong("comment_bad_number_videos_music_", -1);
}

void VideoMakerMusic::generateTrendingComments() {
    const std::string name = InstrumentDAO::GetInstrumentName(instrument->Id);
    if (data->Starting_trending_2 >
        VideoRules::StartingTrend(90, DAOExcel::Game_balance->videomaker_trending_song_mult->Value))
        videoComments->Say("comment_music_instrument_trending", 0, 1, name);
    // What is wrong in a lesson is the star's practice, and in a song the choice of the instrument.
    if (data->Starting_trending_2 <= 49 && VideoRules::IsPastBeginning(data->Id_channel))
        videoComments->Say(
            IsLesson() ? "comment_music_lesson_practice_" : "comment_music_instrument_not_trending_", 4, -1,
            name);
    if (IsLesson() || !song) return;
    if (data->Starting_trending_1 > 75) videoComments->Say("comment_music_song_trending", 0, 1, song->Name);
    if (data->Starting_trending_1 <= 24)
        videoComments->Say("comment_music_song_not_trending", 0, -1, song->Name);
}

void VideoMakerMusic::generateSpecificComments() {
    if (videoType == VideoType::OriginalSong && song) {
        const bool isGood = song->Rating >= 5;
        videoComments->Remark(isGood ? "comment_good_original_song_" : "comment_bad_original_song_", 3,
                              isGood ? 1 : -1, song->Name);
    }
    if (IsLesson()) return;
    const int fit = Adequation();
    const char* const how = fit >= goodFit ? "good" : fit > 0 ? "medium" : "bad";
    RemarkOnInstrument(platform::Join("comment_music_", how, "_instrument_adeq_"), fit >= goodFit ? 1 : -1,
                       MusicLibraryDAO::getGenreName(data->Extra_id3), true);
}

int VideoMakerMusic::getVideoComboAdequation(VideoType type, std::int64_t songId) {
    const auto song = DAOExcel::Music_song->getByid(songId);
    const auto kind = GetVideoTypeDAO(type);
    if (!song || !kind) return 0;
    const bool isFresh = ChannelDAO::GetNumberVideosDone(ChannelDAO::getChannel()->Id, songId, type) <
                         kind->Max_videos_per_item;
    const auto known = [karma = isFresh ? 1 : -1](Reason reason) {
        return VideoRules::Knows(reason, karma) ? karma : 0;
    };
    switch (type) {
        case VideoType::Cover:
            return known(Reason::VideoTypeAdecuationCoverNum);
        case VideoType::OriginalSong:
            return isFresh && song->Trending_start < knownFrom
                       ? 0
                       : known(Reason::VideoTypeAdecuationOriginalSongNum);
        case VideoType::VideoClip:
            return isFresh ? 0 : known(Reason::VideoTypeAdecuationVideoclipNum);
        case VideoType::Duet:
            return known(Reason::VideoTypeAdecuationDuetNum);
        default:
            return 0;
    }
}
