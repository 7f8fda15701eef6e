/*
 * Translates between layer names and numbers and builds masks from names. The names are read from
 * a text resource on the first call and kept for the rest of the run.
 */
#include "platform/scene/Layers.h"

#include "platform/core/Log.h"
#include "platform/resources/Resources.h"

namespace platform::Layers {
namespace {

const std::vector<std::string>& Names() {
    static const std::vector<std::string> names = [] {
        std::vector<std::string> read;
        const std::string text = Resources::Text("layers", {".txt"});
        // A layer's number is its position among the lines that aren't blank, so inserting or
        // removing a name renumbers those after it.
        for (const std::string_view line : Split(text, '\n'))
            if (!Trim(line).empty()) read.emplace_back(Trim(line));
        if (read.size() > 32) LogError("layers.txt: more than 32 layers");
        return read;
    }();
    return names;
}

}  // namespace

int Named(std::string_view name) {
    const auto& names = Names();
    const auto found = std::find(names.begin(), names.end(), name);
    if (found != names.end()) return int(found - names.begin());
    LogError("there is no layer \"", name, "\" in layers.txt");
    return -1;
}

unsigned Mask(const std::vector<std::string>& names) {
    if (names.empty()) return All;
    unsigned mask = 0;
    // Unknown names are logged and add no bit, so a list of nothing but unknown names gives 0, not
    // All. Layers 0 and 5 give 1 | 32 = 33.
    for (const std::string& name : names)
        if (const int layer = Named(name); layer >= 0) mask |= Mask(layer);
    return mask;
}

std::string_view NameOf(int layer) {
    return layer >= 0 && std::size_t(layer) < Names().size() ? std::string_view(Names()[layer]) : "";
}

}  // namespace platform::Layers
