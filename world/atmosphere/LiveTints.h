// Lets an animation change the colours of the models at and below this object.
//     Harbor  LiveTints.tint1  0 8FD0F5,  3 FFA878
#pragma once
#include <array>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

class LiveTints : public platform::Component {
public:
    // Alpha 0: as it is.
    platform::Colour tint1{1, 1, 1, 0}, tint2{1, 1, 1, 0}, tint3{1, 1, 1, 0}, tint4{1, 1, 1, 0};

    void LateUpdate() override;

private:
    std::array<platform::Colour, 4> shown_{tint1, tint2, tint3, tint4};
};
