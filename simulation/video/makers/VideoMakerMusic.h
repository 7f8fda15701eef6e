// A video of a song, a concert or a music lesson.
#pragma once
#include <cstdint>

#include "data/Link.h"
#include "simulation/video/makers/VideoMaker.h"

namespace DAO {
struct Instrument_data;
struct Music_song;
}  // namespace DAO
enum class VideoType : int;

class VideoMakerMusic : public VideoMaker {
public:
    VideoMakerMusic() = default;
    VideoMakerMusic(VideoType type, std::int64_t idChannel, std::int64_t idVidstar, DAO::Music_song* song,
                    const DAO::Instrument_data* instrument, int genre);
    static int getVideoComboAdequation(VideoType type, std::int64_t songId);  // see VideoMakerGaming

    DAO::Link<DAO::Music_song> song;                                // none for a lesson
    DAO::Link<const DAO::Instrument_data> instrument, instrument2;  // the second: of a duet's partner

    static constexpr std::int64_t goodFit = 4;  // of an instrument for a genre: from here on, viewers like it

    void setTacticNum(int number);  // what a lesson teaches, from 1
    float applyFactorRepeatInstrumentOrGenre();
    float calculateInterestMusicLesson() const;
    float getSkillIncrementInstrument();
    void CheckSongViews() const;

    bool HasSubject() const override;
    void SaveSpecific() override;
    void LoadSpecific() override;
    void generateBadInterestComment() override;
    void generateGoodInterestComment() override;
    void generateTooMuchVideosComment() override;
    void generateTrendingComments() override;
    void generateSpecificComments() override;
    float loadSpecificTrending(float current_date) override;
    float GetModifyPercentTalent() override;
    void RetroAlimentarTrending() override;
    float CalculeTalentSubsModifier() override;
    float CalculeChannelSubsModifier() override;
    float CalculeTalentLikeModifier() override;
    float getInterestSpecific() override;
    Sprite getItemIconSpecific() override;
    int getChannelSpecificFilter() override;
    void setVideoCompanyRewards() override;
    void finishPublish(float current_time) override;
    void loadTarget() override;
    void loadBaseTrending(float current_time) override;

private:
    bool IsLesson() const;
    int Family() const;      // of the instrument
    int Adequation() const;  // how it suits the genre, 0 to 5
    float Practice() const;  // of the player, on such instruments
    float InstrumentsAppeal() const;
    int Technique() const;

    // `done`: videos of this kind that the song has had.
    bool IsFresh(int done) const;
    float WithNewInstrument(float interest, int done, int mostWithIt) const;
    float InterestOfCover(int done);
    float InterestOfOwnSong(int done);
    float InterestOfClip(int done);
    float InterestOfDuet(int done);
    float InterestOfLesson();
    void RemarkOnInstrument(const std::string& key, int karma, const std::string& what, bool teaches);
    void RemarkOnKnownSong(const std::string& key, int karma);
};
