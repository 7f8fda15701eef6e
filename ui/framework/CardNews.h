// The present of cards that the first new level brings.
#pragma once

// A notification that unwraps it, while something is left in it.
void TellOfCardPresent();
void RemindOfCardPresent();  // in each scene, until it is unwrapped
