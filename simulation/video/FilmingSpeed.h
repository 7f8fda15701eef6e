// Time runs at its normal speed while the player films, and afterwards as fast as before.
#pragma once

namespace FilmingSpeed {
void Begin();
void End();
}  // namespace FilmingSpeed
