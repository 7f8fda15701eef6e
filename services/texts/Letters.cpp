#include "services/texts/Letters.h"

#include <clocale>
#include <cwctype>

namespace Letters {
namespace {

locale_t AnyAlphabet() {
    static const locale_t all = newlocale(LC_CTYPE_MASK, "C.UTF-8", nullptr);
    return all;
}

struct Letter {
    char32_t code;
    std::size_t length;  // bytes
};

Letter Next(std::string_view text) {
    const auto byte = [&](std::size_t i) {
        return i < text.size() ? static_cast<unsigned char>(text[i]) : 0u;
    };
    const unsigned first = byte(0);
    const std::size_t length = first < 0x80 ? 1 : first < 0xE0 ? 2 : first < 0xF0 ? 3 : 4;
    if (length == 1 || first < 0xC0 || length > text.size()) return {first, 1};
    char32_t code = first & (0xFFu >> (length + 1));
    for (std::size_t i = 1; i < length; ++i) code = code << 6 | (byte(i) & 0x3F);
    return {code, length};
}

void Append(std::string& text, char32_t code) {
    if (code < 0x80) {
        text += char(code);
        return;
    }
    const int more = code < 0x800 ? 1 : code < 0x10000 ? 2 : 3;
    constexpr unsigned marks[] = {0, 0xC0, 0xE0, 0xF0};
    text += char(marks[more] | (code >> (6 * more)));
    for (int i = more - 1; i >= 0; --i) text += char(0x80 | (code >> (6 * i) & 0x3F));
}

template <class Change>  // gets a letter and the one before it
std::string Changed(std::string_view text, Change change) {
    std::string result;
    result.reserve(text.size());
    char32_t before = U' ';
    while (!text.empty()) {
        const Letter letter = Next(text);
        Append(result, change(letter.code, before));
        before = letter.code;
        text.remove_prefix(letter.length);
    }
    return result;
}

char32_t UpperOf(char32_t letter) {
    return char32_t(towupper_l(wint_t(letter), AnyAlphabet()));
}
char32_t LowerOf(char32_t letter) {
    return char32_t(towlower_l(wint_t(letter), AnyAlphabet()));
}

}  // namespace

std::size_t Count(std::string_view text) {
    std::size_t units = 0;
    while (!text.empty()) {
        const Letter letter = Next(text);
        units += letter.code > 0xFFFF ? 2 : 1;
        text.remove_prefix(letter.length);
    }
    return units;
}

std::string_view First(std::string_view text, std::size_t units) {
    std::size_t end = 0;
    for (std::size_t count = 0; end < text.size();) {
        const Letter letter = Next(text.substr(end));
        count += letter.code > 0xFFFF ? 2 : 1;
        if (count > units) break;
        end += letter.length;
    }
    return text.substr(0, end);
}

std::string Upper(std::string_view text) {
    return Changed(text, [](char32_t letter, char32_t) { return UpperOf(letter); });
}

std::string Lower(std::string_view text) {
    return Changed(text, [](char32_t letter, char32_t) { return LowerOf(letter); });
}

std::string Title(std::string_view text) {
    return Changed(text, [](char32_t letter, char32_t before) {
        return iswspace_l(wint_t(before), AnyAlphabet()) ? UpperOf(letter) : LowerOf(letter);
    });
}

std::string OnlyLettersDigitsAnd(std::string_view text, std::string_view others) {
    std::string result;
    while (!text.empty()) {
        const Letter letter = Next(text);
        const bool isPlain = letter.code < 0x80 && others.find(char(letter.code)) != std::string_view::npos;
        if (isPlain || iswalnum_l(wint_t(letter.code), AnyAlphabet()))
            result += text.substr(0, letter.length);
        text.remove_prefix(letter.length);
    }
    return result;
}

}  // namespace Letters
