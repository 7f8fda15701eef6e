// What keeps people from subscribing to a channel for one of its videos, however good that is.
#pragma once
#include "platform/core/Enum.h"

class VideoMaker;

// Its kind isn't wanted now, what it is about has gone cold, or the instrument, tools, console or backdrop
// spoil it; or the channel has shown the same before, or a vlog only just now. The mood of the fans never
// weighs as much.
ENUM(Drawback, int, None, Kind, Subject, Means, Repeat, Vlog)

// The channel has shown the same before, and people would rather see something else.
bool IsRepeat(const VideoMaker& video);

Drawback DrawbackOf(VideoMaker& video);  // the worst one of a video that is ready; None if it costs little
