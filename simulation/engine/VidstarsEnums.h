// Kinds that several areas share: entries of the agenda, posts on the wall, effects that fly to the HUD.
#pragma once
#include "platform/core/Enum.h"

ENUM(AgendaDAORowType, int, mision, evento, release_game, release_platform, exam, delivery, wedding, aviso,
     release_moda)
ENUM(Socialmedia_Type, int, brand, influencer, fan, own, Unknown, all, friends, network)
ENUM(FXType, int, xp, money, publish, content, exposure, violet, blue, orange, brown, green, views, subs,
     carisma)

namespace VidstarsEnums {
using ::AgendaDAORowType;
using ::FXType;
using ::Socialmedia_Type;
}  // namespace VidstarsEnums
