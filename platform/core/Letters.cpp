/*
 * Works through UTF-8 texts one letter at a time: Next decodes a letter and moves the position on,
 * and Append encodes one again. The case changes run through Changed, which hands each letter and
 * the one before it to a small function. Case comes from the C.UTF-8 locale, whatever locale the
 * process has set, except for the Turkish i, which depends on the flag that SetLanguage sets.
 */
#include "platform/core/Letters.h"

#include <clocale>
#include <cwctype>

namespace platform::Letters {
namespace {

locale_t AnyAlphabet() {
    static const locale_t all = newlocale(LC_CTYPE_MASK, "C.UTF-8", nullptr);
    return all;
}

void Append(std::string& text, char32_t code) {
    if (code < 0x80) {
        text += char(code);
        return;
    }
    // The number of bytes after the first. U+0131 needs one: 0xC0 | 4 gives C4, then 0x80 | 0x31
    // gives B1.
    const int more = code < 0x800 ? 1 : code < 0x10000 ? 2 : 3;
    constexpr unsigned marks[] = {0, 0xC0, 0xE0, 0xF0};
    text += char(marks[more] | (code >> (6 * more)));
    for (int i = more - 1; i >= 0; --i) text += char(0x80 | (code >> (6 * i) & 0x3F));
}

template <class Change>  // gets a letter and the one before it
std::string Changed(std::string_view text, Change change) {
    std::string result;
    result.reserve(text.size());
    // The start counts as following a blank, so that Title gives the first word its capital too.
    char32_t before = U' ';
    for (std::size_t at = 0; at < text.size();) {
        const char32_t letter = Next(text, at);
        Append(result, change(letter, before));
        before = letter;
    }
    return result;
}

bool isTurkish = false;

char32_t UpperOf(char32_t letter) {
    return isTurkish && letter == U'i' ? U'İ' : char32_t(towupper_l(wint_t(letter), AnyAlphabet()));
}
char32_t PlainLowerOf(char32_t letter) {
    return char32_t(towlower_l(wint_t(letter), AnyAlphabet()));
}
char32_t LowerOf(char32_t letter) {
    return isTurkish && letter == U'I' ? U'ı' : PlainLowerOf(letter);
}
std::size_t UnitsOf(char32_t letter) {
    return letter > 0xFFFF ? 2 : 1;
}

}  // namespace

char32_t Next(std::string_view text, std::size_t& at) {
    const unsigned char first = static_cast<unsigned char>(text[at++]);
    const std::size_t more = first >= 0xF0 ? 3 : first >= 0xE0 ? 2 : first >= 0xC0 ? 1 : 0;
    // A sequence that the end cuts off gives its first byte alone, so the position never passes
    // the end. The position must be inside the text on entry.
    if (more == 0 || at + more > text.size()) return first;
    char32_t letter = first & (0x3Fu >> more);
    for (std::size_t i = 0; i < more; ++i) letter = letter << 6 | (text[at++] & 0x3F);
    return letter;
}

std::size_t Count(std::string_view text) {
    std::size_t units = 0;
    for (std::size_t at = 0; at < text.size();) units += UnitsOf(Next(text, at));
    return units;
}

std::string_view First(std::string_view text, std::size_t units) {
    std::size_t end = 0;
    // The end moves up only after a letter has fitted. With "a" and an emoji, 2 units give just
    // "a", since the emoji would make it 3.
    for (std::size_t at = 0, count = 0; at < text.size(); end = at)
        if ((count += UnitsOf(Next(text, at))) > units) break;
    return text.substr(0, end);
}

std::string Upper(std::string_view text) {
    return Changed(text, [](char32_t letter, char32_t) { return UpperOf(letter); });
}

std::string Lower(std::string_view text) {
    return Changed(text, [](char32_t letter, char32_t) { return LowerOf(letter); });
}

std::string LowerInAnyLanguage(std::string_view text) {
    return Changed(text, [](char32_t letter, char32_t) { return PlainLowerOf(letter); });
}

std::string Title(std::string_view text) {
    return Changed(text, [](char32_t letter, char32_t before) {
        return iswspace_l(wint_t(before), AnyAlphabet()) ? UpperOf(letter) : LowerOf(letter);
    });
}

std::string Capitalized(std::string text) {
    std::size_t end = 0;
    if (!text.empty()) Next(text, end);
    // Only the first letter's bytes are swapped, and the new letter may take more or fewer of
    // them.
    return text.replace(0, end, Upper(std::string_view(text).substr(0, end)));
}

void SetLanguage(std::string_view code) {
    isTurkish = code == "tr";
}

std::string OnlyLettersDigitsAnd(std::string_view text, std::u32string_view others) {
    std::string result;
    for (std::size_t at = 0, start = 0; at < text.size(); start = at) {
        const char32_t letter = Next(text, at);
        if (others.find(letter) != others.npos || iswalnum_l(wint_t(letter), AnyAlphabet()))
            result += text.substr(start, at - start);
    }
    return result;
}

}  // namespace platform::Letters
