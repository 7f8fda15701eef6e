// GamingInterest.cpp says which game suits which kind of video.
#include "simulation/video/makers/VideoMakerGaming.h"

#include "data/DAOExcel.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Gaming_genre.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Video.h"
#include "data/tables/Video_type.h"
#include "platform/core/Log.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoRules.h"

using DAO::DAOExcel;
using Library = GamingGameLibraryDAO;
using Learnt = VideoRules::Talent;
using VideoRules::TalentFactor;

// A percentage: 100 leaves the heat as it is, 150 raises it by half. StartingTrend is handed the
// plain percentage, while loadSpecificTrending divides it by 100 itself.
static std::int64_t GameHeatPercent() {
    return DAOExcel::Game_balance->videomaker_trending_game_mult->Value;
}

// The game must not be null, since its number and its genre are read at once.
VideoMakerGaming::VideoMakerGaming(VideoType type, std::int64_t idChannel, std::int64_t idVidstar,
                                   DAO::Gaming_game* game)
    : VideoMaker(type, idChannel, idVidstar), game(game) {
    channelType = ChannelType::Gaming;
    // LoadSpecific uses this number to find the game again when a maker has only its data.
    data->Extra_id = this->game->Id;
    // Named with its class because virtual dispatch in a constructor doesn't reach a derived
    // class: this version runs in any case.
    VideoMakerGaming::loadTarget();
}
bool VideoMakerGaming::HasSubject() const {
    return game;
}
void VideoMakerGaming::LoadSpecific() {
    if (data->Extra_id > 0) game = Library::GetGameForID(data->Extra_id);
}
void VideoMakerGaming::loadTarget() {
    // The genre's row is dereferenced directly, so both the game and a row for its genre must be
    // there.
    VideoRules::SetTarget(*data, *DAOExcel::Gaming_genre->getByid(game->Id_genre));
}

// A game alone isn't enough: if IsForEveryChannel holds for the kind of video, the channel filter
// gives 0 and the talent in GetModifyPercentTalent has no effect.
bool VideoMakerGaming::IsAboutGame() const {
    return game && !IsForEveryChannel(videoType);
}
VideoMaker::Sprite VideoMakerGaming::getItemIconSpecific() {
    return game ? Library::GetGenereSprite(game->Id_genre) : nullptr;
}
int VideoMakerGaming::getChannelSpecificFilter() {
    return IsAboutGame() ? int(game->Id_genre) : 0;
}
void VideoMakerGaming::setVideoCompanyRewards() {
    // Returning here keeps the next line from reading the company of a game that isn't there.
    if (!game) return platform::LogError("ESTAMOS EN CANAL DE GAMING Y VIDEOMAKER NO TIENE GAME???");
    CompanyDAO::SetCompanyAction(CompanyDAO::CompanyAction::RecordVideo, game->Id_company);
}

// ---- How popular the game and its console are.

void VideoMakerGaming::loadBaseTrending(float current_time) {
    // Has to come first: the game is read below without a test, and a maker may so far have only
    // its number in Extra_id.
    LoadSpecific();
    // Hype counts until 3 after the launch date, the rating from then on. For a game launched at
    // 100, a time of 102 still uses Hype and 103 uses Rating.
    const bool isJudged = current_time >= game->Launch_date + 3;
    const auto worth = float(isJudged ? game->Rating : game->Hype);
    const float console =
        Library::getConsoleTrending(*GamingPlatformDAO::GetPlatformById(game->Id_platform), current_time);
    // The mean of the current trend and the worth, which is brought from 0 to 10 up to the trend's
    // 0 to 100. A trend of 60 and a rating of 8 give (60 + 80) * .5 = 70, before the percentage.
    data->Starting_trending_1 =
        VideoRules::StartingTrend((game->Trending_current + worth * 10) * .5f, GameHeatPercent());
    // The console's trend is a fraction here, so .8 becomes 80.
    data->Starting_trending_2 = VideoRules::StartingTrend(console * 100, GameHeatPercent());
}
float VideoMakerGaming::loadSpecificTrending(float current_date) {
    const auto console = game ? GamingPlatformDAO::GetPlatformById(game->Id_platform) : nullptr;
    // Without a game or a platform the trend is a middling 50, whatever the interest.
    if (!console) return 50;
    // Interest scales the result between 30 and 100 percent, so a dull video still gets something.
    // A game at 80, a console at .5 and an interest of 50 give 80 * .5 * .65 = 26 when the heat
    // percentage is 100.
    return game->Trending_current * Library::getConsoleTrending(*console, current_date) *
           (data->Interest / 100 * .7f + .3f) * float(GameHeatPercent()) / 100;
}
// Makes the game more popular: by one point for a million views. A review with many views can also change
// the game's rating.
void VideoMakerGaming::RetroAlimentarTrending() {
    LoadSpecific();
    if (!game) return;
    const float millions = float(data->Views) / 1'000'000;
    // This sum has no bounds, while Trending_current stays within 0 to 100. At 99.5, two million
    // views add 2 here but only .5 there.
    game->Trending_date_change += millions;
    game->Trending_current = std::clamp(game->Trending_current + millions, 0.f, 100.f);
    // A score above one half raises the rating, one below lowers it. Four million views at .75
    // give 2 * 4 * .25 = 2 points. The cast drops fractions, so a small change such as .6 has no
    // effect.
    if (videoType == VideoType::Review)
        game->Rating = std::clamp<std::int64_t>(
            game->Rating + std::int64_t(2 * millions * (PercentualScore() - .5f)), 0, 10);
    game->Save();
}

// ---- Comments.

void VideoMakerGaming::generateBadInterestComment() {
    // This and the next two methods read the game's name without a test, so they need a video that
    // has its subject.
    videoComments->Remark("comment_bad_interest_", 8, -1, game->Name);
}
void VideoMakerGaming::generateGoodInterestComment() {
    videoComments->Remark("comment_good_interest_", 8, 1, game->Name);
}
void VideoMakerGaming::generateTooMuchVideosComment() {
    videoComments->Remark("comment_bad_number_videos_music_", 8, -1, game->Name);
}
void VideoMakerGaming::generateTrendingComments() {
    if (!game) return;
    const std::string console =
        Library::getConsoleFullName(GamingPlatformDAO::GetConsoleEnumName(game->Id_platform));
    // Between the two limits nothing is said: a console from 50 to 90, or a game from 25 to 75,
    // gets no comment.
    if (data->Starting_trending_2 > 90) videoComments->Say("comment_gaming_console_trending_", 8, 1, console);
    if (data->Starting_trending_2 <= 49)
        videoComments->Say("comment_gaming_console_not_trending", 0, -1, console);
    if (data->Starting_trending_1 > 75) videoComments->Say("comment_gaming_game_trending_", 8, 1, game->Name);
    if (data->Starting_trending_1 <= 24)
        videoComments->Say("comment_gaming_game_not_trending", 0, -1, game->Name);
}

// ---- Talents.

float VideoMakerGaming::GetModifyPercentTalent() {
    if (!IsAboutGame() || !VideoRules::HasTalent(Learnt::Viciadillo)) return 1;
    // Each video counted for this channel, game and kind adds 5 percent, up to 20: three give
    // 1.15, four or more give 1.2.
    return float(std::min(5 * ChannelDAO::GetNumberVideosDone(data->Id_channel, game->Id, videoType), 20) +
                 100) /
           100;
}
float VideoMakerGaming::CalculeTalentSubsModifier() {
    // The kind of video decides which talent counts here, not the game.
    return TalentFactor(KindOf(videoType).moreFans);
}
float VideoMakerGaming::CalculeChannelSubsModifier() {
    return float(DAOExcel::Game_balance->videomaker_subs_gaming_mult->Value) / 100;
}
// Sorts the genres into two groups, each with its own talent. A genre in neither list gives 1, so
// a new one has no effect until it is added to a group.
float VideoMakerGaming::CalculeTalentLikeModifier() {
    using enum Library::GamingGameGenre;
    if (!game) return 1;
    // clang-format off
    switch (Library::GamingGameGenre(int(game->Id_genre))) {
        case Sports: case Platforms: case Sandbox: case Racing: case Casual: case Puzzle:
            return TalentFactor(Learnt::Casual);
        case Action: case Adventure: case RPG: case Simulation: case Strategy: case GraphicalAdventure:
            return TalentFactor(Learnt::Hardcore);
        default:
            return 1;
    }
    // clang-format on
}
