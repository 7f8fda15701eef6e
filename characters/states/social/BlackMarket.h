// Sellers at events. The first talk sets a small task (EventMiniGameController); when it is done, the player
// may buy what no shop has.
#pragma once
#include "characters/machine/ETalkSubject.h"

class PlayerStateManager;

namespace BlackMarket {

// `subject`: BlackMarket for clothes and decoration, BlackMarketConsole, or BlackMarketGame.
void TalkTo(PlayerStateManager& seller, ETalkSubject subject);

}  // namespace BlackMarket
