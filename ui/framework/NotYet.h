// What the player asked for isn't in the game yet: a short notification says so.
// UIController does that for every screen without a template. Ask first only where something would have to be
// undone, like a flight of the camera:
//     if (NotYet::Refuses(EPopup::CollectionGames)) return;
#pragma once
#include "services/interface/EPopup.h"

namespace NotYet {

bool IsThere(EPopup screen);  // it has a template
void Tell();
bool Refuses(EPopup screen);  // it has no template, and the player was told

}  // namespace NotYet
