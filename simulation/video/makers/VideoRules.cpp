#include "simulation/video/makers/VideoRules.h"

#include "data/DAOExcel.h"
#include "data/tables/Gaming_genre.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/CommentHintType.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"

namespace VideoRules {

static const TalentTree* Talents() {
    return Engine::Get()->talentController->talentTree.get();
}

bool HasTalent(Talent talent) {
    return Talents() && Talents()->GetUnlockedValue(talent);
}
bool CanMake(const VideoKind& kind) {
    return kind.talent == Talent::Undefined || HasTalent(kind.talent);
}
bool CanMakeItself(const VideoKind& kind) {
    return HasTalent(Talent::Lazy) && !kind.isForTwo;
}
float TalentValue(Talent talent) {
    return HasTalent(talent) ? float(Talents()->getValue(talent)) : 0;
}
float TalentFactor(Talent talent) {
    return (TalentValue(talent) + 100) / 100;
}

bool IsPastBeginning(std::int64_t idChannel) {
    constexpr std::ptrdiff_t beginnersVideos = 4;
    return std::ranges::count_if(DAO::DAOExcel::Video->fill(), [idChannel](const DAO::Video* video) {
               return video->Id_channel == idChannel && video->Publish_date > 0;
           }) > beginnersVideos;
}

bool Knows(Reason reason, int karma) {
    return ChannelDAO::existsHint(int(reason), karma, int(CommentHintType::Video));
}

float InterestOfUnknown(VideoType type, float otherwise) {
    platform::LogError("getInterestSpecific has no case for ", platform::NameOf(type),
                       ": viewers don't know what to think of it");
    return otherwise;
}
float InterestAfter(int done, std::int64_t enough, float fresh, float wear) {
    if (done < enough) return fresh - wear * Clamp01(float(done) / float(enough));
    return 35 - 25 * Clamp01(float(done - enough) / 2);
}
int PlacesAhead(const VidstarController* guest) {
    constexpr int last = 99;
    const int place = guest ? VidstarDAO::GetRanking(*guest->data) : 0;
    return VidstarDAO::GetRanking(*Engine::Get()->vidstar->data) - (place > 0 ? place : last);
}
int BonusOfGuest(int placesAhead) {
    constexpr int bonus[] = {0, 10, 20, 25, 30, 30, 40, 50, 60, 70, 90};
    return bonus[std::clamp((placesAhead + 10) / 2, 0, 10)];
}
std::int64_t StartingTrend(float heat, std::int64_t percent) {
    return std::int64_t(heat) * percent / 100;
}
void SetTarget(DAO::Video& video, const DAO::Gaming_genre& genre) {
    video.Target_knowledge_entertainment = genre.Target_know_entertain;
    video.Target_serious_humour = genre.Target_serious_humor;
    video.Target_age = genre.Target_age;
    video.Target_sex = genre.Target_sex;
}

}  // namespace VideoRules
