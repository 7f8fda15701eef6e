#include "platform/play/CommandLine.h"

#include "platform/core/Text.h"

namespace platform {
namespace {

[[noreturn]] void Refuse(const std::string& why) {
    throw std::invalid_argument(why);
}

ivec2 ReadSize(std::string_view text) {
    const auto parts = Split(text, 'x');
    const auto width = parts.size() == 2 ? ToWhole(parts[0]) : std::nullopt;
    const auto height = parts.size() == 2 ? ToWhole(parts[1]) : std::nullopt;
    if (!width || !height || *width < 64 || *height < 64 || *width > 16384 || *height > 16384)
        Refuse(Join("--size needs a width and a height like 1280x720, not \"", text, "\""));
    return {int(*width), int(*height)};
}

}  // namespace

CommandLine CommandLine::Read(std::span<char*> arguments) {
    CommandLine line;
    for (std::size_t i = 0; i < arguments.size(); ++i) {
        const std::string_view option = arguments[i];
        const auto value = [&] {
            if (i + 1 == arguments.size()) Refuse(Join(option, " needs something behind it"));
            return std::string_view(arguments[++i]);
        };
        if (option == "--headless")
            line.headless = true;
        else if (option == "--times")
            line.times = true;
        else if (option == "--never-reload")
            line.neverReload = true;
        else if (option == "--help" || option == "-h")
            line.help = true;
        else if (option == "--version")
            line.version = true;
        else if (option == "--scene")
            line.scene = value();
        else if (option == "--language")
            line.language = value();
        else if (option == "--script")
            line.script = value();
        else if (option == "--shots")
            line.shots = value();
        else if (option == "--hear")
            line.hear = value();
        else if (option == "--data")
            line.data = value();
        else if (option == "--size")
            line.size = ReadSize(value());
        else if (option == "--seed") {
            const std::string_view text = value();
            const auto seed = ToWhole(text);
            if (!seed) Refuse(Join("--seed needs a whole number, not \"", text, "\""));
            line.seed = std::uint64_t(*seed);
        } else
            Refuse(Join("There is no option \"", option, "\""));
    }
    if (line.headless && line.script.empty() && !line.help && !line.version)
        Refuse("--headless needs a --script: without a window only a script can play and quit");
    if (!line.hear.empty() && line.script.empty())
        Refuse("--hear needs a --script: only its runs are written down");
    return line;
}

std::string CommandLine::Help(std::string_view program) {
    return Join("Usage: ", program, " [options]\n", R"(
  --scene NAME     begin in this scene (a file in assets/scenes/)
  --size 1280x720  the size of the picture
  --language de    as on a German computer; scripts run as on an English one without it
  --data DIR       keep settings and saves there
  --seed N         the same chance in every run

  --script FILE    a script plays the game, with fixed time steps (see platform/play/README.md)
  --headless       without a window, as fast as the machine goes
  --shots DIR      where the script's pictures go
  --hear FILE      writes what a sound card would have got, as .wav
  --never-reload   pass over the script's "reload"
  --times          print how long frames took and how much was drawn

  --version, --help
)");
}

}  // namespace platform
