/*
 * Draws numbers from 128 bits of state, which Seed fills from one number, so equal seeds give
 * equal rows.
 */
#include "platform/core/Random.h"

#include <bit>
#include <random>

namespace platform {

void Random::Seed(std::uint64_t seed) {
    for (std::uint64_t& part : state_) {  // spreads even small seeds over all bits
        seed += 0x9E3779B97F4A7C15;
        std::uint64_t mixed = (seed ^ (seed >> 30)) * 0xBF58476D1CE4E5B9;
        mixed = (mixed ^ (mixed >> 27)) * 0x94D049BB133111EB;
        part = mixed ^ (mixed >> 31);
    }
}

std::uint64_t Random::Next() {  // xoroshiro128+
    const std::uint64_t first = state_[0], second = state_[1] ^ first, result = first + state_[1];
    state_[0] = std::rotl(first, 24) ^ second ^ (second << 16);
    state_[1] = std::rotl(second, 37);
    return result;
}

int Random::Range(int from, int to) {
    if (to <= from) return from;
    // Scales the upper 32 bits to the width without a division: for 0 to 6, a draw of 0x80000000
    // gives 3.
    return int(from + std::int64_t((Next() >> 32) * std::uint64_t(std::int64_t(to) - from) >> 32));
}

float Random::Range(float from, float to) {
    // A float holds 24 bits exactly, and dividing by the largest such number lets the upper end
    // come.
    return from + (to - from) * (float(Next() >> 40) / float((1 << 24) - 1));
}

Random& Random::Shared() {
    static Random shared((std::uint64_t(std::random_device{}()) << 32) | std::random_device{}());
    return shared;
}

Random& Random::Looks() {
    static Random looks(1);
    return looks;
}

}  // namespace platform
