// Where somebody stands, or is about to, nobody else should stop.
#pragma once
#include "platform/core/Math.h"

class PlayerStateManager;

bool HasElbowRoom(const PlayerStateManager& who, platform::vec3 place);
bool HasElbowRoomBeside(const PlayerStateManager& partner, const PlayerStateManager& who,
                        platform::vec3 place);
bool IsFreeOfPeople(platform::vec3 place);
bool CanAppearAt(const PlayerStateManager& who, platform::vec3 place);   // nobody passes there, either
bool IsInFullView(const PlayerStateManager& who, platform::vec3 place);  // nobody stands before or behind it
