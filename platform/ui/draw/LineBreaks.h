// Where a line may break in Japanese and Chinese, which have no blanks between words.
#pragma once
#include <string_view>

namespace platform {

constexpr char32_t firstAsianSign = 0x2E80;

inline bool IsAsianSign(char32_t letter) {
    return (letter >= firstAsianSign && letter <= 0x9FFF) || (letter >= 0xF900 && letter <= 0xFAFF) ||
           (letter >= 0xFF00 && letter <= 0xFFEF) || (letter >= 0x20000 && letter <= 0x3FFFF);
}

inline bool MayBreakBetween(char32_t letter, char32_t next) {
    constexpr std::u32string_view beginNoLine =
        U"、。，．・：；？！ー～〜…‥％）」』】〉》〕］｝々ゝゞヽヾ,.:;?!)”’%"
        U"ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ";
    constexpr std::u32string_view endNoLine = U"（「『【〈《〔［｛(“‘0123456789";  // 5日 stays together
    return (IsAsianSign(letter) || IsAsianSign(next)) && beginNoLine.find(next) == beginNoLine.npos &&
           endNoLine.find(letter) == endNoLine.npos;
}

// Says if the sign is as wide as if a blank followed it, so that the next sentence needs none.
inline bool BringsItsBlank(char32_t letter) {
    return std::u32string_view(U"、。，！？：；").find(letter) != std::u32string_view::npos;
}

inline bool AreChinese(char32_t letter, char32_t next) {
    const auto isChinese = [](char32_t one) { return one >= 0x4E00 && one <= 0x9FFF; };
    return isChinese(letter) && isChinese(next);
}

// Says if a break there is likely to be between two words. Japanese words often end with hiragana, and seldom
// begin so.
inline bool MayEndWordBetween(char32_t letter, char32_t next) {
    constexpr std::u32string_view ends = U"、。，！？；：）」』”";
    const auto isHiragana = [](char32_t one) { return one >= U'ぁ' && one <= U'ゟ'; };
    return ends.find(letter) != ends.npos || (isHiragana(letter) && !isHiragana(next));
}

}  // namespace platform
