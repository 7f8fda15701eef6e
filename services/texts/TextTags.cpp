/*
 * Compares the sorted tags of two texts, brackets included. Order is free but number counts: two
 * <b> don't match one.
 */
#include "services/texts/TextTags.h"

#include <algorithm>
#include <vector>

static std::vector<std::string_view> SortedTags(std::string_view text) {
    std::vector<std::string_view> tags;
    for (std::size_t at = text.find_first_of("[<"); at != text.npos; at = text.find_first_of("[<", at + 1)) {
        const std::size_t end = text.find(text[at] == '[' ? ']' : '>', at);
        // A bracket that is never closed is no tag; the search goes on behind it.
        if (end == text.npos) continue;
        const std::string_view tag = text.substr(at, end + 1 - at);
        if (!tag.starts_with("[key:")) tags.push_back(tag);
    }
    std::ranges::sort(tags);
    return tags;
}

bool HaveSameTags(std::string_view one, std::string_view other) {
    return SortedTags(one) == SortedTags(other);
}
