#include "world/places/EveningColour.h"

#include <array>

#include "data/tables/Event.h"
#include "platform/render/Ambience.h"
#include "platform/render/Light.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Tonight.h"
#include "world/atmosphere/LiveTints.h"
#include "world/places/EveningCrowd.h"

using namespace platform;

COMPONENT(EveningColour)

static constexpr Colour ink{.2f, .161f, .29f, 1};

static std::array<Colour, 4> ShadesOfTonight() {
    constexpr Colour coral{.918f, .467f, .384f, 1}, white{1, 1, 1, 1};
    const DAO::Event* const event = Tonight::GetEvent();
    const Colour asked =
        event && EventDAO::AsksForColor(*event) ? ClothDAO::GetColorEngine(event->Drescode_id_color) : coral;
    return {asked, Mix(asked, white, .4f), Mix(asked, ink, .3f), Mix(asked, white, .7f)};
}

// The crowd gets its colours before anybody in it starts, because they dress then.
void EveningColour::Awake() {
    const auto shades = ShadesOfTonight();
    GetObject().NeedComponent<EveningCrowd>().tops.assign(shades.begin(), shades.end() - 1);
}

void EveningColour::Start() {
    const auto [asked, light, dark, pale] = ShadesOfTonight();
    for (LiveTints* things : World::Get().FindComponents<LiveTints>())
        things->tint1 = asked, things->tint2 = light, things->tint3 = dark, things->tint4 = pale;
    for (Light* lamp : World::Get().FindComponents<Light>()) lamp->colour = pale;
    Ambience::Current().top = Mix(dark, ink, .6f);
    Ambience::Current().bottom = dark;
}
