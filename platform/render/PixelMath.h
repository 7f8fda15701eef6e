// Calculates with all four parts of a pixel at once, because the processor can do that as fast as with one.
#pragma once
#include <cstdint>
#include <cstring>

namespace platform {

using Four = float __attribute__((vector_size(16)));
using FourBytes = std::uint8_t __attribute__((vector_size(4)));

inline Four ReadPixel(const std::uint8_t* from) {
    FourBytes bytes;
    std::memcpy(&bytes, from, sizeof bytes);
    return __builtin_convertvector(bytes, Four);
}
inline void WritePixel(Four parts, std::uint8_t* to) {
    parts = __builtin_elementwise_min(__builtin_elementwise_max(parts, Four{}), Four{} + 255);
    const FourBytes bytes = __builtin_convertvector(parts, FourBytes);
    std::memcpy(to, &bytes, sizeof bytes);
}

}  // namespace platform
