// A number that stands for many values: if one of them changes, it does too.
#pragma once
#include <cstdint>
#include <cstring>

namespace platform {

struct Stamp {
    std::uint64_t value = 14695981039346656037u;

    template <class T>
    Stamp& Add(const T& part) {
        unsigned char bytes[sizeof(T)];
        std::memcpy(bytes, &part, sizeof(T));
        for (const unsigned char byte : bytes) value = (value ^ byte) * 1099511628211u;
        return *this;
    }
};

}  // namespace platform
