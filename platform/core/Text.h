// Small work with texts and numbers. Numbers are written and read the same under every locale.
#pragma once
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>
#include <type_traits>
#include <vector>

namespace platform {

std::string ToText(double value);  // the shortest form that reads back the same
std::string ToText(float value);
std::string ToText(std::int64_t value);
std::string Fixed(double value, int decimals);

// The whole text must be a number; blanks around it are allowed.
std::optional<double> ToNumber(std::string_view text);
std::optional<std::int64_t> ToWhole(std::string_view text);

std::string_view Trim(std::string_view text);
std::vector<std::string_view> Split(std::string_view text, char separator);  // empty pieces count
std::vector<std::string_view> Words(std::string_view text);                  // separated by blanks or commas
std::string Replace(std::string text, std::string_view what, std::string_view with);
std::string Lower(std::string_view text);  // letters A to Z only
bool IsValidUtf8(std::string_view text);

namespace detail {
inline void Append(std::string& to, std::string_view part) {
    to += part;
}
inline void Append(std::string& to, char part) {
    to += part;
}
template <class Number>
    requires std::is_arithmetic_v<Number>
void Append(std::string& to, Number part) {
    if constexpr (std::is_same_v<Number, bool>)
        to += part ? "true" : "false";
    else if constexpr (std::is_floating_point_v<Number>)
        to += ToText(part);
    else
        to += ToText(std::int64_t(part));
}
template <class Id>  // what reads as a number, such as the id of a row
    requires(std::is_class_v<Id> && std::is_convertible_v<Id, std::int64_t>)
void Append(std::string& to, const Id& part) {
    to += ToText(std::int64_t(part));
}
}  // namespace detail

// Join("level ", 5, " of ", 2.5f)
template <class... Parts>
std::string Join(const Parts&... parts) {
    std::string text;
    (detail::Append(text, parts), ...);
    return text;
}

}  // namespace platform
