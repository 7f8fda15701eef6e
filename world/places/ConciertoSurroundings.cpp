#include "world/places/ConciertoSurroundings.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "simulation/engine/Engine.h"

COMPONENT(ConciertoSurroundings, byHouse)

void ConciertoSurroundings::InitChanges() {
    const auto house = std::size_t(Engine::Get()->current_house);
    for (const Node& view : byHouse) Show(view, house < byHouse.size() && view == byHouse[house]);
}
