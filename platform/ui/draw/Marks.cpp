#include "platform/ui/draw/Marks.h"

namespace platform {
namespace {

constexpr int largest = 512;  // texels; larger corners get fewer texels than pixels, and softer edges

float Held(float value) {
    return std::clamp(value, 0.f, 1.f);
}

// Gives how far a point is inside a rounded corner whose sides never end.
float Depth(float x, float y, float radius) {
    if (x >= radius || y >= radius) return std::min(x, y);
    return radius - std::hypot(radius - x, radius - y);
}

// Gives how much of a point is covered by a rounded corner with a Gaussian blur. The blur is exact along x,
// and is the sum of several rows along y.
float Blurred(float x, float y, float radius, float sigma) {
    const int steps = 24;
    const float reach = 3 * sigma, root = sigma * 1.41421356f;
    float sum = 0, weights = 0;
    for (int i = 0; i < steps; ++i) {
        const float offset = reach * (2 * (i + .5f) / steps - 1), row = y + offset;
        const float weight = std::exp(-offset * offset / (2 * sigma * sigma));
        weights += weight;
        if (row < 0) continue;
        const float up = std::max(radius - row, 0.f);
        const float edge = radius - std::sqrt(std::max(radius * radius - up * up, 0.f));
        sum += weight * (.5f + .5f * std::erf((x - edge) / root));
    }
    return sum / weights;
}

}  // namespace

const CornerMark& Marks::Get(Kind kind, float radius, float parameter, float extent) {
    const auto key = [](float value) { return std::uint64_t(std::lround(value * 4)) & 0xFFFF; };
    const std::uint64_t name =
        std::uint64_t(kind) << 48 | key(radius) << 32 | key(parameter) << 16 | key(extent);
    const auto found = all_.find(name);
    if (found != all_.end()) return found->second;

    const float sigma = std::max(parameter / 2, .5f);
    const float margin = kind == Kind::Shadow ? std::ceil(3 * sigma) : 1;
    float density = kind == Kind::Shadow ? std::min(1.f, 5 / sigma) : 1;
    density = std::min(density, largest / (margin + extent + 1));
    const int size = int(std::ceil((margin + extent) * density)) + 1;

    std::vector<std::uint8_t> pixels(std::size_t(size) * size);
    for (int row = 0; row < size; ++row)
        for (int column = 0; column <= row; ++column) {
            // The last row and the last column stand for everything farther inside.
            const float far = 1e4f;
            const float x = column == size - 1 ? far : (column + .5f) / density - margin;
            const float y = row == size - 1 ? far : (row + .5f) / density - margin;
            float covered = 0;
            if (kind == Kind::Shadow) {
                covered = Blurred(x, y, radius, sigma);
            } else {
                const float depth = Depth(x, y, radius) * density;
                covered = Held(depth + .5f);
                if (kind == Kind::Ring) covered = std::min(covered, Held(parameter * density - depth + .5f));
            }
            pixels[row * size + column] = pixels[column * size + row] = std::uint8_t(covered * 255 + .5f);
        }
    const std::optional<ivec2> at = atlas_.Add({size, size}, std::move(pixels));
    if (!at) throw AtlasFull();
    return all_[name] = CornerMark{vec2(*at), margin, density, size - .5f};
}

const CornerMark& Marks::Corner(float radius, float extent) {
    return Get(Kind::Corner, radius, 0, extent);
}
const CornerMark& Marks::Ring(float radius, float width, float extent) {
    return Get(Kind::Ring, radius, width, extent);
}
const CornerMark& Marks::Shadow(float radius, float blur, float extent) {
    return Get(Kind::Shadow, radius, blur, extent);
}

vec2 Marks::Solid() {
    if (solid_.x < 0) {
        const std::optional<ivec2> at = atlas_.Add({3, 3}, std::vector<std::uint8_t>(9, 255));
        if (!at) throw AtlasFull();
        solid_ = vec2(*at) + 1.5f;
    }
    return solid_;
}

void Marks::Clear() {
    all_.clear();
    solid_ = vec2(-1);
}

}  // namespace platform
