// Getting on with people.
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

std::string NameOf(const PlayerStateManager& character);  // as one clicks it

// What somebody would like to hear or get from the player just now, the best first.
std::vector<std::string> Kindness(const VidstarController& person);

// In the team, now or as soon as they are friends. Who has a channel knows how videos are made; others only
// do when the team is needed now.
bool CouldHelp(const VidstarController& person);

// Whoever is asked too early likes one less, so the less familiar are only called.
bool ComesGladly(const DAO::Friend_data& friendship);
platform::Routine Call(const DAO::Friend_data* friendship);

bool IsAlone();  // a musician, too, wants somebody to come home to

}  // namespace People
