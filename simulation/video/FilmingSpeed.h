// Time runs no faster than normal when the player begins to film.
#pragma once

namespace FilmingSpeed {
void Begin();
}
