// Chance. One shared generator, so that a seed repeats a whole run; make a Random of your own
// where a row of numbers must not depend on what else happens.
#pragma once
#include <cstddef>
#include <cstdint>

namespace platform {

class Random {
public:
    explicit Random(std::uint64_t seed) { Seed(seed); }
    void Seed(std::uint64_t seed);
    std::uint64_t Next();
    int Range(int from, int to);        // `to` is never reached; gives `from` if there is nothing between
    float Range(float from, float to);  // both ends can come
    float Value() { return Range(0.f, 1.f); }
    std::size_t Index(std::size_t count) { return count ? Next() % count : 0; }

    static Random& Shared();
    static Random& Looks();  // for what is only seen and heard: it must not change what happens

private:
    std::uint64_t state_[2];
};

}  // namespace platform
