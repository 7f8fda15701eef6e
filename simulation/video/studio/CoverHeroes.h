// Who is on the cover of a game: what its name speaks of, or else somebody who suits its genre.
// assets/CaratulaGen/heroes.txt says which words call whom.
#pragma once
#include <string>
#include <string_view>
#include <vector>

namespace GameHeroes {

// The hero, and a sidekick.
std::vector<std::string> Of(std::string_view name, int genre);

}  // namespace GameHeroes
