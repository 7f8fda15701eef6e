// Whether somebody wants a video to be made. What others have chosen isn't held against its maker: not on the
// shelf, nor in its result, by viewers or in subscribers.
#pragma once
#include "platform/core/Enum.h"

class VideoMaker;
enum class VideoType : int;

// A goal of the week names a kind; requests and the guide say all. Numbers are saved.
ENUM(AskedFor, int, Nothing, Kind, Everything)

AskedFor WhatIsAskedFor(VideoType type);           // whatever it is about
AskedFor WhatIsAskedFor(const VideoMaker& video);  // now, or when it was sent

constexpr float goodInterest = 70;  // of a hundred: at least so much is wanted what somebody has asked for
