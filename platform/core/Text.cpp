#include "platform/core/Text.h"

#include <charconv>

namespace platform {
namespace {

template <class Number, class... Format>
std::string Write(Number value, Format... format) {
    char buffer[400];  // the longest double written out has 309 digits before the point
    return {buffer, std::to_chars(buffer, buffer + sizeof buffer, value, format...).ptr};
}

template <class Number>
std::optional<Number> Read(std::string_view text) {
    text = Trim(text);
    if (text.starts_with('+') && text.size() > 1 && text[1] != '-') text.remove_prefix(1);
    Number value{};
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
    if (error != std::errc() || end != text.data() + text.size()) return {};
    return value;
}

}  // namespace

std::string ToText(double value) {
    return Write(value);
}
std::string ToText(float value) {
    return Write(value);
}
std::string ToText(std::int64_t value) {
    return Write(value);
}
std::string Fixed(double value, int decimals) {
    return Write(value, std::chars_format::fixed, decimals);
}

std::optional<double> ToNumber(std::string_view text) {
    return Read<double>(text);
}
std::optional<std::int64_t> ToWhole(std::string_view text) {
    return Read<std::int64_t>(text);
}

std::string_view Trim(std::string_view text) {
    constexpr std::string_view blanks = " \t\r\n\v\f";
    const std::size_t first = text.find_first_not_of(blanks);
    if (first == text.npos) return {};
    return text.substr(first, text.find_last_not_of(blanks) - first + 1);
}

std::vector<std::string_view> Split(std::string_view text, char separator) {
    std::vector<std::string_view> pieces;
    for (;;) {
        const std::size_t end = text.find(separator);
        pieces.push_back(text.substr(0, end));
        if (end == text.npos) return pieces;
        text.remove_prefix(end + 1);
    }
}

std::vector<std::string_view> Words(std::string_view text) {
    constexpr std::string_view gaps = " \t\r\n,";
    std::vector<std::string_view> words;
    for (std::size_t at = 0; (at = text.find_first_not_of(gaps, at)) != text.npos;) {
        const std::size_t end = std::min(text.find_first_of(gaps, at), text.size());
        words.push_back(text.substr(at, end - at));
        at = end;
    }
    return words;
}

std::string Replace(std::string text, std::string_view what, std::string_view with) {
    for (std::size_t at = 0; !what.empty() && (at = text.find(what, at)) != text.npos; at += with.size())
        text.replace(at, what.size(), with);
    return text;
}

std::string Lower(std::string_view text) {
    std::string lower(text);
    for (char& c : lower)
        if (c >= 'A' && c <= 'Z') c += 'a' - 'A';
    return lower;
}

bool IsValidUtf8(std::string_view text) {
    for (std::size_t i = 0; i < text.size();) {
        const auto byte = [&](std::size_t k) { return k < text.size() ? (unsigned char)text[k] : 0u; };
        const unsigned first = byte(i);
        const int more = first < 0x80                    ? 0
                         : first >= 0xC2 && first < 0xE0 ? 1
                         : (first & 0xF0) == 0xE0        ? 2
                         : first >= 0xF0 && first < 0xF5 ? 3
                                                         : -1;
        if (more < 0) return false;
        for (int k = 1; k <= more; ++k)
            if ((byte(i + k) & 0xC0) != 0x80) return false;
        const unsigned second = byte(i + 1);
        if ((first == 0xE0 && second < 0xA0) || (first == 0xED && second > 0x9F) ||
            (first == 0xF0 && second < 0x90) || (first == 0xF4 && second > 0x8F))
            return false;
        i += 1 + more;
    }
    return true;
}

}  // namespace platform
