// The move into the next house: what it costs, and how it begins.
#pragma once

namespace Moving {

float Price();  // from the house in which the player lives
bool Begin();   // and pay for it; false if the player can't

}  // namespace Moving
