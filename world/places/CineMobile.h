// A cinema for slow machines: only the light from everywhere changes.
//     <CineMobile cinemaLightsOn="C0B8B0 1" cinemaLightsOff="404060 0.8 Film Lamps"/>
#pragma once
#include <vector>

#include "platform/core/Math.h"
#include "world/places/Cinema.h"

namespace platform {
struct FieldText;
}

struct AmbientCinema {
    platform::Colour colorAmbient{1, 1, 1, 1};
    float ambientIntensity = 1;
    std::vector<Node> objectsList;  // shown ones are hidden, hidden ones shown

    void Apply() const;
    friend void ReadField(AmbientCinema& lighting, const platform::FieldText& from);
};

class CineMobile : public Cinema {
public:
    platform::Routine cSetup() override;

    AmbientCinema cinemaLightsOn, cinemaLightsOff;

protected:
    void SetHallLights(bool on) override { (on ? cinemaLightsOn : cinemaLightsOff).Apply(); }
};
