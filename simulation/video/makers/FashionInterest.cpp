// How much viewers like a fashion video: they want to see an outfit in different kinds of videos, in season,
// and with a backdrop that suits its style. Their comments say why.
#include "data/DAOExcel.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Moda_adeq_color.h"
#include "data/tables/Moda_adeq_makeup.h"
#include "data/tables/Moda_adeq_style.h"
#include "data/tables/Moda_brand.h"
#include "data/tables/Moda_seasons_data.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Video.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/people/FriendData.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/shops/fashion/ModaCatwalkDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaSeason.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/video/makers/VideoMakerModa.h"
#include "simulation/video/makers/VideoRules.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;
using platform::Join;
using VideoRules::TalentFactor;

static const auto& Balance() {
    return *DAOExcel::Game_balance;
}

void VideoMakerModa::Judge(const std::string& key, int karma, const Words& words, Reason why) {
    videoComments->saveComment(key, 1, 2, words.first, words.second, words.third, karma,
                               VideoComments::anybodyOnInterest, why);
}

void VideoMakerModa::JudgeOutfit(bool isGood) {
    if (!modaSet || videoType == VideoType::ModaShow) return;
    videoComments->Remark(isGood ? "moda_comment_video_good_interest_0" : "moda_comment_video_bad_interest_0",
                          8, isGood ? 1 : -1, modaSet->Name);
}
void VideoMakerModa::generateBadInterestComment() {
    JudgeOutfit(false);
}
void VideoMakerModa::generateGoodInterestComment() {
    JudgeOutfit(true);
}

// ---- Interest.

float VideoMakerModa::getInterestSpecific() {
    const auto base = float(Balance().moda_video_type_interest_base->Value);
    const auto ofKind = [&] {
        // clang-format off
        switch (videoType) {
            case VideoType::Outfit: return base + InterestOfOutfit();
            case VideoType::TotalColorLook: return base + InterestOfColours();
            case VideoType::Haul: return base + InterestOfHaul();
            case VideoType::DoItYourself: return base + InterestOfOwnWork();
            case VideoType::BrandInfluencer: return base + InterestOfBrand();
            case VideoType::ModaShow: return InterestOfShow();
            case VideoType::TalkAboutModa: return InterestOfTalk();
            default: return VideoRules::InterestOfUnknown(videoType, base);
        }
        // clang-format on
    };
    const float plain = ofKind();
    const float interest = std::max(0.f, modaSet ? WithVariety(plain) : plain);
    platform::LogInfo(platform::NameOf(videoType), ": getInterestSpecific finale => ", interest);
    return interest;
}

float VideoMakerModa::InterestOfOutfit() const {
    const std::int64_t heat = (data->Starting_trending_1 + data->Starting_trending_2) / 2;
    return float(heat * Balance().moda_video_type_interest_outfit->Value / 100);
}

float VideoMakerModa::InterestOfColours() {
    if (!modaSet) return 0;
    constexpr auto why = Reason::VideoTypeAdecuationTotalColorLookNumColors;
    const std::string one = ClothDAO::GetColor(modaSet->Id_color1)->Name,
                      other = ClothDAO::GetColor(modaSet->Id_color2)->Name;
    constexpr std::string_view black = "color_black_hex", white = "color_white_hex";
    if (other == "color_none") {
        Judge("moda_comment_video_TotalColorLook_single_0", 2, {ClothDAO::GetColorName(one)}, why);
        return 0;
    }
    // Any shade of black counts as black, and any shade of white as white.
    const auto are = [&](std::string_view first, std::string_view second) {
        return ModaLibraryDAO::AreColorsFromSameFamily(one, first) &&
               ModaLibraryDAO::AreColorsFromSameFamily(other, second);
    };
    const bool isClassic = are(black, white) || are(white, black);
    Judge(isClassic ? "moda_comment_video_TotalColorLook_good_bw_0"
                    : "moda_comment_video_TotalColorLook_good_0",
          2, {ClothDAO::GetColorName(one), ClothDAO::GetColorName(other)}, why);
    return isClassic ? float(Balance().moda_video_type_interest_total_look->Value) : 0;
}

float VideoMakerModa::InterestOfHaul() {
    const int garments = ModaLibraryDAO::GetNumClothsFromSet(modaSet);
    const auto judge = [this](const char* key, int karma) {
        Judge(key, karma, {GetVideoTypeName(videoType)}, Reason::VideoTypeAdecuationHaulSeason);
    };
    if (garments >= Balance().moda_video_type_haul_high->Value) {
        judge("_moda_comment_video_Haull_good_0", 2);
        return float(Balance().moda_video_type_interest_haul_good->Value);
    }
    if (garments >= Balance().moda_video_type_haul_medium->Value) {
        judge("_moda_comment_video_Haul_regular_0", -1);
        return float(Balance().moda_video_type_interest_haul_regular->Value);
    }
    judge("_moda_comment_video_Haul_bad_0", -1);
    return 0;
}

float VideoMakerModa::InterestOfOwnWork() {
    const int dyed = ModaLibraryDAO::GetModifiedClothsFromSet(modaSet);
    Judge(dyed < 1 ? "moda_comment_video_DoItYourself_bad_0" : "moda_comment_video_DoItYourselfi_good_0",
          dyed < 1 ? -1 : 2, {GetVideoTypeName(videoType)},
          Reason::VideoTypeAdecuationDoItYourselfModification);
    return float(std::min(dyed * Balance().moda_video_type_interest_diy->Value,
                          Balance().moda_video_type_interest_diy_max->Value));
}

// A brand and its company have the same id, so `GetCompanyName` takes the brand's.
float VideoMakerModa::InterestOfBrand() {
    int clothes = 0;
    const auto brand = ModaLibraryDAO::GetEndorsedBrandFromSet(modaSet, clothes);
    Judge(brand ? "moda_comment_video_BrandInfluencer_good_0" : "moda_comment_video_BrandInfluencer_bad_0",
          brand ? 2 : -1,
          {Join(clothes), brand ? CompanyDAO::GetCompanyName(std::int64_t(brand->Id)) : std::string()},
          Reason::VideoTypeAdecuationBrandInfluencer);
    return brand ? float(std::min(clothes * Balance().moda_video_type_interest_brand->Value,
                                  Balance().moda_video_type_interest_brand_max->Value))
                 : 0;
}

float VideoMakerModa::InterestOfShow() {
    static constexpr std::string_view marks[] = {"bad", "regular", "good", "perfect"};
    const auto score = std::int64_t(data->Live_interest);  // percent
    const int mark = ModaCatwalkDAO::GetCommentResult(score);
    Judge(Join("moda_comment_video_ModaShow_", marks[mark >= 0 && mark <= 3 ? mark : 0], "_0"), 2,
          {GetVideoTypeName(videoType), Join(score),
           LocaleManager::getLiteral("_ui_moda_minigame_results_tittle")},
          Reason::VideoTypeAdecuationModaShow);
    return float(ModaCatwalkDAO::GetInterestResult(score));
}

static bool IsInLoveWith(const VidstarController* guest) {
    return guest && std::ranges::any_of(FriendData::FindPartners(), [guest](const DAO::Friend_data* partner) {
               return partner->Vidstar == guest->GetID();
           });
}

// The more famous the guest is compared with the player, the higher the interest. If the two are a couple, a
// talent can raise it further.
float VideoMakerModa::InterestOfTalk() {
    constexpr int base = 30;
    const int ahead = VideoRules::PlacesAhead(collaborator.Get());
    Judge(ahead <= -10 ? "moda_comment_video_TalkAboutModa_bad_0"
          : ahead <= 2 ? "moda_comment_video_TalkAboutModa_regular_0"
                       : "moda_comment_video_TalkAboutModa_good_0",
          ahead <= -10 ? -1
          : ahead <= 2 ? 1
                       : 2,
          {collaborator ? collaborator->name() : std::string(), Join(std::abs(ahead))},
          Reason::VideoTypeAdecuationTalkAboutModa);
    const float interest = float(base + VideoRules::BonusOfGuest(ahead));
    return interest * (IsInLoveWith(collaborator.Get()) ? TalentFactor(VideoRules::Talent::Couple) : 1);
}

// Returns how many videos in a row show the outfit in a new way, with this one as the last. It is 0 if there
// is an earlier video of the same kind with the same backdrop.
std::int64_t VideoMakerModa::NewWaysInARow() const {
    const auto earlier = ChannelDAO::GetVideosDone(data->Id_channel, modaSet->Id, videoType);
    const bool isSame = std::ranges::any_of(earlier, [this](const DAO::Video* video) {
        return video != &*data && video->Extra_id2 == data->Extra_id2;
    });
    return isSame ? 0 : DAO::SavedNumber(KeyOfNewWays()) + 1;
}
std::string VideoMakerModa::KeyOfNewWays() const {
    return Join("video_moda_combo_", std::int64_t(modaSet->Id));
}

// Counts the video only now, because it can be thrown away until it is published.
void VideoMakerModa::finishPublish(float current_time) {
    if (modaSet) DAO::SaveNumber(KeyOfNewWays(), NewWaysInARow());
    VideoMaker::finishPublish(current_time);
}

// Each video in a row that shows the outfit in a new way adds more interest than the one before. A
// talent raises this bonus.
float VideoMakerModa::WithVariety(float interest) {
    const bool wasShown = ChannelDAO::GetNumberVideosDone(data->Id_channel, modaSet->Id, videoType) >= 1;
    const std::int64_t inARow = NewWaysInARow();
    const bool isSame = inARow == 0;
    GenerateVideoModaGeneralComments(GetVideoTypeName(videoType), int(inARow), wasShown, isSame);

    if (wasShown) interest += float(Balance().moda_video_type_interest_repeat->Value);
    if (isSame) return interest + float(Balance().moda_video_type_interest_repeat_atrezzo->Value);
    return interest +
           GetTrendingModifierByTalent() * float(Balance().moda_video_type_common_combo_add->Value * inARow);
}

// ---- Comments.

void VideoMakerModa::GenerateVideoModaGeneralComments(const std::string& videoTypeName, int videoCombo,
                                                      bool videoTypeRepeated, bool attrezoRepeated) {
    static constexpr struct {
        const char* key;
        int karma;
    } fits[] = {{"bad", -1}, {"regular", 1}, {"good", 1}, {"perfect", 2}, {"perfect", 2}};
    const std::string backdrop = atrezzo ? ModaShopDAO::GetProductName(atrezzo->Product) : std::string();
    if (const std::int64_t fit = BackdropFit(); fit > 0 && fit <= 5)
        Judge(Join("moda_comment_atrezzo_", fits[fit - 1].key, "_0"), fits[fit - 1].karma,
              {ModaLibraryDAO::GetStyleName(MainStyle()), backdrop}, Reason::VideoTypeAdecuationAtrezzo);
    const Words known{videoTypeName, backdrop};
    if (attrezoRepeated)
        Judge("moda_comment_repeat_all_0", -1, known, Reason::VideoTypeAdecuationVideoDuplicated);
    if (videoTypeRepeated)
        Judge("moda_comment_repeat_set_0", -1, known, Reason::VideoTypeAdecuationVideoDuplicated);
    if (videoCombo >= 2) Judge("moda_comment_combo_0", 2, known, Reason::VideoTypeAdecuationVideoMixed);
}

static std::int64_t TrendIn(const DAO::Moda_seasons_data& month, ModaSeason season) {
    // clang-format off
    switch (season) {
        case ModaSeason::Winter: return month.Winter_trend;
        case ModaSeason::MidSeason: return month.Midseason_trend;
        case ModaSeason::Summer: return month.Summer_trend;
        default: return 0;
    }
    // clang-format on
}

void VideoMakerModa::generateSpecificComments() {
    if (videoType == VideoType::ModaShow || !modaSet) return;
    const auto month = ModaLibraryDAO::GetSeasonData();
    if (!month) return platform::LogError("No current season can be found in gamedata");
    JudgeSeason(TrendIn(*month, ModaSeason(int(modaSet->Id_season1))),
                ModaLibraryDAO::GetSeasonInSentence(*month));
    if (const int clothes = ModaLibraryDAO::GetNumClothsFromSet(modaSet); clothes <= 1)
        Judge("moda_comment_set_number_0", -1, {GetVideoTypeName(videoType), Join(clothes)},
              Reason::ModaSetNumCloths);
    JudgeMakeUp();
    JudgeStyles();
    JudgeColours();
}

void VideoMakerModa::JudgeSeason(std::int64_t trend, const std::string& name) {
    const bool isGood = trend >= Balance().moda_video_season_good->Value;
    const bool isRegular = !isGood && trend >= Balance().moda_video_season_regular->Value;
    Judge(isGood      ? "moda_comment_video_season_good_0"
          : isRegular ? "moda_comment_video_season_regular_0"
                      : "moda_comment_video_season_bad_0",
          isGood      ? 2
          : isRegular ? 1
                      : -1,
          {name}, Reason::ModaSetSeason);
}

void VideoMakerModa::JudgeMakeUp() {
    const auto makeup = ModaLibraryDAO::GetMakeupAdequation(modaSet->Id_makeup);
    if (!makeup) return;
    const std::string_view style = platform::NameOf(MainStyle());
    const bool suits = makeup->Style_1 == style || makeup->Style_2 == style || makeup->Style_3 == style;
    Judge(suits ? "moda_comment_makeup_good_0" : "moda_comment_makeup_bad_0", suits ? 1 : -1,
          {ModaLibraryDAO::GetStyleName(MainStyle()), LocaleManager::getLiteral(makeup->Makeup)},
          Reason::ModaSetMakeup);
}

static int KarmaOf(std::string_view adequation) {  // 0: viewers write no comment
    return adequation == "good" ? 2 : adequation == "regular" ? 1 : adequation == "bad" ? -1 : 0;
}

void VideoMakerModa::JudgeStyles() {
    const auto second = ModaStyle(int(modaSet->Id_style2));
    const auto pair = ModaLibraryDAO::GetStyleAdequation(MainStyle(), second);
    if (!pair) return;
    Words names{ModaLibraryDAO::GetStyleName(MainStyle()), ModaLibraryDAO::GetStyleName(second)};
    if (modaSet->Num_used_styles < 3) {
        const std::string_view stem =
            second == ModaStyle::None ? "moda_comment_style_1_" : "moda_comment_style_2_";
        if (const int karma = KarmaOf(pair->Adequation))
            Judge(Join(stem, pair->Adequation, "_0"), karma, names, Reason::ModaSetStyles);
    } else if (pair->Adequation == "bad") {
        names.third = Join(modaSet->Num_used_styles);
        Judge("moda_comment_style_3_0", -2, names, Reason::ModaSetStyles);
    }
}

void VideoMakerModa::JudgeColours() {
    if (modaSet->Id_color1 < 1 || modaSet->Id_color2 < 1) return;
    const auto one = ClothDAO::GetColor(modaSet->Id_color1), other = ClothDAO::GetColor(modaSet->Id_color2);
    const auto pair = ModaLibraryDAO::GetcolorAdequation(*one, *other);
    if (const int karma = pair ? KarmaOf(pair->Adequation) : 0)
        Judge(Join("moda_comment_color_", pair->Adequation, "_0"), karma,
              {ClothDAO::GetColorName(one->Name), ClothDAO::GetColorName(other->Name)},
              Reason::ModaSetColors);
}
