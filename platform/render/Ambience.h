// The light that comes from everywhere, and what is seen behind everything. The last active one counts.
//     <Ambience colour="A8A8A8" power="1" top="D4DEED" bottom="B8C7DE"/>
//     Ambience::Current().colour = {.9f, .9f, .9f};      // also without any in the scene
#pragma once
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {

class Ambience : public Component {
public:
    Colour colour{.66f, .66f, .66f};
    float power = 1;
    Colour bounce{.72f, .65f, .54f};                         // what the floor throws back
    Colour top{.83f, .87f, .93f}, bottom{.72f, .78f, .87f};  // the background

    static Ambience& Current();

    void OnEnable() override;
    void OnDisable() override;
};

}  // namespace platform
