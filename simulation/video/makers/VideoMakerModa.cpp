// FashionInterest.cpp says what viewers think of the clothes.
#include "simulation/video/makers/VideoMakerModa.h"

#include "data/DAOExcel.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Gaming_genre.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Video.h"
#include "platform/core/Random.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaStyle.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoRules.h"

using DAO::DAOExcel;
using VideoRules::TalentFactor;

static std::int64_t OutfitHeatPercent() {
    return DAOExcel::Game_balance->videomaker_trending_moda_mult->Value;
}

// Both the outfit and the backdrop may be null. The number 0 then stands for none, and
// LoadSpecific passes over it.
VideoMakerModa::VideoMakerModa(VideoType type, std::int64_t idChannel, std::int64_t idVidstar,
                               DAO::Moda_set* modaSet, const DAO::Moda_shop_data* atrezzo)
    : VideoMaker(type, idChannel, idVidstar), modaSet(modaSet), atrezzo(atrezzo) {
    channelType = ChannelType::Moda;
    data->Extra_id = modaSet ? std::int64_t(modaSet->Id) : 0;
    data->Extra_id2 = atrezzo ? std::int64_t(atrezzo->Id) : 0;
    VideoMakerModa::loadTarget();
}
// Sets neither the extra numbers nor the targets: without an outfit there is no style to take an
// audience from.
VideoMakerModa::VideoMakerModa(VideoType type, std::int64_t idChannel, std::int64_t idVidstar)
    : VideoMaker(type, idChannel, idVidstar) {
    channelType = ChannelType::Moda;
}

bool VideoMakerModa::HasSubject() const {
    // A show on the catwalk is a subject in itself, so it needs no outfit.
    return modaSet || videoType == VideoType::ModaShow;
}
void VideoMakerModa::LoadSpecific() {
    if (data->Extra_id > 0) modaSet = ModaLibraryDAO::GetModaSetForId(data->Extra_id);
    if (data->Extra_id2 > 0) atrezzo = ModaLibraryDAO::GetAtrezzo(data->Extra_id2);
}

// Reads the outfit without a test, so callers check modaSet first, as BackdropFit and
// getItemIconSpecific do.
ModaStyle VideoMakerModa::MainStyle() const {
    return ModaStyle(int(modaSet->Id_style1));
}
std::int64_t VideoMakerModa::BackdropFit() const {
    return modaSet && atrezzo ? ModaLibraryDAO::GetStyleAtrezzoAdecuation(MainStyle(), atrezzo->Product) : 0;
}
VideoMaker::Sprite VideoMakerModa::getItemIconSpecific() {
    return modaSet ? ModaLibraryDAO::GetStyleIcon(MainStyle()) : nullptr;
}

// The audience of each style is stored in the table of genres, under the style's number.
void VideoMakerModa::loadTarget() {
    const auto fans = modaSet ? DAOExcel::Gaming_genre->getByid(modaSet->Id_style1) : nullptr;
    // Without an outfit, or without a row for its style, the targets stay as they were.
    if (fans) VideoRules::SetTarget(*data, *fans);
}

// ---- How popular the outfit is, and how well the backdrop suits it.

void VideoMakerModa::loadBaseTrending(float) {
    // The clamp is needed because the random part of the backdrop's heat can take it below zero: a
    // fit of 0 with a draw of -5 would start at a negative trend.
    const auto begin = [](float heat) {
        return std::clamp<std::int64_t>(VideoRules::StartingTrend(heat, OutfitHeatPercent()), 0, 100);
    };
    // A show gets a plain 100, untouched by the percentage. For an outfit, the current trend is
    // averaged with its worth, where a Valoracion of 0 counts as 30 and 5 as 100. A trend of 60
    // and a Valoracion of 3 give (60 + 42 + 30) * .5 = 66 before the percentage.
    data->Starting_trending_1 =
        videoType == VideoType::ModaShow ? 100
        : modaSet
            ? begin((ModaLibraryDAO::GetCurrentTrending(*modaSet) + modaSet->Valoracion * 20 * .7f + 30) *
                    .5f)
            : begin(100);
    // A fit of 4 gives 80, moved by at most 5 either way. If the outfit or the backdrop is
    // missing, the fit is 0 and only the random part is left.
    data->Starting_trending_2 =
        begin(videoType == VideoType::ModaShow
                  ? 100
                  : float(BackdropFit() * 20 + platform::Random::Shared().Range(-5, 5)));
}

float VideoMakerModa::loadSpecificTrending(float) {
    const float heat = modaSet ? ModaLibraryDAO::GetCurrentTrending(*modaSet) : 100;
    // At zero interest 30 percent of the heat remains: an outfit at 80 gives 24 when the
    // percentage is 100.
    return heat * (data->Interest / 100 * .7f + .3f) * float(OutfitHeatPercent()) / 100;
}

// Makes the outfit more popular: by one point for a million views.
void VideoMakerModa::RetroAlimentarTrending() {
    if (!modaSet) return;
    const float millions = float(data->Views) / 1'000'000;
    modaSet->Trending_date_change += millions;
    // Only the current trend is held within 0 to 100; the sum in the line above grows freely.
    modaSet->Trending_current = std::clamp(modaSet->Trending_current + millions, 0.f, 100.f);
}

// ---- Talents.

float VideoMakerModa::GetTrendingModifierByTalent() {
    return TalentFactor(VideoRules::Talent::Combo);
}
float VideoMakerModa::CalculeTalentSubsModifier() {
    return TalentFactor(KindOf(videoType).moreFans);
}
float VideoMakerModa::CalculeChannelSubsModifier() {
    return float(DAOExcel::Game_balance->videomaker_subs_moda_mult->Value) / 100;
}
float VideoMakerModa::CalculeTalentLikeModifier() {
    using enum ModaStyle;
    if (!modaSet) return 1;
    // Either of the outfit's two styles is enough, and a match on both still counts once.
    const auto isOneOf = [this](std::initializer_list<ModaStyle> styles) {
        return std::ranges::any_of(styles, [this](ModaStyle style) {
            return modaSet->Id_style1 == int(style) || modaSet->Id_style2 == int(style);
        });
    };
    float factor = 1;
    if (isOneOf({Basic, Formal, Sporty})) factor = TalentFactor(VideoRules::Talent::Mainstream);
    // Added rather than assigned, so an outfit that mixes both groups profits from both talents.
    // Formal with Rock, a Mainstream factor of 1.1 and a Poser value of 10 give 1.1 + .1 = 1.2.
    if (isOneOf({Boho, Rock, Psychodelic}))
        factor += VideoRules::TalentValue(VideoRules::Talent::Poser) / 100;
    return factor;
}
