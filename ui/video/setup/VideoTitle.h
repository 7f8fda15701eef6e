// The name that the game proposes for a video: what it is about, its kind, and which of these it is.
#pragma once
#include <string>

class VideoMaker;

std::string ProposeTitle(const VideoMaker& video);
