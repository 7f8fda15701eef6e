#include "platform/ui/draw/Icons.h"

#include <set>

#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/resources/Resources.h"
#include "platform/ui/draw/GlyphShapes.h"

namespace platform::Icons {
namespace {

using Table = std::map<std::string, std::string, std::less<>>;

const Table& Emoji() {
    static const Table table = [] {
        Table read;
        const std::string text = Resources::Text("ui/emoji");
        int row = 0;
        for (const std::string_view line : Split(text, '\n')) {
            ++row;
            if (Trim(line).empty() || line.starts_with('#')) continue;
            const std::vector<std::string_view> words = Words(line);
            if (words.size() != 2 || !read.emplace(words[0], words[1]).second)
                LogError("ui/emoji.txt:", row, ": should be a new name and an emoji");
        }
        return read;
    }();
    return table;
}

}  // namespace

Sign Find(std::string_view name) {
    if (const auto thing = Emoji().find(name); thing != Emoji().end()) {
        const auto own = Emoji().find(thing->second);  // our own picture for that emoji, if there is one
        return {own != Emoji().end() ? own->second : thing->second, false};
    }
    if (GlyphShapes::Has(name)) return {name, true};
    if (!name.empty() && (unsigned char)name[0] >= 0xC2) return {name, false};  // the name is an emoji
    static std::set<std::string, std::less<>> told;
    if (!told.contains(name)) {
        told.emplace(name);
        LogError("there is no icon \"", name, "\" in ui/emoji.txt or ui/glyphs.txt");
    }
    return {"❓", false};
}

bool HasThing(std::string_view name) {
    return Emoji().contains(name);
}

std::vector<std::string_view> Things() {
    std::vector<std::string_view> names;
    for (const auto& [name, emoji] : Emoji()) names.push_back(name);
    return names;
}

}  // namespace platform::Icons
