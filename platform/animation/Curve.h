// A line through a few points: how something changes over time, or with distance.
//     Curve fade("0 0, 0.3 1, 2 0");        // at 0 it is 0, at 0.3 it is 1 …
//     fade.At(1.2f);
// As a field of a component: fade="0 0, 0.3 1, 2 0". Write "smooth" in front and it has no corners.
#pragma once
#include <string_view>
#include <vector>

namespace platform {

struct FieldText;

class Curve {
public:
    struct Point {
        float x = 0, y = 0;
        float slopeBefore = 0, slopeAfter = 0;
    };

    Curve() = default;
    explicit Curve(std::string_view text);  // throws if it can't be read
    explicit Curve(std::vector<Point> points) : points_(std::move(points)) {}

    float At(float x) const;  // before the first point and after the last it stays as there
    float Length() const { return points_.empty() ? 0 : points_.back().x; }
    const std::vector<Point>& GetPoints() const { return points_; }

private:
    std::vector<Point> points_;
};
void ReadField(Curve& field, const FieldText& from);

}  // namespace platform
