// The texts of one language, by key. English stands in assets/texts/, every other language in a folder of its
// own there, such as de/. Each file is a table whose first line names the columns.
#pragma once
#include <string>
#include <string_view>
#include <unordered_map>
#include <utility>
#include <vector>

#include "platform/core/Files.h"

class TextTable {
public:
    explicit TextTable(platform::Path folder = {}) : folder_(std::move(folder)) {}  // none is assets/texts

    // Adds a language over what is there: English first. False if there is no such language.
    bool Add(std::string_view code);

    struct Language {
        std::string code, name, credits;
    };
    std::vector<Language> Languages() const;  // those that say how they are called

    const std::string* Find(std::string_view key) const;
    bool IsEmpty() const { return texts_.empty(); }
    template <class Change>
    void ForEach(Change change) {
        for (auto& [key, text] : texts_) change(key, text);
    }

private:
    struct Hash : std::hash<std::string_view> {
        using is_transparent = void;
    };
    platform::Path FolderOf(std::string_view code) const;

    platform::Path folder_;
    std::unordered_map<std::string, std::string, Hash, std::equal_to<>> texts_;
};
