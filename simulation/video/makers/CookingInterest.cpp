// How much viewers like a cooking video. They want the kinds of videos about a dish in order: the recipe,
// then kitchen tips and speed cooking, then lunchbox art or a tasting menu. Their comments say so; once the
// player has noted one, the shelf marks the kinds of video by it.
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Cocina_utensilio_skill.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Video.h"
#include "data/tables/Video_type.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoMakerCocina.h"
#include "simulation/video/makers/VideoRules.h"
#include "simulation/vidstar/VidstarController.h"

using enum VideoRules::Reason;
using VideoRules::Reason;

namespace {

const std::string comment = "cook_comment_video_";

// How viewers judge one more video of a kind about a dish.
struct Verdict {
    float interest = 0;
    int karma = 0;
    Reason why = None;
    const char* comment = "";
    VideoType earlier = VideoType::AllVideoTypes;  // the kind that should come first; the comment names it
};

Verdict Judge(VideoType type, std::int64_t channel, std::int64_t recipe) {
    using enum VideoType;
    const auto count = [&](VideoType kind) { return ChannelDAO::GetNumberVideosDone(channel, recipe, kind); };
    const int done = count(type);
    const bool isFresh = done < VideoMaker::GetVideoTypeDAO(type)->Max_videos_per_item;
    switch (type) {
        case ConsejoCulinario:
            if (!isFresh) return {0, -1, VideoTypeAdecuationConsejoCulinarioNum, "toomuch_tips_0"};
            if (count(Receta) == 0)
                return {float(60 - 15 * done), -1, VideoTypeAdecuationConsejoCulinarioNumRecetas,
                        "bad_tips_0", Receta};
            return {float(90 - 15 * done), 1, VideoTypeAdecuationConsejoCulinarioNumRecetas, "good_tips_0"};
        case Receta: {
            if (!isFresh) return {20, -1, VideoTypeAdecuationRecetaNum, "toomuch_recipe_0"};
            const int all = ChannelDAO::GetNumberVideosDonePerEntity(channel, recipe);
            if (all == 0) return {80, 1, VideoTypeAdecuationRecetaNumVideos, "good_recipe_0"};
            return {float(80 - 20 * all), -1, VideoTypeAdecuationRecetaNumVideos, "bad_recipe_0"};
        }
        case Kyaraben:
            if (!isFresh) return {0, -1, VideoTypeAdecuationKyarabenNum, "toomuch_kyaraben_0"};
            if (count(SpeedCook) == 0)
                return {30, -1, VideoTypeAdecuationKyarabenNumVideos, "bad_kyaraben_0", SpeedCook};
            return {95, 1, VideoTypeAdecuationKyarabenNumVideos, "good_kyaraben_0"};
        case SpeedCook:
            if (!isFresh) return {10, -1, VideoTypeAdecuationSpeedCookNum, "toomuch_speedcook_0"};
            if (count(Receta) == 0)
                return {15, -1, VideoTypeAdecuationSpeedCookNumVideos, "bad_speedcook_0", Receta};
            return {87, 1, VideoTypeAdecuationSpeedCookNumVideos, "good_speedcook_0"};
        case MenuDegustacion: {
            if (!isFresh) return {0, -1, VideoTypeAdecuationMenuDegustacionNum, "toomuch_menu_0"};
            const int tips = count(ConsejoCulinario);
            if (tips < 2)
                return {float(10 + 20 * tips), -1, VideoTypeAdecuationMenuDegustacionNumCulinarios,
                        "bad_menu_0", ConsejoCulinario};
            return {90, 1, VideoTypeAdecuationMenuDegustacionNumVideos, "good_menu_0", ConsejoCulinario};
        }
        case CocinandoCon:
            return isFresh ? Verdict{}
                           : Verdict{0, -1, VideoTypeAdecuationCocinandoConNum, "toomuch_cookwith_0"};
        default:
            return {};
    }
}

}  // namespace

float VideoMakerCocina::getInterestSpecific() {
    using enum VideoType;
    platform::LogInfo("getInterestSpecific => ", vTypeDAO->Name);
    // clang-format off
    switch (videoType) {
        case ConsejoCulinario: case Receta: case Kyaraben: case SpeedCook: case MenuDegustacion:
            return InterestOfDish();
        case CocinandoCon: return InterestOfTwoCooks();
        case RepasandoTecnica: return InterestOfTechnique();
        case Restaurant: return InterestOfRestaurant();
        default: break;
    }
    // clang-format on
    platform::LogError(
        "Calculando el Interest Especifico en canal cocina, no ha entrado en ningun tipo de Video!");
    return 50;
}

int VideoMakerCocina::getVideoComboAdequation(VideoType type, std::int64_t recipeId) {
    if (!GetVideoTypeDAO(type)) return 0;
    const Verdict verdict = Judge(type, ChannelDAO::getChannel()->Id, recipeId);
    return VideoRules::Knows(verdict.why, verdict.karma) ? verdict.karma : 0;
}

float VideoMakerCocina::InterestOfDish() {
    const Verdict verdict = Judge(videoType, data->Id_channel, data->Extra_id);
    const std::string kind = GetVideoTypeName(videoType), dish = receta ? receta->Name : std::string();
    const auto remark = [&](const std::string& first, const std::string& second, const std::string& third) {
        videoComments->saveComment(comment + verdict.comment, 1, 3, first, second, third, verdict.karma,
                                   VideoComments::anybodyOnInterest, verdict.why);
    };
    if (verdict.why == VideoTypeAdecuationRecetaNum)
        remark(platform::Join(vTypeDAO->Max_videos_per_item), kind, dish);
    else
        remark(kind, dish,
               verdict.earlier == VideoType::AllVideoTypes ? "" : GetVideoTypeName(verdict.earlier));
    return std::max(verdict.interest, 0.f);
}

float VideoMakerCocina::InterestOfTwoCooks() {
    const Verdict verdict = Judge(videoType, data->Id_channel, data->Extra_id);
    const std::string dish = receta ? receta->Name : std::string();
    if (verdict.karma < 0) {
        videoComments->saveComment(comment + verdict.comment, 1, 1,
                                   platform::Join(vTypeDAO->Max_videos_per_item), dish, {}, verdict.karma,
                                   VideoComments::anybodyOnInterest, verdict.why);
        return verdict.interest;
    }
    const int placesAhead = VideoRules::PlacesAhead(collaborator.Get());
    const auto remark = [&](const char* key, int karma) {
        videoComments->saveComment(comment + key, 1, 3, GetVideoTypeName(videoType), dish,
                                   collaborator ? collaborator->name() : std::string(), karma,
                                   VideoComments::anybodyOnInterest, None);
    };
    if (placesAhead <= -10)
        remark("bad_cookwith_0", -1);
    else if (placesAhead > 2)
        remark("good_cookwith_0", 2);
    else
        remark("neutral_cookwith_0", 1);
    return float(30 + VideoRules::BonusOfGuest(placesAhead));
}

// ---- Showing a tool. Viewers want one that wasn't shown lately, used with a skill that suits the house.

// The skill with a tool that viewers want to see, by house.
static constexpr struct {
    float least, most;
} practiceThatSuits[] = {{4, 10}, {8, 18}, {16, 26}, {24, 32}, {32, 40}, {40, 100}};

float VideoMakerCocina::InterestOfTechnique() {
    constexpr int bonusOfPause[] = {-30, 0, 15, 25, 30};

    const auto latest = ChannelDAO::GetLastVideos(data->Id_channel, 5);
    const auto same = std::ranges::find_if(latest, [this](const DAO::Video* video) {
        return video->Video_type == int(VideoType::RepasandoTecnica) && video->Extra_id2 == data->Extra_id2;
    });
    const auto between = same == latest.end() ? std::ssize(bonusOfPause) - 1 : same - latest.begin();
    const std::string kind = GetVideoTypeName(videoType);
    const auto skills = getUtensilioSkillsFromVideo();
    const std::string skill = skills.empty() ? "" : UtensilioDAO::GetSkillName(skills.front()->Id_skill);
    const auto remark = [&](bool isGood, int which, const std::string& first, const std::string& third) {
        videoComments->saveComment(platform::Join(comment, isGood ? "good_tool_0" : "bad_tool_0", which), 0,
                                   0, first, {}, third, isGood ? 1 : -1, VideoComments::anybodyOnInterest,
                                   None);
    };
    if (between <= 1)
        remark(false, 1, kind, {});
    else if (between <= 3)
        remark(true, 1, {}, {});
    else
        remark(true, 2, kind, skill);

    const int house = std::clamp(Engine::Get()->current_house, 0, 5);
    const float practice = UtensilioDAO::getBestVidstarSkillFromUtensilio(data->Extra_id2);
    const auto [least, most] = practiceThatSuits[house];
    const bool isTooHard = practice < least, suits = !isTooHard && practice <= most;
    remark(suits, isTooHard ? 2 : 3, {}, skill);
    return float(40 + bonusOfPause[between] + (suits ? 5 * house : 0));
}

// ---- A night at a restaurant.

float VideoMakerCocina::InterestOfRestaurant() {
    const auto judge = [this](const char* what, bool isGood) {
        videoComments->Remark(
            platform::Join(comment, isGood ? "good" : "bad", "_liverestaurant_", what, "_00"), 0,
            isGood ? 2 : -1);
    };
    judge("menu", data->Starting_trending_1 > 59);
    judge("tool", data->Starting_trending_2 > 59);
    judge("interest", data->Live_interest >= 60);
    return data->Live_interest;
}

// ---- Comments.

void VideoMakerCocina::generateBadInterestComment() {
    if (IsAboutDish()) videoComments->Remark(comment + "bad_interest_0", 8, -1, receta->Name);
}
void VideoMakerCocina::generateGoodInterestComment() {
    if (IsAboutDish()) videoComments->Remark(comment + "good_interest_0", 8, 1, receta->Name);
}

void VideoMakerCocina::generateTrendingComments() {
    if (!utensilio1) return;
    const std::string tool = UtensilioDAO::GetUtensilioName(utensilio1->Id);
    const auto sayOfTool = [&](const char* key, int karma) {
        videoComments->saveComment(comment + key, 1, 1, {}, tool, {}, karma, 0, None);
    };
    constexpr float goodTools = 90, hotDish = 95;  // cooks choose hot dishes anyway, so praise few of them
    const auto isAbove = [](std::int64_t trend, float heat) {
        return trend > VideoRules::StartingTrend(
                           heat, DAO::DAOExcel::Game_balance->videomaker_trending_recipe_mult->Value);
    };
    if (IsAboutDish() && isAbove(data->Starting_trending_2, goodTools)) sayOfTool("trending_tool_0", 1);
    if (data->Starting_trending_2 <= 49 && VideoRules::IsPastBeginning(data->Id_channel))
        sayOfTool("not_trending_tool_0", -1);
    if (IsAboutDish() && isAbove(data->Starting_trending_1, hotDish))
        videoComments->Say(comment + "trending_recipe_0", 1, 1, tool);
    if (data->Starting_trending_1 <= 24) videoComments->Say(comment + "not_trending_recipe_0", 1, -1, tool);
}

// Writes comments about how well each tool suits the recipe's cuisine. The player can note them.
void VideoMakerCocina::generateSpecificComments() {
    if (!utensilio1 || videoType == VideoType::RepasandoTecnica || videoType == VideoType::Restaurant) return;
    const auto judge = [this](const DAO::Cocina_utensilio_data* tool, Reason why) {
        if (!tool) return;
        const std::int64_t fit = Adequation(tool);
        const char* const how = fit < 2 ? "bad" : fit < 4 ? "neutral" : "good";
        videoComments->saveComment(platform::Join(comment, how, "_tool_adeq_0"), 1, 5, {},
                                   UtensilioDAO::GetUtensilioName(tool->Id), {}, fit < 4 ? -1 : 1,
                                   VideoComments::anybodyOnInterest, why);
    };
    judge(utensilio1, Utensilio1GastronomiaAdecuation);
    judge(utensilio2, Utensilio2GastronomiaAdecuation);
}
