// The body of a function that is declared but not built yet is one line:
//     void Door::Open() { UNBUILT; }
//     int Door::Price() const { return UNBUILT; }
// It logs once and gives nothing: 0, none, an empty text. `./check` counts what is left.
#pragma once
#include <source_location>

namespace platform {

struct Nothing {
    template <class T>
    operator T() const {
        return T();
    }
};

Nothing LogUnbuilt(std::source_location where = std::source_location::current());

}  // namespace platform

#define UNBUILT ::platform::LogUnbuilt()
