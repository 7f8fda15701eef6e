// What two characters talk about.
#pragma once
#include "platform/core/Enum.h"

ENUM(ETalkSubject, int, None, Game, Platform, Channel, GamePresentation, BlackMarket, BlackMarketConsole,
     BlackMarketGame, Multiplayer, Song, Instrument, Duet, FreeSong, CocinandoCon, FreeReceta, GamingChannel,
     MusicChannel, CookingChannel, FashionChannel, Courses, Fame, Party, People, Dating, Money, Movies, Arrou,
     Yatch, NPCEventStory, TalkAboutModa)
