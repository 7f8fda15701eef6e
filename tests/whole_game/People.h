// How the automatic player treats people.
#pragma once
#include <string>
#include <vector>

#include "platform/core/Routine.h"

namespace DAO {
struct Friend_data;
}
class PlayerStateManager;
class VidstarController;

namespace People {

std::string NameOf(const PlayerStateManager& character);  // by which the person can be clicked

// The options of the round menu that the person likes now, the best first.
std::vector<std::string> Kindness(const VidstarController& person);

// Says if the person could join the team, now or after becoming a friend. People without a channel count only
// if a teammate is needed urgently.
bool CouldHelp(const VidstarController& person);

// Says if the person is sure to accept an invitation. A refusal would hurt the friendship.
bool ComesGladly(const DAO::Friend_data& friendship);
platform::Routine Call(const DAO::Friend_data* friendship);

bool IsAlone();  // a music star who has time for love, and isn't married yet

}  // namespace People
