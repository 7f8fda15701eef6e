#include "characters/people/relations/NPCActionPack.h"

#include "platform/core/Unbuilt.h"

NPCActionPack::NPCActionPack(DAO::Friend_data& friendData, const DAO::Npc_proactive_actions& proactive)
    : friendData(&friendData), proactive(&proactive) {
    UNBUILT;
}
