#include "world/furnishing/rooms/ObjectsLoaderMusic.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "world/furnishing/rooms/MusicSeats.h"

COMPONENT(ObjectsLoaderMusic, instrumentStartActions, cameraInstrument, anchorsSmall, anchorsMedium,
          anchorsBig, anchorMicro, anchorCroma, duetoSpot)

void ObjectsLoaderMusic::Awake() {
    UNBUILT;
}
platform::Routine ObjectsLoaderMusic::LoadInstruments() {
    return UNBUILT;
}
Node ObjectsLoaderMusic::GetInstrument(Instrument) {
    return UNBUILT;
}
Node ObjectsLoaderMusic::CreateInstrument(Instrument) {
    return UNBUILT;
}
void ObjectsLoaderMusic::FinishInstrumentColocation(const DAO::Instrument_data&, Node, Node) {
    UNBUILT;
}
Node ObjectsLoaderMusic::GetInstrumentDestiny(const DAO::Instrument_data&) const {
    return UNBUILT;
}
void ObjectsLoaderMusic::ReUpdateInstrument(platform::Ref<TGenericInstrument>) {
    UNBUILT;
}
void ObjectsLoaderMusic::DeleteOldInstruments() {
    UNBUILT;
}
void ObjectsLoaderMusic::InitFreeSeats() {
    UNBUILT;
}
ObjectsLoaderMusic::Seat ObjectsLoaderMusic::CheckFreeMusicSeat(Character, Seat) const {
    return UNBUILT;
}
ObjectsLoaderMusic::Seat ObjectsLoaderMusic::GetFreeMusicSeat(Character, platform::Ref<TGenericInstrument>) {
    return UNBUILT;
}
void ObjectsLoaderMusic::SetInstrumentCameraPosition(Seat, platform::Ref<TGenericInstrument>) {
    UNBUILT;
}
void ObjectsLoaderMusic::ReturnAndSetFreeMusicSeat(Character, Seat) {
    UNBUILT;
}
Node ObjectsLoaderMusic::InitializePassiveSeat(const DAO::Instrument_data&) {
    return UNBUILT;
}
void ObjectsLoaderMusic::SetPassiveInstrumentCameraPosition(platform::Ref<TGenericInstrument>) {
    UNBUILT;
}
void ObjectsLoaderMusic::HidePassiveSeat() {
    UNBUILT;
}
