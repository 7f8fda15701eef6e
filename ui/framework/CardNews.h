// The present of cards that the first new level brings.
#pragma once
#include "simulation/video/cards/CardsDAO.h"

CardsDAO::Cards CardPresent();  // some of what is left in it
void UnwrapCardPresent();
void GiveCardPresent();  // at the level that brings it
// A notification that unwraps it, while something is left in it.
void TellOfCardPresent();
void RemindOfCardPresent();  // in each scene, until it is unwrapped
