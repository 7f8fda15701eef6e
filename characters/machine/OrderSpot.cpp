#include "characters/machine/OrderSpot.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/SceneObject.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/rooms/CocinaSpots.h"
#include "world/furnishing/rooms/ModaSpots.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/ways/TWindow.h"
#include "world/objects/work/TGenericInstrument.h"

using namespace platform;
using enum EPlayerStates;

namespace {

// Returns the house's main place to work if the order has one, else the place for a teammate.
template <class Own, class Others>
SceneObject* FindWorkplace(const Ref<Own>& own, const Ref<Others>& others, bool leads) {
    if (own) return (leads ? own->positionActive : own->positionPasive).Get();
    return others ? &others->GetObject() : nullptr;
}

// The place for the second of two people.
SceneObject* FindSecondPlace(const TObject* object) {
    if (const auto* console = dynamic_cast<const TGenericConsole*>(object))
        return console->trDuoPassive.Get();
    if (const auto* instrument = dynamic_cast<const TGenericInstrument*>(object))
        return instrument->trDuoPassive.Get();
    return nullptr;
}

SceneObject* FindPlace(const OrderQueue& order) {
    const EPlayerStates wanted = order.wantedState;
    const bool isDuo = IsDuo(wanted), leads = !isDuo || order.playerIsActive;
    const CocinaStateData& kitchen = order.cocinaStatedata;
    if (SceneObject* place =
            FindWorkplace(kitchen.myCocinaStartAction, kitchen.colaboratorStartAction, leads))
        return place;
    const ModaStateData& studio = order.modaStatedata;
    if (SceneObject* place = FindWorkplace(studio.myModaStartAction, studio.colaboratorStartAction, leads))
        return place;

    if (wanted == PS_CreateRecetaAuto)  // beside the stove
        if (const auto& loader = Engine::Get()->objectsLoader)
            if (const auto stove = loader->GetCocinaSeat()) return stove->positionPasive.Get();

    const TObject* object = order.targetObject.Get();
    if (const auto* computer = dynamic_cast<const TComputer*>(object)) {
        if (wanted == PS_Repair && computer->trStartRepair) return computer->trStartRepair.Get();
        if (wanted == PS_ArrowShot && computer->trStartShot) return computer->trStartShot.Get();
    }
    if (const auto* window = dynamic_cast<const TWindow*>(object); window && wanted == PS_ArrowOut)
        return window->trEndInner.Get();
    if (!leads)
        if (SceneObject* place = FindSecondPlace(object)) return place;
    const auto* action = dynamic_cast<const TActionObject*>(object);
    return action ? action->trStart.Get() : nullptr;
}

// At home, a musician first walks to the instrument.
std::optional<vec3> FindInstrument(const PlayerStateManager& character, const OrderQueue& order) {
    const auto* instrument = dynamic_cast<const TGenericInstrument*>(order.targetObject.Get());
    const bool plays = order.wantedState == PS_PlayMusic || order.wantedState == PS_PlayMusicAuto ||
                       order.wantedState == PS_PlayMusicDuo;
    if (!instrument || !plays || !Loader::IsInHouse()) return {};
    return instrument->FindWayTo(character);
}

}  // namespace

std::optional<vec3> FindSpot(const PlayerStateManager& character, const OrderQueue& order) {
    const EPlayerActions action = character.currentAction;
    if (action == EPlayerActions::PA_Goto || action == EPlayerActions::PA_DanceFloor ||
        action == EPlayerActions::PA_PreparePartyInvite)
        return order.targetPosition;
    if (const std::optional<vec3> reach = FindInstrument(character, order)) return reach;
    if (const SceneObject* place = FindPlace(order)) return place->GetPosition();
    return {};
}
