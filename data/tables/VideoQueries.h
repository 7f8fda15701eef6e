// The two texts in a video's row that hold many numbers.
#pragma once
#include <array>
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace DAO {

// Views won in each block of four hours since the video went online.
struct ViewsByBlock {
    std::vector<std::int64_t> all, fromSubscribers;
    friend bool operator==(const ViewsByBlock&, const ViewsByBlock&) = default;
};
ViewsByBlock ReadViewsByBlock(std::string_view progressValues);
std::string WriteViewsByBlock(const ViewsByBlock& views);

// How many people are curious, 0 to 100, from the upload on.
struct ViewsCurve {
    float start = 0, rise = 0, fall = 0;  // rise and fall a day
    float peak = 0;                       // days until it falls
    float current = 0, elapsed = 0;
    friend bool operator==(const ViewsCurve&, const ViewsCurve&) = default;
};
std::optional<ViewsCurve> ReadViewsCurve(std::string_view viewsGraf);  // none before the upload is over
std::string WriteViewsCurve(const ViewsCurve& curve);

}  // namespace DAO
