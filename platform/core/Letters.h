// Letters of any alphabet in UTF-8 texts. Lengths count 16-bit units, as saves and texts always have: an
// emoji is two.
#pragma once
#include <string>
#include <string_view>

namespace platform::Letters {

std::size_t Count(std::string_view text);
std::string_view First(std::string_view text, std::size_t units);  // never cuts a letter in two
char32_t Next(std::string_view text, std::size_t& at);  // gives the letter there, and goes behind it

// For words that players read: in Turkish, i becomes İ, and I becomes ı.
std::string Upper(std::string_view text);
std::string Lower(std::string_view text);
std::string Title(std::string_view text);   // each word begins with a capital, the rest is small
std::string Capitalized(std::string text);  // the text begins with a capital, the rest stays
void SetLanguage(std::string_view code);
std::string LowerInAnyLanguage(std::string_view text);  // for names of files and the like

std::string OnlyLettersDigitsAnd(std::string_view text, std::u32string_view others);

}  // namespace platform::Letters
