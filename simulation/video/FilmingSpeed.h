// Time runs no faster than normal when the player begins to film, or to play an arcade game.
#pragma once

namespace FilmingSpeed {
void Begin();
}
