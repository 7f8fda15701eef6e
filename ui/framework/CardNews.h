// The presents of cards that some levels bring. Several can wait at once.
#pragma once
#include "simulation/video/cards/CardsDAO.h"

CardsDAO::Cards CardPresent();  // some cards of the first of them
void UnwrapCardPresent();
void GiveCardPresent();  // if the new level brings one
// A notification that unwraps them, while something is left in one.
void TellOfCardPresent();
void RemindOfCardPresent();  // in each scene, until all are unwrapped
