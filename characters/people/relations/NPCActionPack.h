// What somebody would propose to the player.
#pragma once

namespace DAO {
struct Friend_data;
struct Npc_proactive_actions;
struct Vidstar;
}  // namespace DAO

struct NPCActionPack {
    NPCActionPack(DAO::Friend_data& friendData, const DAO::Npc_proactive_actions& proactive);

    DAO::Vidstar* vidstar = nullptr;
    DAO::Friend_data* friendData;
    const DAO::Npc_proactive_actions* proactive;
};
