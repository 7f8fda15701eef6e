// The lines of a script that plays the game: README.md lists the commands.
#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Enum.h"
#include "platform/core/Files.h"

namespace platform {

struct Script {
    // clang-format off
    ENUM_IN_CLASS(Verb, int, click, hold, drop, move, finger, type, press, stick, steer, wait, until, gone, keep, meet, expect, focus, setting, set, scene, game, reload, slow, away, shot, view, include)
    // clang-format on

    struct Command {
        std::string file;
        int line = 0;
        Verb verb = Verb::wait;
        std::string name;  // of a thing, key, stick, scene or file
        std::string text;
        std::vector<std::string> words;  // all behind the verb
        float x = 0, y = 0;              // also seconds, in x
    };
    std::vector<Command> commands;  // those of included files in their place

    // Throws std::runtime_error with file, line and what is wrong, before anything is played.
    static Script Read(std::string_view text, std::string_view file);
    static Script ReadFile(const Path& file);
};

}  // namespace platform
