// The kinds of stories. Rows of Story_data name them.
#pragma once
#include "platform/core/Enum.h"

ENUM(EStoryType, int, MakeVideoGaming, EventPresentation, EventConsolePresentation, EventCinemaParty,
     MakeVideoOutside, MakeVideoMusic, ConcertTelonero, ConcertPublico, MakeVideoCocina,
     MakeVideoCocinaOutside, DesafioCocina, MakeVideoModa, EventModaStudio)
