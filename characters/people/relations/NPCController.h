// What others answer when the player asks something of them, and what they start by themselves.
#pragma once
#include <cstdint>
#include <memory>
#include <vector>

#include "characters/machine/ETalkSubject.h"
#include "characters/people/relations/NPCActionPack.h"
#include "simulation/people/EFriendActions.h"

class PlayerStateManager;
class TObject;
namespace DAO {
struct Friend_data;
struct Npc_proactive_actions;
struct Npc_response_action;
}  // namespace DAO

class NPCController {
public:
    void Init();
    void DailyUpdate();
    void HourlyUpdate();
    std::unique_ptr<NPCActionPack> GetRandomFriendData() const;
    bool WillAcceptAction(EFriendActions action, std::int64_t vidstarID);
    const DAO::Npc_response_action* FindAnswer(EFriendActions action) const;
    void PerformAction(PlayerStateManager* psm1, PlayerStateManager* psm2, EFriendActions action,
                       TObject* objeto, DAO::Friend_data* friendData, ETalkSubject talkSubject,
                       int talkAdequation);

    // Who would call today, and with which idea. See FriendCall.h.
    std::unique_ptr<NPCActionPack> pendingPack;
    std::vector<const DAO::Npc_proactive_actions*> proactivesALL;
    std::vector<const DAO::Npc_response_action*> actionsAll;

private:
    void ProposeVideo(PlayerStateManager& player, PlayerStateManager& other, ETalkSubject subject);
};
