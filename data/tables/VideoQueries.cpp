/*
 * Turns two packed texts of a video's row into structs and back. Views are two comma lists with
 * "#" between them, and the curve is six numbers separated by spaces. Each writer must keep the
 * order and separators that its reader expects.
 */
#include "data/tables/VideoQueries.h"

#include "data/Numbers.h"
#include "platform/core/Text.h"

namespace DAO {

static std::vector<std::int64_t> ReadList(std::string_view text) {
    std::vector<std::int64_t> numbers;
    // Empty items are skipped, so an empty text gives an empty list rather than a number.
    for (const std::string_view item : platform::Split(text, ','))
        if (!item.empty()) numbers.push_back(parselong(item));
    return numbers;
}

static void WriteList(std::string& to, const std::vector<std::int64_t>& numbers) {
    for (std::size_t i = 0; i < numbers.size(); ++i) {
        if (i) to += ',';
        AppendNumber(to, numbers[i]);
    }
}

ViewsByBlock ReadViewsByBlock(std::string_view progressValues) {
    const std::size_t middle = progressValues.find('#');
    // "3,4#1,2" gives 3 and 4 for all, 1 and 2 for subscribers. Without "#", the whole text
    // belongs to the first list and the second stays empty.
    ViewsByBlock views{ReadList(progressValues.substr(0, middle)), {}};
    if (middle != std::string_view::npos) views.fromSubscribers = ReadList(progressValues.substr(middle + 1));
    return views;
}

std::string WriteViewsByBlock(const ViewsByBlock& views) {
    std::string text;
    WriteList(text, views.all);
    text += '#';
    WriteList(text, views.fromSubscribers);
    return text;
}

std::optional<ViewsCurve> ReadViewsCurve(std::string_view viewsGraf) {
    const std::vector<std::string_view> items = platform::Split(viewsGraf, ' ');
    // Further items after the sixth are ignored, but a single unreadable one among the six
    // discards the whole curve.
    if (items.size() < 6) return std::nullopt;
    std::array<float, 6> n;
    for (std::size_t i = 0; i < n.size(); ++i) {
        Reading reading = Reading::Fine;
        n[i] = parsefloat(items[i], &reading);
        if (reading != Reading::Fine) return std::nullopt;
    }
    return ViewsCurve{n[0], n[1], n[2], n[3], n[4], n[5]};
}

std::string WriteViewsCurve(const ViewsCurve& curve) {
    std::string text;
    // ReadViewsCurve fills the struct by position, so this order must match that of its members.
    for (const float number :
         {curve.start, curve.rise, curve.fall, curve.peak, curve.current, curve.elapsed}) {
        if (!text.empty()) text += ' ';
        AppendNumber(text, number);
    }
    return text;
}

}  // namespace DAO
