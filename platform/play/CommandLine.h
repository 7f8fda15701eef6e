// What stands behind the program's name when it is started.
#pragma once
#include <cstdint>
#include <optional>
#include <span>
#include <string>

#include "platform/core/Files.h"
#include "platform/core/Math.h"

namespace platform {

struct CommandLine {
    bool headless = false;  // no window, fixed time steps, as fast as the machine goes
    bool times = false;
    bool neverReload = false;
    bool help = false;
    bool version = false;
    std::string scene;     // instead of the first one
    std::string language;  // as if the computer spoke it; automatic runs are English without it
    Path script, shots = ".", data, hear;
    std::optional<std::uint64_t> seed;
    ivec2 size{0};  // 0 is the player's own choice

    static CommandLine Read(std::span<char*> arguments);  // throws std::invalid_argument with a sentence
    static std::string Help(std::string_view program);
};

}  // namespace platform
