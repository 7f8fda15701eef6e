#include "ui/missions/UIMissionsBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIMissionsBox)

void UIMissionsBox::Init(DAO::Mission& mission, const DAO::Mission_data& data, UIMissions& parent,
                         bool complete) {
    UNBUILT;
}
void UIMissionsBox::InitLifeObjective(std::string_view key, const DAO::Mission_life_data& value,
                                      UIMissions& parent, bool complete) {
    UNBUILT;
}
void UIMissionsBox::InitStory(Story& story, UIMissions& parent, bool complete) {
    UNBUILT;
}
void UIMissionsBox::InitNarrative(EObjetivo objective, UIMissions& parent, bool complete) {
    UNBUILT;
}
void UIMissionsBox::InitNetWork(const DAO::Network& net, DAO::Network_user& member, UIMissions& parent,
                                bool complete) {
    UNBUILT;
}
void UIMissionsBox::InitExam(UIMissions& parent, DAO::Exam& exam) {
    UNBUILT;
}
void UIMissionsBox::OnSelect() {
    UNBUILT;
}
void UIMissionsBox::OnAddColab() {
    UNBUILT;
}
void UIMissionsBox::OnRemoveColab() {
    UNBUILT;
}
std::shared_ptr<platform::Picture> UIMissionsBox::GetCollaboratorPhoto(const Story& story) const {
    return UNBUILT;
}
