// Who may stand in the fashion corner. The player always may; whoever was there makes room.
#pragma once
#include "platform/core/Ref.h"

class ObjectsLoaderModa_StartAction;
class PlayerStateManager;

namespace FashionSeat {

bool Take(PlayerStateManager& character, ObjectsLoaderModa_StartAction& seat);  // false: it has gone away
void GiveBack(const PlayerStateManager& character, const platform::Ref<ObjectsLoaderModa_StartAction>& seat);

}  // namespace FashionSeat
