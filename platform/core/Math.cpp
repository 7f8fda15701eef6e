/*
 * Turns colours into hex text and back, makes and reads quaternions, and blends values.
 * TurnFromDegrees and DegreesFromTurn rely on the same order of axes, so neither can change alone.
 * The blends hold the amount within 0 to 1, so nothing overshoots.
 */
#include "platform/core/Math.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <cstdio>
#include <glm/geometric.hpp>
#include <glm/gtc/matrix_transform.hpp>
#include <glm/trigonometric.hpp>

#include "platform/core/Log.h"

namespace platform {

Colour Colour::FromHex(std::string_view hex) {
    std::string_view digits = hex;
    if (digits.starts_with('#')) digits.remove_prefix(1);
    std::uint32_t value = 0;
    const auto [end, error] = std::from_chars(digits.data(), digits.data() + digits.size(), value, 16);
    if (error != std::errc() || end != digits.data() + digits.size() ||
        (digits.size() != 6 && digits.size() != 8)) {
        LogError("\"", hex, "\" is no colour; write it like 14786D or 14786D80");
        return {1, 0, 1, 1};
    }
    // Six digits move up to make room for a full alpha: 14786D becomes 14786DFF, and red is then
    // 0x14, which is 20 / 255.
    if (digits.size() == 6) value = value << 8 | 0xFF;
    const auto part = [&](int shift) { return float(value >> shift & 0xFF) / 255; };
    return {part(24), part(16), part(8), part(0)};
}

std::string Colour::ToHex() const {
    const auto byte = [](float part) { return int(std::lround(std::clamp(part, 0.f, 1.f) * 255)); };
    char text[9];
    // Alpha is compared after rounding, so .999 counts as opaque and is left out.
    std::snprintf(text, sizeof text, byte(a) == 255 ? "%02X%02X%02X" : "%02X%02X%02X%02X", byte(r), byte(g),
                  byte(b), byte(a));
    return text;
}

Colour Mix(Colour from, Colour to, float amount) {
    return {Between(from.r, to.r, amount), Between(from.g, to.g, amount), Between(from.b, to.b, amount),
            Between(from.a, to.a, amount)};
}

quat TurnFromDegrees(vec3 degrees) {
    const vec3 angle = glm::radians(degrees);
    return glm::angleAxis(angle.y, vec3(0, 1, 0)) * glm::angleAxis(angle.x, vec3(1, 0, 0)) *
           glm::angleAxis(angle.z, vec3(0, 0, 1));
}

vec3 DegreesFromTurn(quat turn) {
    const glm::mat3 m = glm::mat3_cast(turn);  // its columns are the directions of x, y and z
    const float x = std::asin(std::clamp(-m[2][1], -1.f, 1.f));
    // Looking straight up or down, y and z turn about the same line, so the whole turn is given to
    // y and z stays 0.
    if (std::abs(m[2][1]) > .99999f) return glm::degrees(vec3(x, std::atan2(-m[0][2], m[0][0]), 0));
    return glm::degrees(vec3(x, std::atan2(m[2][0], m[2][2]), std::atan2(m[0][1], m[1][1])));
}

quat TurnTowards(vec3 direction, vec3 up) {
    if (glm::dot(direction, direction) < 1e-12f) return {1, 0, 0, 0};
    const vec3 z = glm::normalize(direction);
    vec3 x = glm::cross(up, z);
    // If up lies along the direction, their cross product is nearly zero and can't be normalized;
    // an axis well away from the direction takes its place.
    if (glm::dot(x, x) < 1e-8f) x = glm::cross(std::abs(z.x) < .9f ? vec3(1, 0, 0) : vec3(0, 0, 1), z);
    x = glm::normalize(x);
    return glm::normalize(glm::quat_cast(glm::mat3(x, glm::cross(z, x), z)));
}

float Between(float from, float to, float amount) {
    return from + (to - from) * std::clamp(amount, 0.f, 1.f);
}

float TurnBetween(float from, float to, float amount) {
    // From 350 to 10 the difference of -340 becomes 20, so halfway is 360; the result isn't
    // wrapped back.
    return from + std::remainder(to - from, 360.f) * std::clamp(amount, 0.f, 1.f);
}

}  // namespace platform
