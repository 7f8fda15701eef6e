// The video for a commission that the player has handed on to a teammate.
#pragma once
#include "services/interface/Refusal.h"

namespace DAO {
struct Story;
}
class Story;
class VideoMaker;
class VidstarController;

namespace CommissionVideos {

// It joins the videos in progress; the teammate's behaviour takes it from there.
void createAssignedStoryVideo(const Story& story, const VidstarController& maker);
// A teammate gives the video its name and equipment when the player doesn't.
void SetUpAlone(VideoMaker& video, const VidstarController& maker);
void ChooseToolsAgain(VideoMaker& video);      // a better one may have taken the place of what was chosen
bool HasWhatItNeeds(const VideoMaker& video);  // all is bought, and out of its box
Refusal WhatIsMissing(const VideoMaker& video);
Refusal WhatToBuyFor(const DAO::Story& request);  // only its game, song, recipe or outfit is lent

}  // namespace CommissionVideos
