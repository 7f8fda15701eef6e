#include "platform/ui/draw/GlyphShapes.h"

#include "platform/core/Log.h"
#include "platform/core/Math.h"
#include "platform/core/Text.h"
#include "platform/resources/Resources.h"

namespace platform::GlyphShapes {
namespace {

constexpr float grid = 24;

struct Line {
    bool isFilled;
    float width;
    std::vector<vec2> points;
};
using Shape = std::vector<Line>;

std::map<std::string, Shape, std::less<>> Read(std::string_view path) {
    std::map<std::string, Shape, std::less<>> shapes;
    const std::string text = Resources::Text(path);
    Shape* shape = nullptr;
    int row = 0;
    for (const std::string_view line : Split(text, '\n')) {
        ++row;
        const std::vector<std::string_view> words = Words(line);
        if (words.empty() || line.starts_with('#')) continue;
        if (!line.starts_with(' ')) {
            shape = &shapes[std::string(words[0])];
            continue;
        }
        Line made{words[0] == "fill", words.size() > 1 ? float(ToNumber(words[1]).value_or(0)) : 0, {}};
        for (std::size_t i = 2; i + 1 < words.size(); i += 2)
            made.points.emplace_back(ToNumber(words[i]).value_or(0), ToNumber(words[i + 1]).value_or(0));
        if (!shape || made.width <= 0 || made.points.size() < 2)
            LogError(path, ".txt:", row, ": not the line of a glyph");
        else
            shape->push_back(std::move(made));
    }
    return shapes;
}

const std::map<std::string, Shape, std::less<>>& All() {
    static const auto shapes = Read("ui/glyphs");
    return shapes;
}

float Distance(vec2 point, vec2 from, vec2 to) {
    const vec2 along = to - from, rest = point - from;
    const float length = glm::dot(along, along);
    const float t = length > 0 ? std::clamp(glm::dot(rest, along) / length, 0.f, 1.f) : 0;
    return glm::length(rest - along * t);
}

// Gives how deep a point is inside the line. If the line is filled, the area that it encloses is part of it.
// Outside, the result is below 0.
float Depth(const Line& line, vec2 point, float width) {
    float nearest = 1e9f;
    bool isInside = false;
    for (std::size_t i = 0; i + 1 < line.points.size(); ++i) {
        const vec2 a = line.points[i], b = line.points[i + 1];
        nearest = std::min(nearest, Distance(point, a, b));
        if ((a.y > point.y) != (b.y > point.y) && point.x < a.x + (point.y - a.y) / (b.y - a.y) * (b.x - a.x))
            isInside = !isInside;
    }
    return width / 2 + (line.isFilled && isInside ? nearest : -nearest);
}

}  // namespace

bool Has(std::string_view name) {
    return All().contains(name);
}

std::vector<std::string_view> Names() {
    std::vector<std::string_view> names;
    for (const auto& [name, shape] : All()) names.push_back(name);
    return names;
}

std::vector<std::uint8_t> Draw(std::string_view name, int size, float line) {
    std::vector<std::uint8_t> pixels(std::size_t(size) * size);
    const auto shape = All().find(name);
    if (shape == All().end()) return std::vector<std::uint8_t>(pixels.size(), 255);
    const float unit = grid / size;
    for (int y = 0; y < size; ++y)
        for (int x = 0; x < size; ++x) {
            const vec2 point((x + .5f) * unit, (y + .5f) * unit);
            float depth = -1e9f;
            for (const Line& one : shape->second)
                depth = std::max(depth, Depth(one, point, line > 0 ? line : one.width));
            pixels[std::size_t(y) * size + x] =
                std::uint8_t(std::clamp(depth / unit + .5f, 0.f, 1.f) * 255 + .5f);
        }
    return pixels;
}

}  // namespace platform::GlyphShapes
