#include "world/places/CineMobile.h"

#include "platform/render/Ambience.h"
#include "platform/scene/ComponentType.h"

using namespace platform;

void ReadField(AmbientCinema& lighting, const FieldText& from) {
    const std::vector<std::string_view> words = Split(from.text, ' ');
    if (words.size() < 2) from.Refuse("a colour, a power, and the names of objects");
    ReadField(lighting.colorAmbient, {words[0], from.object});
    ReadField(lighting.ambientIntensity, {words[1], from.object});
    for (std::size_t i = 2; i < words.size(); ++i)
        lighting.objectsList.push_back(FieldText{words[i], from.object}.FindObject());
}

COMPONENT_FROM(CineMobile, PlaceEvent, cinemaLightsOn, cinemaLightsOff)

void AmbientCinema::Apply() const {
    Ambience::Current().colour = colorAmbient;
    Ambience::Current().power = ambientIntensity;
    for (const Node& object : objectsList)
        if (object) object->SetActive(!object->IsActiveSelf());
}

Routine CineMobile::cSetup() {
    co_await PlaceEvent::cSetup();
    SetHallLights(true);
    co_await cFillHall(10, 15);
    OpenDoors();
}
