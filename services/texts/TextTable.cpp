#include "services/texts/TextTable.h"

#include <algorithm>

#include "platform/core/Files.h"
#include "platform/core/Log.h"

using namespace platform;

namespace {

std::string CodeOf(std::string_view heading) {
    const std::string code = Lower(Trim(heading));
    return code == "english" ? "en" : code;
}

struct File {
    std::string name, content;
    std::vector<std::string> columns;
    int Column(std::string_view code) const {
        const auto found = std::find(columns.rbegin(), columns.rend(), code);
        return found == columns.rend() ? -1 : int(columns.rend() - found) - 1;
    }
};

const std::vector<File>& AllFiles() {
    static const std::vector<File> files = [] {
        std::vector<File> read;
        for (const Path& path : Files::List(Files::Assets() / "texts", ".tsv")) {
            File file{path.filename().string(), Files::Read(path).value_or(""), {}};
            const std::string_view header = std::string_view(file.content).substr(0, file.content.find('\n'));
            for (const std::string_view cell : Split(Trim(header), '\t'))
                file.columns.push_back(CodeOf(cell));
            if (file.Column("key") < 0 || file.Column("en") < 0)
                LogError("assets/texts/", file.name,
                         ":1: there must be a column \"key\" and one \"english\"");
            else
                read.push_back(std::move(file));
        }
        return read;
    }();
    return files;
}

// Calls `use` with the key and the text of each line that has a key and a cell for the text.
template <class Use>
void ForEachLine(const File& file, std::string_view code, Use use) {
    const int key = file.Column("key"), text = file.Column(code);
    if (text < 0) return;
    std::string_view rest = file.content;
    rest.remove_prefix(std::min(rest.size(), rest.find('\n')));
    while (!rest.empty()) {
        rest.remove_prefix(1);
        std::string_view line = rest.substr(0, rest.find('\n'));
        rest.remove_prefix(line.size());
        if (line.ends_with('\r')) line.remove_suffix(1);
        const std::vector<std::string_view> cells = Split(line, '\t');
        if (int(cells.size()) > std::max(key, text) && !cells[std::size_t(key)].empty())
            use(cells[std::size_t(key)], cells[std::size_t(text)]);
    }
}

}  // namespace

bool TextTable::Add(std::string_view code) {
    const bool isFirst = texts_.empty();
    bool isThere = false;
    for (const File& file : AllFiles()) {
        isThere = isThere || file.Column(code) >= 0;
        ForEachLine(file, code, [&](std::string_view key, std::string_view cell) {
            std::string text = Replace(Replace(std::string(cell), "\\n", "\n"), "/n", "\n");
            if (isFirst)
                texts_.emplace(key, std::move(text));  // if a key has several lines, the first one is used
            else if (!text.empty())
                texts_.insert_or_assign(std::string(key), std::move(text));
        });
    }
    return isThere;
}

std::string TextTable::Cell(std::string_view key, std::string_view code) {
    std::string found;
    for (const File& file : AllFiles())
        ForEachLine(file, code, [&](std::string_view other, std::string_view text) {
            if (other == key && found.empty()) found = text;
        });
    return found;
}

std::vector<TextTable::Language> TextTable::Languages() {
    std::vector<Language> languages;
    for (const File& file : AllFiles())
        for (const std::string& code : file.columns) {
            const auto isKnown = [&](const Language& language) { return language.code == code; };
            if (code != "key" && code != "version" &&
                std::none_of(languages.begin(), languages.end(), isKnown))
                languages.push_back({code, std::string(Trim(Cell("Language_name", code)))});
        }
    return languages;
}

const std::string* TextTable::Find(std::string_view key) const {
    const auto found = texts_.find(key);
    return found == texts_.end() ? nullptr : &found->second;
}
