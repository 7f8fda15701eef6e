// What sets the kinds of videos apart: a row for each. Whoever treats them differently asks here. What can be
// tuned about a kind stands in its row of Video_type.
#pragma once
#include <array>
#include <string_view>

#include "platform/core/EnumTable.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/stories/MissionObjectives.h"
#include "simulation/video/VideoType.h"
#include "simulation/vidstar/TalentTree.h"

struct VideoKind {
    using Talent = TalentTree::TalentType;
    enum class Request { Never, Always, OfNewThing, FromThirdHouse };

    VideoType type;
    ChannelType channel = ChannelType::Undefined;  // Undefined: every channel makes it
    std::string_view name;                         // a text's key
    Talent talent = Talent::Undefined;             // has to be learned first

    // ---- How it is made.
    bool isAboutStar = false;   // filmed at once, where the star stands; the computer is chosen afterwards
    bool isFilmedLive = false;  // at an evening with guests, which takes the place of the recording
    bool isForTwo = false;      // begins when somebody has agreed to make it together
    // Somebody else has cards in it, draws viewers and is named in the title. Not so in a fashion chat, which
    // values its guest by itself.
    bool showsGuest = false;
    int shelfPlace = 0;          // among the kinds to make of a thing from the shelf; 0: it begins elsewhere
    bool isFreeOnShelf = false;  // without the talent, which a lesson only needs at the instrument

    // ---- What it brings.
    Talent moreFans = Talent::Undefined, moreLikes = Talent::Undefined;  // help it once they are learned
    std::string_view goal{}, secondGoal{};  // what an upload counts for in missions
    bool earnsTeamAward = false;            // the achievement for the first video made together
    Request request = Request::Never;       // when somebody may offer money for one
    int daysMore = 0;                       // to make it, if somebody does
    bool isOnWall = false;                  // others show theirs on the social wall
};

// clang-format off
inline constexpr auto videoKinds = [] {
    using enum VideoType;
    using enum ChannelType;
    using enum VideoKind::Request;
    using Goal = MissionObjectives;
    using Talent = VideoKind::Talent;
    return std::to_array<VideoKind>({
        {.type = AllVideoTypes},

        {.type = Vlog, .name = "video_type_vlog", .isAboutStar = true, .goal = Goal::MIS_UPLOAD_VLOG},
        {.type = TAG, .name = "video_type_tag", .goal = Goal::MIS_UPLOAD_TAGS},
        {.type = Interview, .name = "video_type_interview", .isAboutStar = true, .showsGuest = true,
         .goal = Goal::MIS_UPLOAD_INTERVIEW},

        {.type = Gameplay, .channel = Gaming, .name = "video_type_gameplay",
         .talent = Talent::Gameplay, .shelfPlace = 2,
         .moreFans = Talent::EasterEgg, .goal = Goal::MIS_UPLOAD_GAMEPLAY, .request = Always, .isOnWall = true},
        {.type = FirstImpressions, .channel = Gaming, .name = "video_type_firstimpressions",
         .talent = Talent::PrimerasImpresiones, .shelfPlace = 1,
         .moreFans = Talent::Torma, .goal = Goal::MIS_1ST_IMPRESSION, .request = OfNewThing,
         .isOnWall = true},
        {.type = Review, .channel = Gaming, .name = "video_type_review",
         .talent = Talent::Review, .shelfPlace = 3,
         .moreFans = Talent::Torma, .request = Always, .daysMore = 5, .isOnWall = true},
        {.type = Tutorial, .channel = Gaming, .name = "video_type_tutorial",
         .talent = Talent::Tutorial, .shelfPlace = 4,
         .moreFans = Talent::EasterEgg, .goal = Goal::MIS_UPLOAD_TUTORIAL, .request = Always, .daysMore = 5,
         .isOnWall = true},
        {.type = Live_GamingWFriends, .channel = Gaming, .name = "video_type_live_gamingwfriends",
         .talent = Talent::LiveGamingFriend, .isForTwo = true, .showsGuest = true, .shelfPlace = 5,
         .moreFans = Talent::Gresol, .goal = Goal::MIS_UPLOAD_LIVE_GAMING_FRIENDS,
         .secondGoal = Goal::MIS_UPLOAD_COLAB_VIDEO, .earnsTeamAward = true},
        {.type = Proeza, .channel = Gaming, .name = "video_type_proeza",
         .talent = Talent::SpeedRun, .shelfPlace = 6,
         .moreFans = Talent::EasterEgg, .request = Always, .daysMore = 10, .isOnWall = true},
        {.type = Game_Unboxing, .channel = Gaming, .name = "video_type_game_unboxing",
         .talent = Talent::Unboxing,
         .moreFans = Talent::Torma, .goal = Goal::MIS_UPLOAD_UNBOXING, .isOnWall = true},

        {.type = Cover, .channel = Music, .name = "video_type_cover",
         .talent = Talent::Cover, .shelfPlace = 1,
         .moreFans = Talent::Cantante, .goal = Goal::MIS_UPLOAD_COVER, .request = Always, .isOnWall = true},
        {.type = OriginalSong, .channel = Music, .name = "video_type_originalsong",
         .talent = Talent::OriginalSong, .shelfPlace = 2,
         .moreFans = Talent::Cantautor, .goal = Goal::MIS_UPLOAD_ORIGINAL_SONG},
        {.type = Music_Lessons, .channel = Music, .name = "video_type_music_lessons",
         .talent = Talent::MusicLesson, .shelfPlace = 3, .isFreeOnShelf = true,
         .moreFans = Talent::Cantautor, .goal = Goal::MIS_UPLOAD_MUSIC_LESSON},
        {.type = VideoClip, .channel = Music, .name = "video_type_videoclip",
         .talent = Talent::VideoClip, .shelfPlace = 4,
         .moreLikes = Talent::Performance, .goal = Goal::MIS_UPLOAD_VIDEOCLIP, .isOnWall = true},
        {.type = Concert, .channel = Music, .name = "video_type_concert",
         .talent = Talent::ConcertLive, .isFilmedLive = true,
         .moreLikes = Talent::Performance, .goal = Goal::MIS_UPLOAD_CONCERT_LIVE, .request = FromThirdHouse,
         .isOnWall = true},
        {.type = Duet, .channel = Music, .name = "video_type_duet",
         .talent = Talent::Dueto, .isForTwo = true, .showsGuest = true, .shelfPlace = 5,
         .moreFans = Talent::Cantante, .goal = Goal::MIS_UPLOAD_COLAB_VIDEO, .earnsTeamAward = true,
         .request = FromThirdHouse, .daysMore = 5},

        {.type = ConsejoCulinario, .channel = Cocina, .name = "cook_video_type_01",
         .talent = Talent::ConsejosCulinarios, .shelfPlace = 1,
         .goal = Goal::MIS_UPLOAD_ADVICE, .request = Always, .isOnWall = true},
        {.type = Receta, .channel = Cocina, .name = "cook_video_type_02",
         .talent = Talent::Receta, .shelfPlace = 2,
         .goal = Goal::MIS_UPLOAD_RECIPE, .request = OfNewThing, .isOnWall = true},
        {.type = Kyaraben, .channel = Cocina, .name = "cook_video_type_03",
         .talent = Talent::Kyaraben, .shelfPlace = 3,
         .goal = Goal::MIS_UPLOAD_KYARABEN, .request = Always, .isOnWall = true},
        {.type = SpeedCook, .channel = Cocina, .name = "cook_video_type_04",
         .talent = Talent::SpeedCook, .shelfPlace = 4,
         .goal = Goal::MIS_UPLOAD_SPEED_COOK, .request = Always, .daysMore = 5, .isOnWall = true},
        {.type = MenuDegustacion, .channel = Cocina, .name = "cook_video_type_05",
         .talent = Talent::Menu, .shelfPlace = 5,
         .goal = Goal::MIS_UPLOAD_TASTING_MENU, .request = Always, .isOnWall = true},
        {.type = CocinandoCon, .channel = Cocina, .name = "cook_video_type_06",
         .talent = Talent::CocinandoCon, .isForTwo = true, .showsGuest = true, .shelfPlace = 6,
         .goal = Goal::MIS_UPLOAD_COLAB_VIDEO},
        {.type = RepasandoTecnica, .channel = Cocina, .name = "cook_video_type_07",
         .talent = Talent::RepasandoTecnicas,
         .goal = Goal::MIS_UPLOAD_CULINARY_TECHNIQUE},
        {.type = Restaurant, .channel = Cocina, .name = "cook_video_type_08",
         .talent = Talent::LiveRestaurant, .isFilmedLive = true,
         .isOnWall = true},

        {.type = Outfit, .channel = Moda, .name = "video_type_Outfit",
         .talent = Talent::Outfit, .shelfPlace = 1,
         .moreFans = Talent::Trendy, .goal = Goal::MIS_UPLOAD_OUTFIT, .request = Always, .isOnWall = true},
        {.type = TotalColorLook, .channel = Moda, .name = "video_type_TotalColorLook",
         .talent = Talent::TotalColor, .shelfPlace = 2,
         .moreFans = Talent::Creator, .goal = Goal::MIS_UPLOAD_TOTAL_COLOR_LOOK, .request = FromThirdHouse,
         .isOnWall = true},
        {.type = Haul, .channel = Moda, .name = "video_type_Haul",
         .talent = Talent::Haul, .shelfPlace = 3,
         .moreFans = Talent::Trendy, .goal = Goal::MIS_UPLOAD_HAUL, .isOnWall = true},
        {.type = DoItYourself, .channel = Moda, .name = "video_type_DoItYourself",
         .talent = Talent::DIY, .shelfPlace = 4,
         .moreFans = Talent::Creator, .goal = Goal::MIS_UPLOAD_DO_IT_YOURSELF, .request = FromThirdHouse,
         .isOnWall = true},
        {.type = BrandInfluencer, .channel = Moda, .name = "video_type_BrandInfluencer",
         .talent = Talent::BrandInfluencer, .shelfPlace = 5,
         .goal = Goal::MIS_UPLOAD_BRAND_INFLUENCER, .request = FromThirdHouse, .isOnWall = true},
        {.type = ModaShow, .channel = Moda, .name = "video_type_ModaShow",
         .talent = Talent::ModaShow, .isFilmedLive = true,
         .goal = Goal::MIS_UPLOAD_MODA_SHOW, .isOnWall = true},
        {.type = TalkAboutModa, .channel = Moda, .name = "video_type_TalkAboutModa",
         .talent = Talent::TalkAboutModa, .isForTwo = true, .shelfPlace = 6,
         .goal = Goal::MIS_UPLOAD_COLAB_VIDEO, .daysMore = 5, .isOnWall = true},
    });
}();
// clang-format on
static_assert(platform::HasRowOfEach(videoKinds, &VideoKind::type), "each VideoType has its row, in order");

constexpr const VideoKind& KindOf(VideoType type) {
    return videoKinds[std::size_t(type) < videoKinds.size() ? std::size_t(type) : 0];  // a save may hold any
}
constexpr bool IsAboutStar(VideoType type) {
    return KindOf(type).isAboutStar;
}
constexpr bool IsForEveryChannel(VideoType type) {
    return KindOf(type).channel == ChannelType::Undefined;
}
