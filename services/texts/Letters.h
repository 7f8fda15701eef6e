// Letters of any alphabet in UTF-8 texts. Lengths count 16-bit units, as saves and texts always have: an
// emoji is two.
#pragma once
#include <string>
#include <string_view>

namespace Letters {

std::size_t Count(std::string_view text);
std::string_view First(std::string_view text, std::size_t units);  // never cuts a letter in two
std::string Upper(std::string_view text);
std::string Lower(std::string_view text);
std::string Title(std::string_view text);  // each word begins with a capital, the rest is small
std::string OnlyLettersDigitsAnd(std::string_view text, std::string_view others);

}  // namespace Letters
