// How the travelling cinema is lit: the light that comes from everywhere, and the things that are switched
// over.
//     cinemaLightsOff="5A5C8C 1 Lanterns, Film"        its colour, its power, and those things
#pragma once
#include <vector>

#include "platform/core/Math.h"
#include "platform/core/Ref.h"

namespace platform {
class SceneObject;
struct FieldText;
}  // namespace platform

struct AmbientCinema {
    platform::Colour colorAmbient;
    float ambientIntensity = 1;
    std::vector<platform::Ref<platform::SceneObject>>
        objectsList;  // what is on goes off, and the other way round

    friend void ReadField(AmbientCinema& field, const platform::FieldText& from);
};
