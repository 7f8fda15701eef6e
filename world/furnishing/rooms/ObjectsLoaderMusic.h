// The music room: finds a place for each instrument, and a seat for who plays it (MusicRoomSeats.cpp).
#pragma once
#include <map>
#include <vector>

#include "platform/core/Routine.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class CameraWebCamRealtimeRT;
class ObjectsLoaderMusic_PasiveSeat;
class ObjectsLoaderMusic_SeatDefinition;
class TGenericInstrument;
enum class Instrument : int;
namespace DAO {
struct Instrument_data;
}

class ObjectsLoaderMusic : public platform::Component {
public:
    using SeatDefinition = ObjectsLoaderMusic_SeatDefinition;
    using Seat = platform::Ref<ObjectsLoaderMusic_SeatDefinition>;

    void Awake() override;
    platform::Routine LoadInstruments();
    Node GetInstrument(Instrument instrument);
    Node CreateInstrument(Instrument instrument);
    void FinishInstrumentColocation(const DAO::Instrument_data& row, Node object, Node place);
    Node GetInstrumentDestiny(const DAO::Instrument_data& row) const;
    const std::map<Instrument, Node>& GetInstruments() const { return instrumentsLoaded; }
    void ReUpdateInstrument(platform::Ref<TGenericInstrument> instrument);
    void DeleteOldInstruments();  // and brings back what they had replaced

    // ---- Seats.
    void InitFreeSeats();
    Seat CheckFreeMusicSeat(Character character) const;
    Seat GetFreeMusicSeat(Character character, platform::Ref<TGenericInstrument> instrument);
    void SetInstrumentCameraPosition(Seat seat, platform::Ref<TGenericInstrument> instrument);
    void ReturnAndSetFreeMusicSeat(Character character, Seat forcedSeat);
    Node InitializePassiveSeat(const DAO::Instrument_data& row);
    void SetPassiveInstrumentCameraPosition(platform::Ref<TGenericInstrument> instrument);
    void HidePassiveSeat();

    std::vector<Seat> instrumentStartActions;
    Node cameraInstrument;
    platform::Ref<CameraWebCamRealtimeRT> webCameraInstrument;
    std::vector<Node> anchorsSmall, anchorsMedium, anchorsBig;
    Node anchorMicro, anchorCroma;
    platform::Ref<ObjectsLoaderMusic_PasiveSeat> duetoSpot;
    std::map<Instrument, Node> instrumentsLoaded;

private:
    void PlaceIfMissing(const DAO::Instrument_data& row);
    bool HasInstrument(const platform::SceneObject& place) const;
};
