#include "world/furnishing/ObjectsLoader.h"

#include "platform/core/Unbuilt.h"

platform::Routine ObjectsLoader::InitScene() {
    return UNBUILT;
}
void ObjectsLoader::GetSceneReferences() {
    UNBUILT;
}
platform::Routine ObjectsLoader::LoadSceneObjects() {
    return UNBUILT;
}
platform::Routine ObjectsLoader::GenerateChannelObjects() {
    return UNBUILT;
}
platform::Routine ObjectsLoader::LoadSceneTech() {
    return UNBUILT;
}
Node ObjectsLoader::CreateDecoration(const DAO::Decoration_item&) {
    return UNBUILT;
}
Node ObjectsLoader::GetDecorationDestiny(const DAO::Decoration_item&) const {
    return UNBUILT;
}
void ObjectsLoader::FinishDecorationColocation(std::string_view, Node) {
    UNBUILT;
}
void ObjectsLoader::FinishDecorationColocation(std::int64_t, Node) {
    UNBUILT;
}
void ObjectsLoader::ReUpdateDecoration() {
    UNBUILT;
}
std::string ObjectsLoader::GetTechPath(const DAO::Technology_item&) {
    return UNBUILT;
}
Node ObjectsLoader::CreateTech(int, const DAO::Technology_item&) {
    return UNBUILT;
}
void ObjectsLoader::FinishTechColocation(int, const DAO::Technology_item&, Node) {
    UNBUILT;
}
Node ObjectsLoader::GetTechDestiny(int, const DAO::Technology_item&) const {
    return UNBUILT;
}
Node ObjectsLoader::GetChromaParent() const {
    return UNBUILT;
}
void ObjectsLoader::ReUpdateTech() {
    UNBUILT;
}
platform::Ref<TBasicPCBuyer> ObjectsLoader::EnableGhostAt(int) {
    return UNBUILT;
}
void ObjectsLoader::DisableGhostAt(int) {
    UNBUILT;
}
const std::map<GamingPlatform, Node>* ObjectsLoader::GetConsoles() const {
    return UNBUILT;
}
void ObjectsLoader::ReUpdateConsoles() {
    UNBUILT;
}
Node ObjectsLoader::CreateConsole(GamingPlatform) {
    return UNBUILT;
}
Node ObjectsLoader::GetConsoleDestiny(const DAO::Gaming_platforms_owned&) const {
    return UNBUILT;
}
void ObjectsLoader::ReUpdateInstrument(platform::Ref<TGenericInstrument>) {
    UNBUILT;
}
void ObjectsLoader::DeleteOldInstruments() {
    UNBUILT;
}
Node ObjectsLoader::GetInstrument(Instrument) {
    return UNBUILT;
}
Node ObjectsLoader::CreateInstrument(Instrument) {
    return UNBUILT;
}
Node ObjectsLoader::GetInstrumentDestiny(const DAO::Instrument_data&) const {
    return UNBUILT;
}
bool ObjectsLoader::CheckFreeMusicSeat(MusicSeat) const {
    return UNBUILT;
}
ObjectsLoader::MusicSeat ObjectsLoader::GetFreeMusicSeat(Character, platform::Ref<TGenericInstrument>) {
    return UNBUILT;
}
void ObjectsLoader::ReturnAndSetFreeMusicSeat(Character, MusicSeat) {
    UNBUILT;
}
Node ObjectsLoader::InitializePassiveSeat(const DAO::Instrument_data&) {
    return UNBUILT;
}
void ObjectsLoader::SetPassiveInstrumentCameraPosition(platform::Ref<TGenericInstrument>) {
    UNBUILT;
}
void ObjectsLoader::HidePassiveSeat() {
    UNBUILT;
}
ObjectsLoader::Utensilio ObjectsLoader::GetUtensilio(std::int64_t) {
    return UNBUILT;
}
ObjectsLoader::Utensilio ObjectsLoader::GetUtensilio(const DAO::Cocina_utensilio_data&, bool) {
    return UNBUILT;
}
Node ObjectsLoader::GetUtensilioDestiny(const DAO::Cocina_utensilio_data&) const {
    return UNBUILT;
}
void ObjectsLoader::ReUpdateCocinaUtensilio(Utensilio, bool) {
    UNBUILT;
}
void ObjectsLoader::DeleteOldCocinaTools() {
    UNBUILT;
}
platform::Ref<ObjectsLoaderCocina_StartAction> ObjectsLoader::GetCocinaSeat() const {
    return UNBUILT;
}
bool ObjectsLoader::CheckFreeCocinaSeat_Collaborator() const {
    return UNBUILT;
}
platform::Ref<ObjectsLoaderCocina_CollaboratorAction> ObjectsLoader::GetFreeCocinaSeat_Collaborator(
    Character) {
    return UNBUILT;
}
void ObjectsLoader::ReturnAndSetFreeCocinaSeat_Collaborator(Character) {
    UNBUILT;
}
platform::Ref<TGenericIngrediente> ObjectsLoader::GetIngrediente(int) {
    return UNBUILT;
}
void ObjectsLoader::DisposeIngredient(platform::Ref<TGenericIngrediente>) {
    UNBUILT;
}
ObjectsLoader::Taller ObjectsLoader::GetTaller(const DAO::Moda_shop_data&) {
    return UNBUILT;
}
ObjectsLoader::Taller ObjectsLoader::GetTallerTemporal(const DAO::Moda_shop_data&) {
    return UNBUILT;
}
Node ObjectsLoader::GetTallerDestiny(const DAO::Moda_shop_data&) const {
    return UNBUILT;
}
void ObjectsLoader::FinishModaUtilColocation(const DAO::Moda_shop_data&, Taller) {
    UNBUILT;
}
void ObjectsLoader::ReUpdateModaTaller(Taller) {
    UNBUILT;
}
void ObjectsLoader::DeleteOldModaTools() {
    UNBUILT;
}
Node ObjectsLoader::ShowWorkshopExtraProp1(Character, const DAO::Moda_shop_data&) {
    return UNBUILT;
}
Node ObjectsLoader::ShowWorkshopExtraProp2(Character, const DAO::Moda_shop_data&) {
    return UNBUILT;
}
platform::Ref<ObjectsLoaderModa_StartAction> ObjectsLoader::GetModaSeat() const {
    return UNBUILT;
}
bool ObjectsLoader::CheckFreeModaSeat_Collaborator() const {
    return UNBUILT;
}
platform::Ref<ObjectsLoaderModa_CollaboratorAction> ObjectsLoader::GetFreeModaSeat_Collaborator(Character) {
    return UNBUILT;
}
void ObjectsLoader::ReturnAndSetFreeModaSeat_Collaborator(Character) {
    UNBUILT;
}
platform::Ref<ObjectsLoaderModa_VideoRoom> ObjectsLoader::GetModaVideoRoom() const {
    return UNBUILT;
}
