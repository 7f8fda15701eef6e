/*
 * Reads a curve from text and gives its height at any x. The constructor works out the slopes on
 * both sides of each point once, so that At only has to find the segment and run a cubic over it.
 * Without "smooth" both ends of a segment get the slope of the line between them, which makes the
 * cubic a straight line.
 */
#include "platform/animation/Curve.h"

#include "platform/core/Text.h"
#include "platform/scene/FieldText.h"

namespace platform {

Curve::Curve(std::string_view text) {
    const auto refuse = [&] {
        throw std::runtime_error(
            Join("\"", text, "\" should be points like \"0 0, 0.5 1, 2 0\", from left to right"));
    };
    std::string_view rest = Trim(text);
    const bool smooth = rest.starts_with("smooth");
    if (smooth) rest.remove_prefix(6);
    for (const std::string_view part : Split(rest, ',')) {
        const std::vector<std::string_view> words = Words(part);
        if (words.size() != 2) refuse();
        const std::optional<double> x = ToNumber(words[0]), y = ToNumber(words[1]);
        if (!x || !y || (!points_.empty() && *x <= points_.back().x)) refuse();
        points_.push_back({float(*x), float(*y)});
    }
    for (std::size_t i = 0; i + 1 < points_.size(); ++i) {
        Point &a = points_[i], &b = points_[i + 1];
        a.slopeAfter = b.slopeBefore = (b.y - a.y) / (b.x - a.x);
    }
    if (!smooth || points_.empty()) return;
    // Both ends start and stop flat. This comes before the loop, which leaves the ends out and
    // averages the straight slopes beside each inner point: 2 and 4 give 3, but 2 and -1 give 0.
    points_.front().slopeAfter = points_.back().slopeBefore = 0;
    for (std::size_t i = 1; i + 1 < points_.size(); ++i) {
        Point& point = points_[i];  // flat at its peaks, so that it never swings beyond a point
        const bool peak = point.slopeBefore * point.slopeAfter <= 0;
        point.slopeBefore = point.slopeAfter = peak ? 0 : (point.slopeBefore + point.slopeAfter) / 2;
    }
}

float Curve::At(float x) const {
    if (points_.empty()) return 0;
    if (x <= points_.front().x) return points_.front().y;
    if (x >= points_.back().x) return points_.back().y;
    // The returns above leave only an x between the ends, so next is neither the first point nor
    // the end, and next[-1] exists.
    const auto next = std::upper_bound(points_.begin(), points_.end(), x,
                                       [](float at, const Point& p) { return at < p.x; });
    const Point &a = next[-1], &b = *next;
    const float width = b.x - a.x, t = (x - a.x) / width, t2 = t * t, t3 = t2 * t;
    // Slopes are per unit of x while t runs from 0 to 1, hence the width. From (0, 0) to (2, 4)
    // with slope 2, x = 1 gives 0.5 + 2 - 0.5 = 2.
    return (2 * t3 - 3 * t2 + 1) * a.y + (t3 - 2 * t2 + t) * width * a.slopeAfter + (3 * t2 - 2 * t3) * b.y +
           (t3 - t2) * width * b.slopeBefore;
}

void ReadField(Curve& field, const FieldText& from) {
    field = Trim(from.text).empty() ? Curve() : Curve(from.text);
}

}  // namespace platform
