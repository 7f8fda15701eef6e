// The name that the game proposes for a video: what it is about, its kind, and which of these it is.
#pragma once
#include <string>

class VideoMaker;

// It names `featuringName` as a guest, or else the friend with whom the video is made.
std::string ProposeTitle(const VideoMaker& video, std::string featuringName = {});
