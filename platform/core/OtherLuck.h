// As long as one of these lives, chance goes another way. Afterwards all goes on as if nothing had been
// drawn.
#pragma once
#include "platform/core/Random.h"

namespace platform {

class OtherLuck {
public:
    OtherLuck() = default;
    explicit OtherLuck(std::int64_t seed) {
        Random::Shared().Seed(std::uint64_t(seed));
    }  // the same each time
    OtherLuck(const OtherLuck&) = delete;
    OtherLuck& operator=(const OtherLuck&) = delete;
    ~OtherLuck() { Random::Shared() = before_; }

private:
    const Random before_ = Random::Shared();
};

}  // namespace platform
