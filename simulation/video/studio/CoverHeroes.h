// Who is on the cover of a game or a song: what its name speaks of, and somebody who suits its genre.
// assets/CaratulaGen/heroes.txt says which words call whom; for songs, song_heroes.txt is asked first.
#pragma once
#include <string>
#include <string_view>
#include <vector>

namespace CoverHeroes {

// The hero, and for many names a sidekick.
std::vector<std::string> OfGame(std::string_view name, int genre);

// The hero, and a sidekick. If the name speaks of only one thing, somebody of the genre stands beside it.
std::vector<std::string> OfSong(std::string_view name, int genre);

}  // namespace CoverHeroes
