// Opens every screen of the game, takes its picture and walks through it with the gamepad:
//     screen-tour [--shots DIR] [SCREEN ...]
#include <vector>

#include "platform/core/Log.h"
#include "platform/play/CommandLine.h"
#include "platform/play/MainLoop.h"
#include "services/startup/Services.h"
#include "tests/screens/ScreenTour.h"

using namespace platform;

int main(int argc, char** argv) {
    std::vector<char*> options;
    std::vector<EPopup> screens;
    for (int i = 1; i < argc; ++i)
        if (const auto screen = FromName<EPopup>(argv[i]))
            screens.push_back(*screen);
        else
            options.push_back(argv[i]);
    try {
        CommandLine line = CommandLine::Read(options);
        line.headless = true;
        return RunGame({.product = "Home On Air",
                        .company = "Harbor Light",
                        .version = GAME_VERSION,
                        .firstScene = "start",
                        .prepare = MakeServices},
                       line, [&] { return std::make_unique<ScreenTour>(screens, line.shots); });
    } catch (const std::exception& problem) {
        return LogError(problem.what()), 2;
    }
}
