// Who is on the cover of a game: what its name speaks of, or else somebody who suits its genre.
// assets/CaratulaGen/heroes.txt says which words call whom.
#pragma once
#include <memory>
#include <string_view>
#include <vector>

namespace platform {
class Picture;
}  // namespace platform

namespace GameHeroes {

std::vector<std::shared_ptr<platform::Picture>> Of(std::string_view name,
                                                   int genre);  // the hero, and a sidekick

}  // namespace GameHeroes
