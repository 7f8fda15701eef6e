#include "ui/missions/UIMissionHover.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIMissionHover, UIGenericScreen)

void UIMissionHover::FillStory(Story& story, bool isAccepted) {
    UNBUILT;
}
void UIMissionHover::AcceptStory() {
    UNBUILT;
}
void UIMissionHover::CancelStory() {
    UNBUILT;
}
void UIMissionHover::AssignStory() {
    UNBUILT;
}
void UIMissionHover::FillData(DAO::Mission* mission, bool completed) {
    UNBUILT;
}
void UIMissionHover::FillLifeObjective(std::string_view key, bool completed) {
    UNBUILT;
}
void UIMissionHover::FilObjective(EObjetivo objective) {
    UNBUILT;
}
void UIMissionHover::fillNetWork(const DAO::Network& net, const DAO::Network_user& member) {
    UNBUILT;
}
void UIMissionHover::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIMissionHover::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIMissionHover::OnDisable() {
    UNBUILT;
}
