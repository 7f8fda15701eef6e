// Functions of ObjectsLoader that are passed on to the room of the player's kind of channel, if there is one.
#include "data/tables/Cocina_utensilio_data.h"
#include "platform/core/Log.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/rooms/CocinaSpots.h"
#include "world/furnishing/rooms/ModaSpots.h"
#include "world/furnishing/rooms/MusicSeats.h"
#include "world/furnishing/rooms/ObjectsLoaderCocina.h"
#include "world/furnishing/rooms/ObjectsLoaderConsoles.h"
#include "world/furnishing/rooms/ObjectsLoaderModa.h"
#include "world/furnishing/rooms/ObjectsLoaderMusic.h"
#include "world/objects/work/TGenericIngrediente.h"
#include "world/objects/work/TGenericInstrument.h"
#include "world/objects/work/TGenericTaller.h"
#include "world/objects/work/TGenericUtensilio.h"

// ---- The gaming room
const std::map<GamingPlatformDAO::GamingPlatform, Node>* ObjectsLoader::GetConsoles() const {
    // Gives the address of the map that the room's loader returns by reference, not a copy, so
    // don't keep it longer than that loader. Null means that there is no gaming room, which is not
    // the same as an empty map.
    return consolesGroup ? &consolesGroup->GetConsoles() : nullptr;
}
void ObjectsLoader::ReUpdateConsoles() {
    // The loader is empty until the room has entered itself with SetConsolesGroup, so a call
    // before InitScene has brought the room does nothing.
    if (consolesGroup) consolesGroup->ReUpdateConsoles();
}
Node ObjectsLoader::CreateConsole(GamingPlatform platform) {
    // An empty Node is also the answer without a gaming room, so test it before placing anything.
    return consolesGroup ? consolesGroup->CreateConsole(platform) : Node();
}
Node ObjectsLoader::GetConsoleDestiny(const DAO::Gaming_platforms_owned& owned) const {
    return consolesGroup ? consolesGroup->GetConsoleDestiny(owned) : Node();
}

// ---- The music room
void ObjectsLoader::ReUpdateInstrument(platform::Ref<TGenericInstrument> instrument) {
    // Without a music room the instrument is left as it is, and no message is written.
    if (instrumentsGroup) instrumentsGroup->ReUpdateInstrument(instrument);
}
void ObjectsLoader::DeleteOldInstruments() {
    if (instrumentsGroup) instrumentsGroup->DeleteOldInstruments();
}
Node ObjectsLoader::GetInstrument(Instrument instrument) {
    // The plain Node() gives callers the same empty result to test, whatever kind of channel the
    // player has.
    return instrumentsGroup ? instrumentsGroup->GetInstrument(instrument) : Node();
}
Node ObjectsLoader::CreateInstrument(Instrument instrument) {
    return instrumentsGroup ? instrumentsGroup->CreateInstrument(instrument) : Node();
}
Node ObjectsLoader::GetInstrumentDestiny(const DAO::Instrument_data& row) const {
    // Unlike GetUtensilioDestiny and GetTallerDestiny, this writes no message when the room is
    // absent.
    return instrumentsGroup ? instrumentsGroup->GetInstrumentDestiny(row) : Node();
}
bool ObjectsLoader::CheckFreeMusicSeat() const {
    // Passes a default-made argument to the room's own check. Without a music room the answer is
    // false, the same as when no seat is free.
    return instrumentsGroup && instrumentsGroup->CheckFreeMusicSeat({});
}
ObjectsLoader::MusicSeat ObjectsLoader::GetFreeMusicSeat(Character character,
                                                         platform::Ref<TGenericInstrument> instrument) {
    // Without a music room the seat is empty, in keeping with the false of CheckFreeMusicSeat, so
    // the result has to be tested before use.
    return instrumentsGroup ? instrumentsGroup->GetFreeMusicSeat(character, instrument) : MusicSeat();
}
void ObjectsLoader::ReturnAndSetFreeMusicSeat(Character character, MusicSeat forcedSeat) {
    // The forced seat goes to the room's loader unchanged, even when it is empty; this function
    // doesn't choose one itself.
    if (instrumentsGroup) instrumentsGroup->ReturnAndSetFreeMusicSeat(character, forcedSeat);
}
Node ObjectsLoader::InitializePassiveSeat(const DAO::Instrument_data& row) {
    return instrumentsGroup ? instrumentsGroup->InitializePassiveSeat(row) : Node();
}
void ObjectsLoader::SetPassiveInstrumentCameraPosition(platform::Ref<TGenericInstrument> instrument) {
    if (instrumentsGroup) instrumentsGroup->SetPassiveInstrumentCameraPosition(instrument);
}
void ObjectsLoader::HidePassiveSeat() {
    if (instrumentsGroup) instrumentsGroup->HidePassiveSeat();
}

// ---- The kitchen
ObjectsLoader::Utensilio ObjectsLoader::GetUtensilio(std::int64_t id) {
    // The id is looked up in the table first, and an unknown id gives an empty result without
    // asking the kitchen. This form always asks for the static copy; use the one with a row to get
    // the other.
    const auto row = UtensilioDAO::GetById(id);
    return row ? GetUtensilio(*row, true) : Utensilio();
}
ObjectsLoader::Utensilio ObjectsLoader::GetUtensilio(const DAO::Cocina_utensilio_data& row, bool isStatic) {
    return cocinaGroup ? cocinaGroup->GetUtensilio(row, isStatic) : Utensilio();
}
Node ObjectsLoader::GetUtensilioDestiny(const DAO::Cocina_utensilio_data& row) const {
    // A missing kitchen is logged here because an empty anchor alone wouldn't tell the caller
    // whether the room or just the place is absent.
    if (cocinaGroup) return cocinaGroup->GetCocinaUtilAnchor(row);
    platform::LogInfo("COCINA GROUP ES NULL");
    return {};
}
void ObjectsLoader::ReUpdateCocinaUtensilio(Utensilio utensilio, bool isStatic) {
    // isStatic must say which of the two copies is meant, since the kitchen's loader is told
    // nothing else about it here.
    if (cocinaGroup) cocinaGroup->ReUpdateCocinaUtensilio(utensilio, isStatic);
}
void ObjectsLoader::DeleteOldCocinaTools() {
    if (cocinaGroup) cocinaGroup->DeleteOldCocinaTools();
}
platform::Ref<ObjectsLoaderCocina_StartAction> ObjectsLoader::GetCocinaSeat() const {
    // The nullptr becomes an empty Ref, so the caller tests the result just as it would test a
    // seat.
    return cocinaGroup ? cocinaGroup->GetCocinaSeat() : nullptr;
}
bool ObjectsLoader::CheckFreeCocinaSeat_Collaborator() const {
    // False covers both no kitchen and no free seat; the caller can't tell them apart.
    return cocinaGroup && cocinaGroup->CheckFreeCocinaSeat_Collaborator();
}
platform::Ref<ObjectsLoaderCocina_CollaboratorAction> ObjectsLoader::GetFreeCocinaSeat_Collaborator(
    Character character) {
    return cocinaGroup ? cocinaGroup->GetFreeCocinaSeat_Collaborator(character) : nullptr;
}
void ObjectsLoader::ReturnAndSetFreeCocinaSeat_Collaborator(Character character) {
    // Returns nothing, so a caller that needs the seat itself asks GetFreeCocinaSeat_Collaborator.
    if (cocinaGroup) cocinaGroup->ReturnAndSetFreeCocinaSeat_Collaborator(character);
}
platform::Ref<TGenericIngrediente> ObjectsLoader::GetIngrediente(int ingredientFamily) {
    return cocinaGroup ? cocinaGroup->GetIngrediente(ingredientFamily) : nullptr;
}
void ObjectsLoader::DisposeIngredient(platform::Ref<TGenericIngrediente> ingredient) {
    // The ingredient goes back to the same loader that GetIngrediente asked for it; without a
    // kitchen it is left untouched.
    if (cocinaGroup) cocinaGroup->DisposeIngredient(ingredient);
}

// ---- The fashion studio
ObjectsLoader::Taller ObjectsLoader::GetTaller(const DAO::Moda_shop_data& row) {
    // Without a studio this and GetTallerTemporal both give an empty Taller, with no message.
    return modaGroup ? modaGroup->GetTaller(row) : Taller();
}
ObjectsLoader::Taller ObjectsLoader::GetTallerTemporal(const DAO::Moda_shop_data& row) {
    return modaGroup ? modaGroup->GetTallerTemporal(row) : Taller();
}
Node ObjectsLoader::GetTallerDestiny(const DAO::Moda_shop_data& row) const {
    // Logs a missing studio, as GetUtensilioDestiny does for the kitchen, so that it can be told
    // from a row without an anchor.
    if (modaGroup) return modaGroup->GetModaTallerAnchor(row);
    platform::LogInfo("modaGroup ES NULL");
    return {};
}
void ObjectsLoader::FinishModaUtilColocation(const DAO::Moda_shop_data& row, Taller taller) {
    // Without a studio the workshop stays where it is and only a message is written, because the
    // anchors belong to the studio's loader.
    if (modaGroup)
        modaGroup->FinishModaUtilColocation(row, taller);
    else
        platform::LogInfo("modaGroup ES NULL");
}
void ObjectsLoader::ReUpdateModaTaller(Taller taller) {
    if (modaGroup) modaGroup->ReUpdateModaTaller(taller);
}
void ObjectsLoader::DeleteOldModaTools() {
    if (modaGroup) modaGroup->DeleteOldModaTools();
}
Node ObjectsLoader::ShowWorkshopExtraProp1(Character character, const DAO::Moda_shop_data& row) {
    // The row is passed on with the character, so the studio's loader decides which prop fits; an
    // empty Node means that there is nothing to hold on to.
    return modaGroup ? modaGroup->ShowWorkshopExtraProp1(character, row) : Node();
}
Node ObjectsLoader::ShowWorkshopExtraProp2(Character character, const DAO::Moda_shop_data& row) {
    return modaGroup ? modaGroup->ShowWorkshopExtraProp2(character, row) : Node();
}
platform::Ref<ObjectsLoaderModa_StartAction> ObjectsLoader::GetModaSeat() const {
    return modaGroup ? modaGroup->GetModaSeat() : nullptr;
}
bool ObjectsLoader::CheckFreeModaSeat_Collaborator() const {
    // The loader is tested first, so without a studio the answer is false and no call is made.
    return modaGroup && modaGroup->CheckFreeModaSeat_Collaborator();
}
platform::Ref<ObjectsLoaderModa_CollaboratorAction> ObjectsLoader::GetFreeModaSeat_Collaborator(
    Character character) {
    return modaGroup ? modaGroup->GetFreeModaSeat_Collaborator(character) : nullptr;
}
void ObjectsLoader::ReturnAndSetFreeModaSeat_Collaborator(Character character) {
    if (modaGroup) modaGroup->ReturnAndSetFreeModaSeat_Collaborator(character);
}
platform::Ref<ObjectsLoaderModa_VideoRoom> ObjectsLoader::GetModaVideoRoom() const {
    // Reads the loader's field at the moment of the call, so it gives whatever is set there then.
    return modaGroup ? modaGroup->videoRoom : nullptr;
}
