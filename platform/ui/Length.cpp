/*
 * Turns the texts of fields for lengths, sides and corners into numbers, and computes the box
 * inside given sides and corners of a changed radius. Each ReadField splits its text into words
 * and calls Refuse with the expected form if they don't fit. Sides and corners share ReadFour,
 * which returns nothing for a wrong count or a word that is no number.
 */
#include "platform/ui/Length.h"

#include "platform/scene/FieldText.h"

namespace platform {
namespace {

// Reads one, two or four numbers. The word "round" stands for a very large number.
std::optional<std::array<float, 4>> ReadFour(const FieldText& from) {
    const std::vector<std::string_view> words = Words(from.text);
    if (words.size() != 1 && words.size() != 2 && words.size() != 4) return std::nullopt;
    std::array<float, 4> numbers;
    for (std::size_t i = 0; i < 4; ++i) {
        // The remainder repeats a short list: "8 16" becomes 8, 16, 8, 16, and "8" fills all four
        // places.
        const std::string_view word = words[i % words.size()];
        const std::optional<double> number = word == "round" ? round : ToNumber(word);
        if (!number) return std::nullopt;
        numbers[i] = float(*number);
    }
    return numbers;
}

}  // namespace

void ReadField(Length& field, const FieldText& from) {
    const std::vector<std::string_view> words = Words(from.text);
    const std::string_view first = words.empty() ? "" : words[0];
    if (first == "content" && words.size() == 1) {
        field = content;
    } else if (first == "fill" && words.size() <= 2) {
        // "fill" alone counts as one share.
        const std::optional<double> share = words.size() == 2 ? ToNumber(words[1]) : 1;
        if (!share || *share <= 0) from.Refuse("\"fill\" and how many shares");
        field = {Length::Kind::Fill, float(*share)};
    } else {
        const bool isPercent = first.ends_with('%');
        // The sign is cut off before the number is read, so "50%" is stored as 50 with the kind
        // Percent, not as .5.
        const std::optional<double> number = ToNumber(first.substr(0, first.size() - (isPercent ? 1 : 0)));
        if (!number || words.size() != 1) from.Refuse("a number, a percentage, \"content\" or \"fill\"");
        field = {isPercent ? Length::Kind::Percent : Length::Kind::Pixels, float(*number)};
    }
}

// Sides that are too big leave an empty box, never a negative one: a width of 10 with 8 left and
// right gives 0, not -6.
Rect Sides::Inside(const Rect& r) const {
    return {r.x + left, r.y + top, std::max(r.width - left - right, 0.f),
            std::max(r.height - top - bottom, 0.f)};
}

void ReadField(Sides& field, const FieldText& from) {
    const auto numbers = ReadFour(from);
    if (!numbers) from.Refuse("one, two or four numbers");
    field = {(*numbers)[0], (*numbers)[1], (*numbers)[2], (*numbers)[3]};
}

Corners Corners::Grown(float by) const {
    // `by` may be negative: a radius of 8 grown by -10 becomes 0.
    const auto grown = [&](float radius) { return radius > 0 ? std::max(radius + by, 0.f) : 0; };
    return {grown(topLeft), grown(topRight), grown(bottomRight), grown(bottomLeft)};
}

void ReadField(Corners& field, const FieldText& from) {
    const auto numbers = ReadFour(from);
    if (!numbers) from.Refuse("one or four radii, or \"round\"");
    field = {(*numbers)[0], (*numbers)[1], (*numbers)[2], (*numbers)[3]};
}

}  // namespace platform
