// How tall and how sturdy somebody is, so that no two stand there like copies.
//     Stature::Draw(chance).Give(skeleton);
// The star is 1 and 1: all that people do with each other was made for that, and for those a little smaller
// or taller.
#pragma once
#include <cstdint>

namespace platform {
class Random;
class Skeleton;
}  // namespace platform

struct Stature {
    float height = 1;
    float girth = 1;  // of trunk and limbs; the head keeps its size

    static Stature Of(std::int64_t vidstar);  // always the same one, and near enough to the star for a kiss
    static Stature Draw(platform::Random& chance, float smallest, float tallest);
    void Give(platform::Skeleton& skeleton) const;
};
