#include "simulation/video/studio/CoverHeroes.h"

#include <algorithm>
#include <map>
#include <sstream>

#include "platform/core/Files.h"
#include "platform/core/Text.h"
#include "simulation/video/studio/CoverDesign.h"

using namespace platform;

namespace {

constexpr std::size_t mostHeroes = 2;

using Heroes = std::vector<std::string>;
// The heroes for a word in a name, or for the number of a genre.
using Cast = std::map<std::string, Heroes>;

Cast ReadCast(const char* file) {
    Cast cast;
    std::istringstream lines(Files::Read(Files::Assets() / "CaratulaGen" / file).value_or(""));
    for (std::string line, hero; std::getline(lines, line);) {
        std::istringstream words(line);
        if (!(words >> hero) || hero.starts_with('#')) continue;
        cast[hero].push_back(hero);
        for (std::string word; words >> word;) cast[word].push_back(hero);
    }
    return cast;
}

const Cast& OfGames() {
    static const Cast cast = ReadCast("heroes.txt");
    return cast;
}
const Cast& OfSongs() {
    static const Cast cast = ReadCast("song_heroes.txt");
    return cast;
}

// Adds one of the heroes whom this word calls. Which one depends on the whole name, so that it never changes.
bool Call(Heroes& chosen, const Cast& cast, const std::string& word, std::string_view name) {
    const auto found = cast.find(word);
    if (found == cast.end()) return false;
    Heroes free = found->second;
    std::erase_if(free, [&](const std::string& hero) { return std::ranges::count(chosen, hero); });
    if (!free.empty()) chosen.push_back(free[CoverDesign::LuckOf(name) % free.size()]);
    return true;
}

// Asks each cast in turn for the heroes of a name's words.
Heroes HeroesOf(std::string_view name, std::initializer_list<const Cast*> casts) {
    Heroes chosen;
    std::istringstream words(Lower(name));
    for (std::string word; words >> word;) {
        if (std::isdigit(std::uint8_t(word.front()))) continue;  // the number of a sequel, not of a genre
        while (word.size() > 1 && std::string_view(",.!?").find(word.back()) != std::string_view::npos)
            word.pop_back();
        const std::string one = word.ends_with('s') ? word.substr(0, word.size() - 1) : word;
        for (const Cast* cast : casts)
            if (Call(chosen, *cast, word, name) || Call(chosen, *cast, one, name)) break;
    }
    chosen.resize(std::min(chosen.size(), mostHeroes));
    return chosen;
}

}  // namespace

Heroes CoverHeroes::OfGame(std::string_view name, int genre) {
    Heroes chosen = HeroesOf(name, {&OfGames()});
    if (chosen.empty()) Call(chosen, OfGames(), Join(genre), name);
    return chosen;
}

Heroes CoverHeroes::OfSong(std::string_view name, int genre) {
    Heroes chosen = HeroesOf(name, {&OfSongs(), &OfGames()});
    for (std::size_t i = chosen.size(); i < mostHeroes; ++i) Call(chosen, OfSongs(), Join(genre), name);
    return chosen;
}
