#include "world/furnishing/rooms/ObjectsLoaderCocina.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "world/furnishing/rooms/CocinaSpots.h"

COMPONENT(ObjectsLoaderCocina, cameraPlace, utilsParent, utils_hiden_Parent, startActionObject,
          collaboratorActionsParent)

void ObjectsLoaderCocina::Awake() {
    UNBUILT;
}
platform::Routine ObjectsLoaderCocina::InitAnchors() {
    return UNBUILT;
}
platform::Routine ObjectsLoaderCocina::LoadCocina() {
    return UNBUILT;
}
ObjectsLoaderCocina::Utensilio ObjectsLoaderCocina::GetUtensilio(const DAO::Cocina_utensilio_data&, bool) {
    return UNBUILT;
}
ObjectsLoaderCocina::Utensilio ObjectsLoaderCocina::CreateCocinaUtil(const DAO::Cocina_utensilio_data&,
                                                                     bool) {
    return UNBUILT;
}
Node ObjectsLoaderCocina::GetCocinaUtilAnchor(const DAO::Cocina_utensilio_data&) const {
    return UNBUILT;
}
void ObjectsLoaderCocina::FinishCocinaUtilColocation(const DAO::Cocina_utensilio_data&, Utensilio, Node) {
    UNBUILT;
}
void ObjectsLoaderCocina::ReUpdateCocinaUtensilio(Utensilio, bool) {
    UNBUILT;
}
void ObjectsLoaderCocina::DisposeUtensilio(Utensilio) {
    UNBUILT;
}
void ObjectsLoaderCocina::DeleteOldCocinaTools() {
    UNBUILT;
}
ObjectsLoaderCocina::Ingrediente ObjectsLoaderCocina::GetIngrediente(int) {
    return UNBUILT;
}
ObjectsLoaderCocina::Ingrediente ObjectsLoaderCocina::CreateIngredient(int) {
    return UNBUILT;
}
void ObjectsLoaderCocina::DisposeIngredient(Ingrediente) {
    UNBUILT;
}
bool ObjectsLoaderCocina::CheckFreeCocinaSeat_Collaborator() const {
    return UNBUILT;
}
ObjectsLoaderCocina::Spot ObjectsLoaderCocina::GetFreeCocinaSeat_Collaborator(Character) {
    return UNBUILT;
}
void ObjectsLoaderCocina::ReturnAndSetFreeCocinaSeat_Collaborator(Character) {
    UNBUILT;
}
