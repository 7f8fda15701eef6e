// For who waits at a thing until the player has chosen on its screen. That screen can stay away: another one
// was opening just then, or it was closed before it was there.
#pragma once
#include "services/interface/Ui.h"

inline bool NoScreenComes() {  // the clock is held from the moment that one is asked for
    return Ui::canResumeTime() && !Ui::IsThereScreenVisible();
}
