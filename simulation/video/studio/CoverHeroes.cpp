#include "simulation/video/studio/GameHeroes.h"

#include <algorithm>
#include <map>
#include <sstream>

#include "platform/core/Files.h"
#include "platform/core/Text.h"
#include "simulation/video/studio/CoverDesign.h"

using namespace platform;

namespace {

using Heroes = std::vector<std::string>;

// Reads which heroes suit the cover of a game: those for a word in its name, or for the number of its genre.
std::map<std::string, Heroes> ReadCast() {
    std::map<std::string, Heroes> cast;
    std::istringstream lines(Files::Read(Files::Assets() / "CaratulaGen/heroes.txt").value_or(""));
    for (std::string line, hero; std::getline(lines, line);) {
        std::istringstream words(line);
        if (!(words >> hero) || hero.starts_with('#')) continue;
        cast[hero].push_back(hero);
        for (std::string word; words >> word;) cast[word].push_back(hero);
    }
    return cast;
}

}  // namespace

Heroes GameHeroes::Of(std::string_view name, int genre) {
    static const std::map<std::string, Heroes> cast = ReadCast();
    Heroes chosen;
    const auto call = [&](const std::string& word) {
        const auto found = cast.find(word);
        if (found == cast.end()) return;
        Heroes free = found->second;
        std::erase_if(free, [&](const std::string& hero) { return std::ranges::count(chosen, hero); });
        if (!free.empty()) chosen.push_back(free[CoverDesign::LuckOf(name) % free.size()]);
    };
    std::istringstream words(Lower(name));
    for (std::string word; words >> word;) {
        if (std::isdigit(std::uint8_t(word.front()))) continue;  // the number of a sequel, not of a genre
        call(cast.contains(word) || !word.ends_with('s') ? word : word.substr(0, word.size() - 1));
    }
    if (chosen.empty()) call(Join(genre));
    chosen.resize(std::min<std::size_t>(chosen.size(), 2));
    return chosen;
}
