// Opens every screen of the game, takes its picture and walks through it with the gamepad:
//     screen-tour [--shots DIR] [SCREEN ...]
// or only those of one kind of channel: screen-tour Music
#include <vector>

#include "platform/core/Log.h"
#include "platform/play/CommandLine.h"
#include "platform/play/MainLoop.h"
#include "services/startup/Services.h"
#include "tests/screens/ScreenTour.h"

using namespace platform;

int main(int argc, char** argv) {
    std::vector<char*> options;
    std::vector<ScreenExample> screens;
    for (int i = 1; i < argc; ++i) {
        const auto screen = FromName<EPopup>(argv[i]);
        const auto channel = FromName<ChannelType>(argv[i]);
        if (!screen && !channel) options.push_back(argv[i]);
        for (const ScreenExample& one : EveryScreen())
            if (one.kind == screen || one.channel == channel) screens.push_back(one);
    }
    if (screens.empty()) screens = EveryScreen();
    try {
        CommandLine line = CommandLine::Read(options);
        line.headless = true;
        const bool takesPictures = std::ranges::count(options, std::string_view("--shots")) > 0;
        return RunGame(
            {.product = "Home On Air",
             .company = "Harbor Light",
             .version = GAME_VERSION,
             .firstScene = "start",
             .prepare = MakeServices},
            line, [&] { return std::make_unique<ScreenTour>(screens, takesPictures ? line.shots : Path()); });
    } catch (const std::exception& problem) {
        return LogError(problem.what()), 2;
    }
}
