#include "characters/people/collaborators/AI_Colaborator.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(AI_Colaborator, AI_Base)

void AI_Colaborator::Init() {
    UNBUILT;
}
void AI_Colaborator::Start() {
    UNBUILT;
}
void AI_Colaborator::OnEnable() {
    UNBUILT;
}
void AI_Colaborator::Update() {
    UNBUILT;
}
void AI_Colaborator::OnDisable() {
    UNBUILT;
}
void AI_Colaborator::OnDestroy() {
    UNBUILT;
}
void AI_Colaborator::NewAction(bool) {
    UNBUILT;
}
void AI_Colaborator::ForceGoToSleep() {
    UNBUILT;
}
void AI_Colaborator::OnCollaboratorContractChange(const Event_CollaboratorContractChange&) {
    UNBUILT;
}
void AI_Colaborator::OnOpenBoxItemPurchased(const EventOpenBox&) {
    UNBUILT;
}
void AI_Colaborator::createAssignedStoryVideo(Story&) {
    UNBUILT;
}
std::string AI_Colaborator::GetNameAutoVideoEncargo(const VideoMaker&, const std::string&) const {
    return UNBUILT;
}
const DAO::Cocina_utensilio_data* AI_Colaborator::GetExtraUtensilio(const DAO::Cocina_utensilio_data&) const {
    return UNBUILT;
}
bool AI_Colaborator::IsThereAFreeConsole() const {
    return UNBUILT;
}
bool AI_Colaborator::IsThereAFreeComputer() const {
    return UNBUILT;
}
bool AI_Colaborator::IsThereAFreeMusicSeat() const {
    return UNBUILT;
}
bool AI_Colaborator::IsThereAfreeCocinaSeat() const {
    return UNBUILT;
}
bool AI_Colaborator::IsThereAFreeModaSpace() const {
    return UNBUILT;
}
