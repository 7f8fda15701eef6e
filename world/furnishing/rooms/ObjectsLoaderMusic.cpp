#include "world/furnishing/rooms/ObjectsLoaderMusic.h"

#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "data/tables/Instrument_data.h"
#include "platform/animation/Animator.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/music/Instrument.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "world/furnishing/FloorsOnShow.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/Placing.h"
#include "world/furnishing/rooms/MusicSeats.h"
#include "world/objects/work/TGenericInstrument.h"

COMPONENT(ObjectsLoaderMusic, instrumentStartActions, cameraInstrument, webCameraInstrument, anchorsSmall,
          anchorsMedium, anchorsBig, anchorMicro, anchorCroma, duetoSpot)

static constexpr int medium = 1, big = 2;  // Instrument_size

void ObjectsLoaderMusic::Awake() {
    if (!Game::instance) return;
    if (const auto engine = Engine::Get(); engine && engine->objectsLoader)
        engine->objectsLoader->SetInstrumentsGroup(this);
    StartRoutine(LoadInstruments());
    InitFreeSeats();
}

platform::Routine ObjectsLoaderMusic::LoadInstruments() {
    instrumentsLoaded.clear();
    co_await platform::NextFrame();
    if (!Loader::IsInHouse() || anchorsSmall.empty()) co_return;
    HidePassiveSeat();
    for (const auto* row : InstrumentDAO::GetPhysicalOwnedInstruments(PuchaseState::Purchased)) {
        PlaceIfMissing(*row);
        co_await platform::NextFrame();
    }
    ObjectsLoader::FillShelf();
}

void ObjectsLoaderMusic::PlaceIfMissing(const DAO::Instrument_data& row) {
    const auto instrument = Instrument(std::int64_t(row.Id));
    if (const auto known = instrumentsLoaded.find(instrument);
        known != instrumentsLoaded.end() && known->second)
        return;
    if (const Node place = GetInstrumentDestiny(row))
        FinishInstrumentColocation(row, GetInstrument(instrument), place);
}

Node ObjectsLoaderMusic::GetInstrument(Instrument instrument) {
    const auto placed = instrumentsLoaded.find(instrument);
    return placed != instrumentsLoaded.end() && placed->second ? placed->second
                                                               : CreateInstrument(instrument);
}

// Always makes a new instrument, because the partner in a duet may need a second one.
Node ObjectsLoaderMusic::CreateInstrument(Instrument instrument) {
    const std::string name(platform::NameOf(instrument));
    const Node object = Placing::Create("Musica/Instruments/" + name);
    if (!object) {
        platform::LogError("Error finding prefab instrument ", name);
        return {};
    }
    if (Node& known = instrumentsLoaded[instrument]; !known) known = object;
    if (auto* thing = object->GetComponent<TGenericInstrument>()) {
        thing->instrument = instrument;
        thing->goCameraWhenUsed = cameraInstrument;
        thing->cameraWebRT = webCameraInstrument;
    }
    if (auto* animator = object->GetComponent<platform::Animator>()) animator->SetEnabled(false);
    return object;
}

void ObjectsLoaderMusic::FinishInstrumentColocation(const DAO::Instrument_data& row, Node object,
                                                    Node place) {
    if (!object || !place) {
        if (object) object->Destroy();
        std::erase_if(instrumentsLoaded, [&](const auto& one) { return one.second == object; });
        if (Loader::IsInHouse())
            platform::LogError(row.Name, " : The object is null or this room does not have anchor for it!!");
        return;
    }
    Placing::PutByOffset(*object, *place);
}

// An instrument keeps its place while somebody plays it elsewhere in the room.
bool ObjectsLoaderMusic::HasInstrument(const platform::SceneObject& place) const {
    for (const auto& [instrument, thing] : instrumentsLoaded)
        if (thing && thing->NeedComponent<TGenericInstrument>().GetPlace() == &place) return true;
    return false;
}

Node ObjectsLoaderMusic::GetInstrumentDestiny(const DAO::Instrument_data& row) const {
    if (row.Name.starts_with("Micro")) return anchorMicro;
    const auto& places = row.Instrument_size == medium ? anchorsMedium
                         : row.Instrument_size == big  ? anchorsBig
                                                       : anchorsSmall;
    for (const Node& place : places)
        if (place && !HasInstrument(*place)) return place;
    if (Loader::IsInHouse())
        platform::LogWarning(
            "COULD NOT FIND ANCHOR (PROBABLY MISPELLED ON SCENE OR IN DATABASE FIELD prefab): ", row.Name);
    return {};
}

void ObjectsLoaderMusic::ReUpdateInstrument(platform::Ref<TGenericInstrument> instrument) {
    const auto row = InstrumentDAO::GetInstrument(std::int64_t(instrument->instrument));
    const Node object = GetInstrument(instrument->instrument);
    if (row && object) {
        if (auto* animator = instrument->GetObject().GetComponent<platform::Animator>())
            animator->SetEnabled(false);
        const bool wasCarried = row->Instrument_size < medium;
        const auto& places = row->Instrument_size == big ? anchorsBig : anchorsMedium;
        if (wasCarried || std::ranges::count(places, Node(object->GetParent())) == 0) {
            object->SetParent(GetObject());  // leave the old place first, so that it counts as free
            FinishInstrumentColocation(*row, object, GetInstrumentDestiny(*row));
        }
    }
    DeleteOldInstruments();
}

void ObjectsLoaderMusic::DeleteOldInstruments() {
    const auto owned = InstrumentDAO::GetPhysicalOwnedInstruments(PuchaseState::Purchased);
    std::erase_if(instrumentsLoaded, [&](const auto& one) {
        const auto isIt = [&](const auto* row) { return std::int64_t(row->Id) == std::int64_t(one.first); };
        if (std::ranges::any_of(owned, isIt)) return false;
        if (one.second) one.second->Destroy();
        return true;
    });
    for (const auto* row : owned) PlaceIfMissing(*row);
    FloorsOnShow::Refresh();
}
