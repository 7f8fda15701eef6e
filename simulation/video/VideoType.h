// The kinds of videos. Each has a row in Video_type; the first three belong to every kind of channel.
#pragma once
#include "platform/core/Enum.h"

ENUM(VideoType, int, AllVideoTypes, Vlog, TAG, Interview, Gameplay, FirstImpressions, Review, Tutorial,
     Live_GamingWFriends, Proeza, Game_Unboxing, Cover, OriginalSong, Music_Lessons, VideoClip, Concert, Duet,
     ConsejoCulinario, Receta, Kyaraben, SpeedCook, MenuDegustacion, CocinandoCon, RepasandoTecnica,
     Restaurant, Outfit, TotalColorLook, Haul, DoItYourself, BrandInfluencer, ModaShow, TalkAboutModa)
