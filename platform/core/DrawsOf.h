// While it lives, the shared draws follow from its seed alone; then they go on as if nothing had been drawn.
//     const DrawsOf luck(seedOfThisHand);
#pragma once
#include <utility>

#include "platform/core/Random.h"

namespace platform {

class DrawsOf {
public:
    explicit DrawsOf(std::uint64_t seed) : other_(seed) { std::swap(Random::Shared(), other_); }
    ~DrawsOf() { std::swap(Random::Shared(), other_); }
    DrawsOf(const DrawsOf&) = delete;
    DrawsOf& operator=(const DrawsOf&) = delete;

private:
    Random other_;
};

}  // namespace platform
