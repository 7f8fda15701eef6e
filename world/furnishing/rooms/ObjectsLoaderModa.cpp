#include "world/furnishing/rooms/ObjectsLoaderModa.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "world/furnishing/rooms/ModaSpots.h"

COMPONENT(ObjectsLoaderModa, videoRoomAnchor, talleresParent, startActionObject, collaboratorActionsParent)

void ObjectsLoaderModa::Awake() {
    UNBUILT;
}
platform::Routine ObjectsLoaderModa::Init() {
    return UNBUILT;
}
platform::Routine ObjectsLoaderModa::GetVideoRoom() {
    return UNBUILT;
}
platform::Routine ObjectsLoaderModa::LoadModa() {
    return UNBUILT;
}
ObjectsLoaderModa::Taller ObjectsLoaderModa::CreateModaUtil(const DAO::Moda_shop_data&) {
    return UNBUILT;
}
ObjectsLoaderModa::Taller ObjectsLoaderModa::GetTallerTemporal(const DAO::Moda_shop_data&) {
    return UNBUILT;
}
ObjectsLoaderModa::AnchorsPack::TallerPack* ObjectsLoaderModa::GetModaTallerPack(const DAO::Moda_shop_data&) {
    return UNBUILT;
}
Node ObjectsLoaderModa::GetModaTallerAnchor(const DAO::Moda_shop_data&) {
    return UNBUILT;
}
void ObjectsLoaderModa::FinishModaUtilColocation(const DAO::Moda_shop_data&, Taller) {
    UNBUILT;
}
void ObjectsLoaderModa::ReUpdateModaTaller(Taller) {
    UNBUILT;
}
void ObjectsLoaderModa::DisposeTaller(Taller) {
    UNBUILT;
}
void ObjectsLoaderModa::DeleteOldModaTools() {
    UNBUILT;
}
Node ObjectsLoaderModa::ShowWorkshopExtraProp1(Character, const DAO::Moda_shop_data&) {
    return UNBUILT;
}
Node ObjectsLoaderModa::ShowWorkshopExtraProp2(Character, const DAO::Moda_shop_data&) {
    return UNBUILT;
}
bool ObjectsLoaderModa::CheckFreeModaSeat_Collaborator() const {
    return UNBUILT;
}
ObjectsLoaderModa::Spot ObjectsLoaderModa::GetFreeModaSeat_Collaborator(Character) {
    return UNBUILT;
}
void ObjectsLoaderModa::ReturnAndSetFreeModaSeat_Collaborator(Character) {
    UNBUILT;
}
