/*
 * Works out the audience, starting trends and interest of vlogs, tag videos and interviews, which
 * have no product to take them from. The place, the fans' mood and the guest set the two starting
 * trends, and earlier videos of the same sort set the interest. The later trend is a number drawn
 * once per maker and scaled by the interest stored in the video's data, so that interest has to be
 * in place before loadSpecificTrending is called.
 */
#include "simulation/video/makers/VideoMakerGeneric.h"

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Company_data.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "services/startup/Escenario.h"
#include "services/utilities/MathFuncs.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/video/makers/VideoRules.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

namespace {

struct Appeal {
    float least, more;  // `more` is added in full if the fans' mood is at its best
};
// The two numbers of a place never add up to more than 100, which keeps the starting trend within
// range without another clamp. Casa3 with a status of 60 gives 20 + 50 * .6 = 50.
Appeal AppealOf(Escenario place) {
    using enum Escenario;
    // clang-format off
    switch (place) {
        case Casa2: return {10, 50};
        case Casa3: return {20, 50};
        case Casa4: return {30, 50};
        case Casa5: return {40, 50};
        case Casa6: return {50, 50};
        case cine: return {30, 30};
        case Feria1: case Photocall_Cine: case Conciertos1: return {50, 30};
        case Feria2: case Conciertos2: return {60, 30};
        case Feria3: case Photocall_Present: case Conciertos3: return {70, 30};
        case Presentacion: return {70, 20};
        case Disco: case Boda: return {30, 40};
        default: return {0, 50};
    }
    // clang-format on
}

// Three sorts of guest: a professional counts by ranking, a company's representative by the
// company's popularity, and others get 20, as does a missing guest or company. The top-ranked
// professional gets 100 - 2 = 98; from rank 40 on the floor of 20 holds.
std::int64_t AppealOf(const VidstarController* guest) {
    constexpr std::int64_t unknown = 20;
    if (!guest) return unknown;
    if (guest->data->Is_professional == 1)
        return std::max<std::int64_t>(100 - 2 * VidstarDAO::GetRanking(*guest->data), unknown);
    if (guest->data->Is_professional != 2) return unknown;
    const auto company = CompanyDAO::GetCompanyByRepresentant(guest->GetID());
    return company ? std::int64_t(company->Popularity) : unknown;
}

}  // namespace

VideoMakerGeneric::VideoMakerGeneric(VideoType type, std::int64_t idChannel, std::int64_t idVidstar)
    : VideoMaker(type, idChannel, idVidstar) {
    VideoMakerGeneric::loadTarget();
}

void VideoMakerGeneric::loadTarget() {
    // With no subject to attract a certain audience, the four targets are drawn separately, each
    // with the bounds 0 and 1.
    for (float* target : {&data->Target_knowledge_entertainment, &data->Target_serious_humour,
                          &data->Target_age, &data->Target_sex})
        *target = MathFuncs::NormalizedRandom(0.f, 1.f, 4);
}

void VideoMakerGeneric::loadBaseTrending(float) {
    // A tag video ignores its scene and starts from 25 to 75 wherever it is made.
    const Appeal appeal =
        videoType == VideoType::TAG ? Appeal{25, 50} : AppealOf(Escenario(int(data->Scene)));
    // The cast drops the fraction: Casa2 with a status of 45 gives 32.5, stored as 32.
    data->Starting_trending_1 =
        std::int64_t(appeal.least + appeal.more * VideoRules::Clamp01(float(channel->Status) / 100));
    data->Starting_trending_2 = videoType == VideoType::Interview ? AppealOf(collaborator.Get()) : 100;
}

float VideoMakerGeneric::loadSpecificTrending(float) {
    // Below zero means not yet drawn. The value is kept because a new draw at each call would make
    // the trend of the same video jump about.
    if (specific_trending < 0) specific_trending = MathFuncs::RandomRange(25.f, 75.f);
    // Even without interest half of the drawn number remains: 60 with an interest of 50 gives 60 *
    // .75 = 45.
    return specific_trending * (data->Interest / 100 * .5f + .5f);
}

float VideoMakerGeneric::CalculeChannelSubsModifier() {
    return float(DAO::DAOExcel::Game_balance->videomaker_subs_generic_mult->Value) / 100;
}

float VideoMakerGeneric::getInterestSpecific() {
    std::int64_t interest = 100;
    if (videoType == VideoType::Interview) {
        const std::int64_t before =
            ChannelDAO::GetNumberVideosSameInterviewed(videoType, data->Id_interviewed);
        // Falls by 30 for each earlier interview counted: 100, 70, 40, then 10, which the clamp at
        // the end raises to 20.
        interest = 100 - 30 * before;
        if (before > 0) videoComments->Remark("comment_interview_same_vidstar_", 1, -1);
    }
    // Interest grows with the number of vlogs, but each vlog of the last 30 days lowers it.
    if (videoType == VideoType::Vlog) {
        const std::int64_t all = ChannelDAO::GetNumberVideosByType(videoType),
                           lately = ChannelDAO::GetNumberVideosByTypeLastDays(videoType, 30);
        // Ten vlogs, two of them recent, give 50 - 20 = 30. The result can go below zero, as with
        // one vlog that is also recent (5 - 10), and the final clamp makes that 20.
        interest = 5 * all - 10 * lately;
        if (all <= 4) videoComments->Remark("comment_vlog_too_few_vlogs_", 1, -1);
        if (lately > 0) videoComments->Remark("comment_vlog_too_repetitive_", 1, -1);
    }
    // These two remarks go with all three kinds of video, and a status from 30 to 70 draws
    // neither.
    if (channel->Status > 70) videoComments->Remark("comment_good_subscribers_status_", 3, 1);
    if (channel->Status < 30) videoComments->Remark("comment_bad_subscribers_status_", 3, -1);
    return std::clamp(float(interest), 20.f, 100.f);
}
