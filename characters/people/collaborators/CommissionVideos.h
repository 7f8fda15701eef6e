// The video for a commission that the player has handed on to a teammate.
#pragma once

class Story;
class VideoMaker;
class VidstarController;

namespace CommissionVideos {

// It joins the videos in progress; the teammate's behaviour takes it from there.
void createAssignedStoryVideo(const Story& story, const VidstarController& maker);
bool HasWhatItNeeds(const VideoMaker& video);      // all is bought, and out of its box
bool IsWaitingForParcel(const VideoMaker& video);  // something of that kind stands in an unopened box

}  // namespace CommissionVideos
