// The game's main loop, one page to read: RunFrame() in MainLoop.cpp is the order of everything.
//     int main(int argc, char** argv) { return platform::RunGame({"Home On Air", ...}, argc, argv); }
#pragma once
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "platform/core/Routine.h"

namespace platform {

class AutomaticPlayer;
struct CommandLine;

struct GameInfo {
    std::string product;
    std::string company;
    std::string version;
    std::string firstScene;       // under assets/scenes/
    std::string icon;             // of the window: a picture
    void (*prepare)() = nullptr;  // makes what outlives all scenes, just before the first one
    std::string (*prepareGame)(const std::vector<std::string>&) = nullptr;  // for "game" in scripts
    Routine (*reloadGame)() = nullptr;                                      // for "reload"
};

// Gives the exit code: 0, or 1 if a scripted run failed or the game couldn't start, or 2 for a wrong command
// line.
int RunGame(const GameInfo& info, int argc, char** argv);
// For tests that bring a player of their own.
int RunGame(const GameInfo& info, const CommandLine& line,
            const std::function<std::unique_ptr<AutomaticPlayer>()>& makePlayer);

}  // namespace platform
