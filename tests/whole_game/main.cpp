// Plays whole games:
//     whole-game KIND [--hours N] [--careless HOURS] [--watch HABIT] [--seed N] [--shots DIR] [--data DIR]
#include <vector>

#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/play/CommandLine.h"
#include "platform/play/MainLoop.h"
#include "services/startup/Services.h"
#include "simulation/channel/ChannelType.h"
#include "tests/whole_game/CarelessPlayer.h"
#include "tests/whole_game/WayOfLife.h"

using namespace platform;

int main(int argc, char** argv) {
    const auto type = argc > 1 ? FromName<ChannelType>(argv[1]) : std::nullopt;
    if (!type) return LogError("The first word should be Gaming, Music, Cocina or Moda"), 2;
    double hours = 14, careless = 0;
    std::string watched;
    std::vector<char*> others;
    for (int i = 2; i < argc; ++i)
        if (std::string_view(argv[i]) == "--hours" && i + 1 < argc)
            hours = ToNumber(argv[++i]).value_or(hours);
        else if (std::string_view(argv[i]) == "--careless" && i + 1 < argc)
            careless = ToNumber(argv[++i]).value_or(careless);
        else if (std::string_view(argv[i]) == "--watch" && i + 1 < argc)
            watched = argv[++i];
        else
            others.push_back(argv[i]);
    try {
        CommandLine line = CommandLine::Read(others);
        line.headless = true;
        return RunGame({.product = "Home On Air",
                        .company = "Harbor Light",
                        .version = GAME_VERSION,
                        .firstScene = "start",
                        .prepare = MakeServices},
                       line, [&]() -> std::unique_ptr<AutomaticPlayer> {
                           WayOfLife::Choose(*type, careless > 0 ? line.seed.value_or(1) : 0);
                           if (careless <= 0)
                               return std::make_unique<GoodPlayer>(*type, line.shots, hours, watched);
                           return std::make_unique<CarelessPlayer>(*type, line.shots, careless, hours,
                                                                   line.seed.value_or(1));
                       });
    } catch (const std::exception& problem) {
        return LogError(problem.what()), 2;
    }
}
