#include "world/places/CineMobile.h"

#include <utility>

#include "platform/render/Ambience.h"
#include "platform/scene/ComponentType.h"

using namespace platform;

COMPONENT_FROM(CineMobile, PlaceEvent, cinemaLightsOn, cinemaLightsOff)

static constexpr float dusk = 2;  // seconds from one light to the other

Routine CineMobile::cSetup() {
    co_await Cinema::cSetup();
    SetHallLights(true);
    co_await cFillHall(10, 15);
    OpenDoors();
}

void CineMobile::SetHallLights(bool on) {
    if (std::exchange(isLit_, on) == on) return;  // the player may leave before the film
    const AmbientCinema& next = on ? cinemaLightsOn : cinemaLightsOff;
    for (const Node& object : next.objectsList)
        if (object) object->SetActive(!object->IsActiveSelf());

    const Colour colour = Ambience::Current().colour;
    const float power = Ambience::Current().power;
    const auto fade = [&next, colour, power](float t) {
        Ambience::Current().colour = Mix(colour, next.colorAmbient, t);
        Ambience::Current().power = Between(power, next.ambientIntensity, t);
    };
    GetTweens().StopAll();
    GetTweens().Start(dusk, Ease::InOutQuad, fade, {}, {.realTime = false});
}
