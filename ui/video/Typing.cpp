/*
 * Cuts a text between whole UTF-8 characters and hides what follows, so that typing never splits a
 * letter.
 */
#include "ui/video/Typing.h"

#include <algorithm>
#include <cmath>

namespace {

bool BeginsLetter(char byte) {
    return (byte & 0xC0) != 0x80;
}

std::size_t ByteOf(std::string_view text, std::size_t letter) {
    for (std::size_t at = 0; at < text.size(); ++at)
        if (BeginsLetter(text[at]) && letter-- == 0) return at;
    return text.size();
}

}  // namespace

std::size_t Typing::CountLetters(std::string_view text) {
    return std::size_t(std::ranges::count_if(text, BeginsLetter));
}

std::string Typing::Part(std::string_view text, float part) {
    // Rounds up, so that a text begins to show at once: half of 5 letters is 2.5 and shows 3.
    const float letters = std::ceil(std::clamp(part, 0.f, 1.f) * float(CountLetters(text)));
    const std::size_t end = ByteOf(text, std::size_t(letters));
    if (end == text.size()) return std::string(text);
    return std::string(text.substr(0, end)) + "<color=white 0%>" + std::string(text.substr(end)) + "</color>";
}
