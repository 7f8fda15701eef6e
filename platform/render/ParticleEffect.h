// How particles look and move: a text file under assets/effects/, a line for each setting.
// clang-format off
//     picture   heart              # heart, star, spark, smoke, ring, thumb, note, bubble, flake, or a picture's path
//     rate      6                  # new ones a second; 0 for bursts only
//     burst     12                 # at the start
//     seconds   2                  # emits so long; 0: until it is stopped
//     life      1.2 1.8            # seconds each lives; two numbers: by chance between them
//     from      0.2 0 0.2          # they begin in a box of this size around the object
//     speed     0.4 0.7            # metres a second, along `towards`
//     towards   0 1 0              # as the object sees it
//     spread    25                 # degrees around it
//     pull      0 -0.3 0           # metres a second, each second
//     drag      0.5                # share of its speed lost each second
//     size      0.08 0.14          # metres at first
//     grows     1.5                # times as large at the end
//     turn      -20 20             # degrees at first
//     spin      -40 40             # degrees a second
//     colours   F2A9BD EE8F7C      # one by chance for each
//     fades     0.15 0.6           # parts of its life at which it is all there, and begins to go
//     adds      true               # it shines instead of covering
// clang-format on
// A setting that is left out keeps the value it has in ParticleEffect.
#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "platform/core/Math.h"
#include "platform/resources/Resources.h"

namespace platform {

class Texture;

class ParticleEffect : public Resource {
public:
    static std::shared_ptr<ParticleEffect> Load(std::string_view path);
    static std::shared_ptr<ParticleEffect> Read(const Resources::File& file);

    std::shared_ptr<Texture> picture;
    float rate = 0, seconds = 0;
    int burst = 0;
    vec2 life{1}, speed{0}, size{.1f}, turn{0}, spin{0};  // by chance between both
    vec3 from{0}, towards{0, 1, 0}, pull{0};
    float spread = 0, drag = 0, grows = 1;
    std::vector<Colour> colours{Colour{}};
    vec2 fades{.1f, .7f};
    bool adds = false;
};

}  // namespace platform
