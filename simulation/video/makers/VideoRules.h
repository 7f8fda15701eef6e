// What the makers of all kinds of channel ask again and again.
#pragma once
#include <algorithm>
#include <cstdint>

#include "simulation/video/VideoType.h"
#include "simulation/video/makers/VideoComments.h"
#include "simulation/vidstar/TalentTree.h"

namespace DAO {
struct Gaming_genre;
struct Video;
}  // namespace DAO
class VidstarController;
struct VideoKind;

namespace VideoRules {

using Talent = TalentTree::TalentType;
using Reason = VideoComments::CommentExtraInfoType;

bool HasTalent(Talent talent);
bool CanMake(const VideoKind& kind);  // has learnt how
bool CanMakeItself(const VideoKind& kind);
float TalentValue(Talent talent);   // in percent; 0 if it isn't learnt
float TalentFactor(Talent talent);  // 1 if it isn't learnt

// A channel's first four videos are forgiven for an unfamiliar instrument or tool.
bool IsPastBeginning(std::int64_t idChannel);

// Has the player noted a comment with this reason and karma? Shelves only mark what is known.
bool Knows(Reason reason, int karma);

inline float Clamp01(float value) {
    return std::clamp(value, 0.f, 1.f);
}
// Of a kind that its channel's getInterestSpecific has no case for; says so.
float InterestOfUnknown(VideoType type, float otherwise = 100);
// How people tire of one kind of video about one thing: from `fresh` by `wear` until there are `enough` of
// them, then from 35 down to 10.
float InterestAfter(int done, std::int64_t enough, float fresh, float wear);
// By how many places a guest is ahead of the player in the ranking. Who has no channel comes last.
int PlacesAhead(const VidstarController* guest);
int BonusOfGuest(int placesAhead);  // what a famous guest adds
// A heat of 0 to 100 as a video keeps it: whole, before and after the balance's percent.
std::int64_t StartingTrend(float heat, std::int64_t percent);

// A video is for those who like its genre.
void SetTarget(DAO::Video& video, const DAO::Gaming_genre& genre);

}  // namespace VideoRules
