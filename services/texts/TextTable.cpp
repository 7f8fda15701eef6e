/*
 * Reads tab-separated files into one map from key to text. The first Add fills the empty map; a
 * later one lays its language over it, and a text that is empty or has other tags leaves the
 * earlier one in place. Languages reads only each folder's language.tsv and leaves the map alone.
 * Both go through ForEachLine, which finds the columns by their headings, so their order is free.
 */
#include "services/texts/TextTable.h"

#include <algorithm>

#include "platform/core/Log.h"
#include "services/texts/TextTags.h"

using namespace platform;

namespace {

constexpr std::string_view english = "en";

// Gives -1 if there is no such column. Only the headings are made lower case, so the name must be
// so already.
int ColumnOf(std::string_view name, const std::vector<std::string_view>& header) {
    const auto found = std::ranges::find_if(header, [&](std::string_view cell) {
        const std::string heading = Lower(Trim(cell));
        return heading == name || (name == english && heading == "english");
    });
    return found == header.end() ? -1 : int(found - header.begin());
}

// Calls `use` with the number, the key and the text of each line that has a key and a cell for the text.
template <class Use>
void ForEachLine(const Path& file, std::string_view code, Use use) {
    // A file that can't be read counts as empty and is passed over without a message. The cells
    // given to `use` are views into this string and must not be kept.
    const std::string content = Files::Read(file).value_or("");
    int number = 0, key = -1, text = -1;
    for (std::string_view rest = content; !rest.empty();) {
        std::string_view line = rest.substr(0, rest.find('\n'));
        // Steps over the line break as well; the last line may have none.
        rest.remove_prefix(std::min(rest.size(), line.size() + 1));
        if (line.ends_with('\r')) line.remove_suffix(1);
        const std::vector<std::string_view> cells = Split(line, '\t');
        // Skipped lines count too, so the number matches the line in the file.
        if (++number == 1) {
            key = ColumnOf("key", cells);
            text = ColumnOf(code, cells);
            if (key >= 0 && text >= 0) continue;
            LogError(file.string(), ":1: there must be a column \"key\" and one \"",
                     code == english ? "english" : code, "\"");
            return;
        }
        // With the key in column 0 and the text in column 2, a line needs three cells.
        if (int(cells.size()) > std::max(key, text) && !cells[std::size_t(key)].empty())
            use(number, cells[std::size_t(key)], cells[std::size_t(text)]);
    }
}

}  // namespace

Path TextTable::FolderOf(std::string_view code) const {
    const Path all = folder_.empty() ? Files::Assets() / "texts" : folder_;
    return code == english ? all : all / code;
}

bool TextTable::Add(std::string_view code) {
    // Taken before the loop, because the map is no longer empty after the first line, while all
    // files of this call belong to the same language.
    const bool isFirst = texts_.empty();
    const std::vector<Path> files = Files::List(FolderOf(code), ".tsv");
    for (const Path& file : files)
        ForEachLine(file, code, [&](int line, std::string_view key, std::string_view cell) {
            std::string text = Replace(Replace(std::string(cell), "\\n", "\n"), "/n", "\n");
            if (isFirst) {
                texts_.emplace(key, std::move(text));  // if a key has several lines, the first one is used
                return;
            }
            // An empty cell is a text not yet translated. Only the first language keeps empty
            // ones.
            if (text.empty()) return;
            // A key that isn't there yet has nothing to be compared with and is added as it is.
            if (const std::string* const before = Find(key); before && !HaveSameTags(*before, text))
                LogWarning(file.string(), ":", line, ": the text of ", key,
                           " has other tags than the English, so players read the English");
            else
                texts_.insert_or_assign(std::string(key), std::move(text));
        });
    // Says that there were files, not that any text was taken from them.
    return !files.empty();
}

std::vector<TextTable::Language> TextTable::Languages() const {
    std::vector<std::string> codes{std::string(english)};
    for (const Path& path : Files::List(FolderOf(english)))
        if (std::filesystem::is_directory(path)) codes.push_back(path.filename().string());

    std::vector<Language> languages;
    for (const std::string& code : codes) {
        Language language{code, {}, {}};
        ForEachLine(FolderOf(code) / "language.tsv", code,
                    [&](int, std::string_view key, std::string_view text) {
                        if (key == "Language_name") language.name = Trim(text);
                        if (key == "Credits") language.credits = text;
                    });
        // A folder without a language.tsv, or without a name in it, leaves the name empty and is
        // left out.
        if (!language.name.empty()) languages.push_back(std::move(language));
    }
    return languages;
}

const std::string* TextTable::Find(std::string_view key) const {
    // The transparent hash finds a view without building a string. The pointer leads into the map,
    // where a later Add may replace the text.
    const auto found = texts_.find(key);
    return found == texts_.end() ? nullptr : &found->second;
}
