// The texts of assets/texts/*.tsv, by key. A file is a table: the first line names its columns, "key" and one
// for each language ("english", or a code as "de"); each further line is one text.
#pragma once
#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

class TextTable {
public:
    struct Language {
        std::string code, name;
    };
    // Adds a language over what is there. False if no file has it; then nothing changes.
    bool Add(std::string_view code);
    void Clear() { texts_.clear(); }
    static std::vector<Language> Languages();  // with their own names
    static std::string Cell(std::string_view key, std::string_view code);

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
    std::unordered_map<std::string, std::string, Hash, std::equal_to<>> texts_;
};
