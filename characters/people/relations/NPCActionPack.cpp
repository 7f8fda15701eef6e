#include "characters/people/relations/NPCActionPack.h"

#include "data/tables/Friend_data.h"
#include "data/tables/Vidstar.h"
#include "simulation/vidstar/VidstarDAO.h"

NPCActionPack::NPCActionPack(DAO::Friend_data& friendData, const DAO::Npc_proactive_actions& proactive)
    : vidstar(VidstarDAO::GetVidstar(friendData.Vidstar)), friendData(&friendData), proactive(&proactive) {}
