// A video about a game.
#pragma once
#include <cstdint>

#include "data/Link.h"
#include "simulation/video/makers/VideoMaker.h"

namespace DAO {
struct Gaming_game;
}  // namespace DAO
enum class VideoType : int;

// A default-constructed maker has no game until LoadSpecific finds it by the number in Extra_id.
// loadBaseTrending and RetroAlimentarTrending call LoadSpecific themselves; the other methods
// either test the game or rely on it being there.
class VideoMakerGaming : public VideoMaker {
public:
    VideoMakerGaming() = default;
    VideoMakerGaming(VideoType type, std::int64_t idChannel, std::int64_t idVidstar, DAO::Gaming_game* game);
    // Would this game do for such a video, as far as the player knows? -1 badly, 0 unknown, 1 well, 2 very
    // well.
    static int getVideoComboAdequation(VideoType type, std::int64_t gameId);

    // Not const, because RetroAlimentarTrending changes the game's popularity and, after a review,
    // its rating.
    DAO::Link<DAO::Gaming_game> game;

    bool HasSubject() const override;
    void LoadSpecific() override;
    void generateBadInterestComment() override;
    void generateGoodInterestComment() override;
    void generateTooMuchVideosComment() override;
    void generateTrendingComments() override;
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
    void loadTarget() override;
    void loadBaseTrending(float current_time) override;

private:
    // Stricter than HasSubject, which is content with a game whatever the kind of video.
    bool IsAboutGame() const;
};
