#include "world/objects/outside/TMovieSeat.h"

#include <cmath>

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "simulation/scene/Game.h"
#include "world/objects/HouseRules.h"
#include "world/places/Seating.h"

using namespace platform;

COMPONENT_FROM(TMovieSeat, TActionObject)

static constexpr float withinReach = .65f;  // metres to a neighbour

// A seat looks along -x, and its row runs along z.
void TMovieSeat::Start() {
    TActionObject::Start();
    SetName("_seat_cine");
    associatedPlayer = nullptr;
    trStart = &GetObject().AddChild("trStart");
    trStart->SetLocalPosition({-.445f, 0, -.32f});
    trStart->SetLocalDegrees({0, -90, 0});

    adjacentSeats.clear();
    for (const Ref<TObject>& thing : Game::instance->tObjects) {
        auto* other = dynamic_cast<TMovieSeat*>(thing.Get());
        if (!other || other == this) continue;
        const vec3 away = other->GetObject().GetPosition() - GetObject().GetPosition();
        if (std::hypot(away.x, away.z) < withinReach && std::abs(away.z) > std::abs(away.x))
            adjacentSeats.push_back(other);
    }
}

std::vector<MenuData> TMovieSeat::Offer() {
    if (!IsPlayerFree()) return {};
    return {Option("_seat_cine_action", 0)};
}

void TMovieSeat::OnActionClicked(int action) {
    NotClickedObject();
    if (action != 0) return;
    HouseRules::GetPlayer().CancelAllOrders();
    Seating::SendTo(HouseRules::GetPlayer(), *this);
}
