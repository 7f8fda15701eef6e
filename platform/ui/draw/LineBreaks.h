// Where a line may break in Japanese and Chinese, which have no blanks between words.
#pragma once
#include <string_view>

namespace platform {

inline bool MayBreakBetween(char32_t letter, char32_t next) {
    constexpr std::u32string_view beginNoLine =
        U"、。，．・：；？！ー～〜…‥％）」』】〉》〕］｝々ゝゞヽヾぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵ"
        U"ヶ"
        U",.:;?!)”’%";
    constexpr std::u32string_view endNoLine = U"（「『【〈《〔［｛(“‘0123456789";  // 5日 stays together
    const auto isSign = [](char32_t one) {
        return (one >= 0x2E80 && one <= 0x9FFF) || (one >= 0xF900 && one <= 0xFAFF) ||
               (one >= 0xFF00 && one <= 0xFFEF) || (one >= 0x20000 && one <= 0x3FFFF);
    };
    return (isSign(letter) || isSign(next)) && beginNoLine.find(next) == beginNoLine.npos &&
           endNoLine.find(letter) == endNoLine.npos;
}

}  // namespace platform
