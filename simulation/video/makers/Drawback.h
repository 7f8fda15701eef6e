// What keeps people from subscribing to a channel for one of its videos, however good that is.
#pragma once
#include "platform/core/Enum.h"

class VideoMaker;

// Its kind isn't wanted now, what it is about has gone cold, or the instrument, tools, console or backdrop
// spoil it; or the channel has shown the same before, or hardly any vlogs. The mood of the fans never weighs
// as much.
ENUM(Drawback, int, None, Kind, Subject, Means, Repeat, Vlog)

Drawback DrawbackOf(VideoMaker& video);  // the worst one of a video that is ready; None if it costs little
