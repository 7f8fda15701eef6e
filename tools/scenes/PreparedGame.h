// A new game that begins further on, for scripts and tests:
//     game Music house=2 level=12 money=5000 subs=60000
// begins a music channel in the third house, with the story of that house told. What else can be set enters
// the list from any file:
//     static const PreparedGame::Setting ideas("ideas", [](Engine& engine, double value) { ... });
#pragma once
#include <functional>
#include <span>
#include <string>
#include <vector>

#include "platform/core/Enum.h"

class Engine;
class Game;

namespace PreparedGame {

// The words of a script's line, after "game". Makes the next house that is opened begin this game, and gives
// that house's scene. Throws, and says what is known, if a word isn't.
std::string Prepare(const std::vector<std::string>& words);

struct Setting {
    enum When { BeforeManagers, AfterManagers };  // those of the engine are set up from the rows
    Setting(std::string name, std::function<void(Engine&, double value)> apply, When when = AfterManagers,
            std::span<const platform::EnumMember> names = {});  // which may stand for the value
};

void OnceTheHouseIsReady(std::function<void(Game&)> act);  // for a setting that needs people or screens

}  // namespace PreparedGame
