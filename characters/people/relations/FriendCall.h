// A friend calls with an idea: a chat, an evening out, or whether the two could be more than friends. They
// call once in some days, when the star has nothing to do and can do just that. What it costs is said before,
// and a no costs nothing.
//     if (FriendCall::IsWelcome(idea)) FriendCall::Ask(idea);
#pragma once
#include "simulation/stories/PlannedDay.h"

enum class EFriendActions : int;
struct NPCActionPack;

namespace DAO {
struct Friend_data;
}

namespace FriendCall {

inline constexpr PlannedDay next{"next_friend_call"};  // nobody calls before

bool IsWelcome(const NPCActionPack& idea);  // now
void Ask(const NPCActionPack& idea);
bool HasMuchToTell(const DAO::Friend_data& caller);  // enough for a chat
void AskAgain();                                     // what the player hasn't answered

}  // namespace FriendCall
