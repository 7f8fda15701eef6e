#include "platform/system/Settings.h"

#include <set>

#include "platform/core/Files.h"
#include "platform/core/FolderLock.h"
#include "platform/core/Log.h"

namespace platform::Settings {
namespace {

using Lines = std::map<std::string, std::string, std::less<>>;

struct Store {
    Lines values;
    // Keys whose change by SetText or Remove hasn't been written to the file yet.
    std::set<std::string, std::less<>> changed;
    bool isLoaded = false, isEmptied = false, hasComplained = false;
};
Store store;

Path File() {
    return Files::Data() / "settings.txt";
}

// Writes line ends, tabs and backslashes as \n, \r, \t and \\, because a tab stands between a key and its
// value, and each line of the file holds one key.
std::string Escaped(std::string_view text) {
    std::string out;
    for (const char c : text) {
        if (c == '\n')
            out += "\\n";
        else if (c == '\r')
            out += "\\r";
        else if (c == '\t')
            out += "\\t";
        else if (c == '\\')
            out += "\\\\";
        else
            out += c;
    }
    return out;
}

std::string Unescaped(std::string_view text) {
    std::string out;
    for (std::size_t i = 0; i < text.size(); ++i) {
        if (text[i] != '\\' || i + 1 == text.size()) {
            out += text[i];
            continue;
        }
        const char c = text[++i];
        out += c == 'n' ? '\n' : c == 'r' ? '\r' : c == 't' ? '\t' : c;
    }
    return out;
}

struct Content {
    Lines values;
    std::string flaw;  // why a part of the file couldn't be read; empty if all was fine
};

Content ReadFile() {
    const std::optional<std::string> text = Files::Read(File());
    if (!text) return {.flaw = Files::Problem()};
    Content content;
    int number = 0;
    for (std::string_view line : Split(*text, '\n')) {
        ++number;
        // An editor of another system may have ended the lines with two letters.
        if (line.ends_with('\r')) line.remove_suffix(1);
        const std::size_t tab = line.find('\t');
        if (tab != line.npos)
            content.values[Unescaped(line.substr(0, tab))] = Unescaped(line.substr(tab + 1));
        else if (!Trim(line).empty() && content.flaw.empty())
            content.flaw = Join(File().string(), ":", number, ": this line is no setting");
    }
    return content;
}

void Load() {
    store.isLoaded = true;
    Files::RemoveDrafts(Files::Data());
    if (!Files::Exists(File())) return;
    Content content = ReadFile();
    store.values = std::move(content.values);
    if (!content.flaw.empty())
        LogWarning("Some settings begin afresh; their file is kept under another name. ", content.flaw);
}

// Gives the settings to write. Our changes are added to what the file holds now, because another running game
// may have written to it. After RemoveAll, what the file holds is left out. Gives none if the file is damaged
// and can't be set aside, because writing would then lose its content.
std::optional<Lines> WithTheFile() {
    if (store.isEmptied || !Files::Exists(File())) return store.values;
    Content file = ReadFile();
    if (!file.flaw.empty()) {
        if (!Files::SetAside(File())) return {};
        file.values.merge(Lines(store.values));
    }
    for (const std::string& key : store.changed)
        if (const auto at = store.values.find(key); at != store.values.end())
            file.values[key] = at->second;
        else
            file.values.erase(key);
    return std::move(file.values);
}

auto& Values() {
    if (!store.isLoaded) Load();
    return store.values;
}

const std::string* Find(std::string_view key) {
    const auto& values = Values();
    const auto at = values.find(key);
    return at == values.end() ? nullptr : &at->second;
}

}  // namespace

std::string GetText(std::string_view key, std::string_view otherwise) {
    const std::string* value = Find(key);
    return value ? *value : std::string(otherwise);
}
int GetInt(std::string_view key, int otherwise) {
    const std::string* value = Find(key);
    const auto number = value ? ToWhole(*value) : std::nullopt;
    return number && *number == int(*number) ? int(*number) : otherwise;
}
float GetFloat(std::string_view key, float otherwise) {
    const std::string* value = Find(key);
    const auto number = value ? ToNumber(*value) : std::nullopt;
    return number ? float(*number) : otherwise;
}

void SetText(std::string_view key, std::string_view value) {
    auto& values = Values();
    const auto at = values.find(key);
    if (at != values.end() && at->second == value) return;
    values.insert_or_assign(std::string(key), std::string(value));
    store.changed.emplace(key);
}
void SetInt(std::string_view key, int value) {
    SetText(key, ToText(std::int64_t(value)));
}
void SetFloat(std::string_view key, float value) {
    SetText(key, ToText(value));
}

bool Has(std::string_view key) {
    return Find(key) != nullptr;
}
void Remove(std::string_view key) {
    auto& values = Values();
    const auto at = values.find(key);
    if (at == values.end()) return;
    store.changed.emplace(key);
    values.erase(at);
}
void RemoveAll() {
    store.isEmptied |= !Values().empty();
    store.values.clear();
}

bool Save() {
    if (store.changed.empty() && !store.isEmptied) return true;
    const FolderLock lock(File().parent_path());
    std::optional<Lines> values = WithTheFile();
    std::string text;
    if (values)
        for (const auto& [key, value] : *values) text += Join(Escaped(key), '\t', Escaped(value), '\n');
    if (values && Files::Write(File(), text)) {
        store = {.values = std::move(*values), .isLoaded = true};
        return true;
    }
    if (!std::exchange(store.hasComplained, true))
        LogWarning("The settings hold only until the game ends. ", Files::Problem());
    return false;
}

void Forget() {
    store = {};
}

}  // namespace platform::Settings
