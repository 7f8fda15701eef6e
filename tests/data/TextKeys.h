// The keys of all texts under assets/texts.
#pragma once
#include <doctest/doctest.h>

#include <set>
#include <string>

#include "platform/core/Files.h"
#include "platform/core/Text.h"

// Holds checks of its own, so it has to be called from within a running test case.
inline std::set<std::string, std::less<>> TextKeys() {
    std::set<std::string, std::less<>> keys;
    for (const platform::Path& file : platform::Files::List(platform::Files::Assets() / "texts", ".tsv")) {
        const std::string text = platform::Files::Read(file).value_or("");
        for (const std::string_view line : platform::Split(text, '\n')) {
            // Without a tab the whole line becomes the key, and the size check below reports it,
            // as it does "ab" followed by a tab and nothing else.
            const std::string_view key = line.substr(0, line.find('\t'));
            if (key.empty() || key == "key") continue;
            CHECK_MESSAGE(keys.emplace(key).second, file.filename().string(), " has a second ", key);
            CHECK_MESSAGE(line.size() > key.size() + 1, key, " has no text");
        }
    }
    return keys;
}
