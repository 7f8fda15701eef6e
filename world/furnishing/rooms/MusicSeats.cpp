#include "world/furnishing/rooms/MusicSeats.h"

#include <algorithm>

#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "characters/content/music/BaseMusicState.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Instrument_data.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/music/Instrument.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "world/furnishing/rooms/ObjectsLoaderMusic.h"
#include "world/objects/work/TGenericInstrument.h"

COMPONENT(ObjectsLoaderMusic_SeatDefinition, positionActive, positionPasive, cameraPositionSmallInstruments,
          cameraPositionBigInstruments)
COMPONENT(ObjectsLoaderMusic_PasiveSeat, actionPosition, taburete, peana, anchorMedium, anchorBig,
          cameraPositionSmallInstruments, cameraPositionBigInstruments)

void ObjectsLoaderMusic_SeatDefinition::Awake() {
    seatID = GetObject().GetIndex();
}

void ObjectsLoaderMusic::InitFreeSeats() {
    for (const Seat& seat : instrumentStartActions) {
        if (!seat) continue;
        seat->isBeingUsed = nullptr;
        if (duetoSpot) seat->positionPasive = duetoSpot->actionPosition;
    }
}

static bool IsHeldBy(const ObjectsLoaderMusic::Seat& seat, const Character& character) {
    return seat->isBeingUsed && character && seat->isBeingUsed->vidstarID == character->vidstarID;
}

// Guests and teammates take a seat when they set out for an instrument. If they are called away on the way,
// they still hold the seat, but don't need it.
static bool IsNeeded(const ObjectsLoaderMusic_SeatDefinition& seat) {
    const Character& holder = seat.isBeingUsed;
    if (!holder || holder->IsMainPlayer()) return bool(holder);
    const auto& order = holder->currentOrderQueue;
    return (order && dynamic_cast<const TGenericInstrument*>(order->targetObject.Get())) ||
           dynamic_cast<const BaseMusicState*>(holder->currentState);
}

// Everybody except the player tries the first seat last, to leave it free for the player.
ObjectsLoaderMusic::Seat ObjectsLoaderMusic::CheckFreeMusicSeat(Character character) const {
    std::vector<Seat> seats = instrumentStartActions;
    if (!seats.empty() && !(character && character->IsMainPlayer()))
        std::ranges::rotate(seats, seats.begin() + 1);
    const auto free = std::ranges::find_if(
        seats, [&](const Seat& seat) { return seat && (!IsNeeded(*seat) || IsHeldBy(seat, character)); });
    return free == seats.end() ? Seat() : *free;
}

ObjectsLoaderMusic::Seat ObjectsLoaderMusic::GetFreeMusicSeat(Character character,
                                                              platform::Ref<TGenericInstrument> instrument) {
    if (!instrument) return {};
    const Seat found = CheckFreeMusicSeat(character);
    if (!found) return {};
    if (character && !character->IsMainPlayer())
        ReturnAndSetFreeMusicSeat(character, found);  // the seat that they were called away from
    for (const Seat& seat : instrumentStartActions)
        if (seat && seat->seatID == found->seatID) seat->isBeingUsed = character;
    if (character && !Game::instance->player.empty() && character == Game::instance->player.front())
        SetInstrumentCameraPosition(found, instrument);
    return found;
}

// Puts the recording camera at the place that is meant for instruments of this size.
static void PutCamera(const platform::Ref<CameraWebCamRealtimeRT>& camera,
                      const TGenericInstrument& instrument, const Node& forSmall, const Node& forBig) {
    const auto row = InstrumentDAO::GetInstrument(std::int64_t(instrument.instrument));
    const Node& place = row && row->Instrument_size != 0 ? forBig : forSmall;
    if (!camera || !place) return;
    camera->GetObject().SetPosition(place->GetPosition());
    camera->GetObject().SetTurn(place->GetTurn());
}
void ObjectsLoaderMusic::SetInstrumentCameraPosition(Seat seat,
                                                     platform::Ref<TGenericInstrument> instrument) {
    if (seat && instrument)
        PutCamera(webCameraInstrument, *instrument, seat->cameraPositionSmallInstruments,
                  seat->cameraPositionBigInstruments);
}
void ObjectsLoaderMusic::SetPassiveInstrumentCameraPosition(platform::Ref<TGenericInstrument> instrument) {
    if (duetoSpot && instrument)
        PutCamera(webCameraInstrument, *instrument, duetoSpot->cameraPositionSmallInstruments,
                  duetoSpot->cameraPositionBigInstruments);
}

void ObjectsLoaderMusic::ReturnAndSetFreeMusicSeat(Character character, Seat forcedSeat) {
    if (!forcedSeat) return;
    for (const Seat& seat : instrumentStartActions)
        if (seat && IsHeldBy(seat, character)) seat->isBeingUsed = nullptr;
}

// ---- The partner of a duet
Node ObjectsLoaderMusic::InitializePassiveSeat(const DAO::Instrument_data& row) {
    if (!duetoSpot) return {};
    Show(duetoSpot->taburete, true);
    Show(duetoSpot->peana, row.Instrument_size == 1);
    if (row.Instrument_size == 2) return duetoSpot->anchorBig;
    return row.Instrument_size == 1 ? duetoSpot->anchorMedium : Node();
}
void ObjectsLoaderMusic::HidePassiveSeat() {
    if (!duetoSpot) return;
    Show(duetoSpot->taburete, false);
    Show(duetoSpot->peana, false);
}
