#include "ui/channel/UIEncargos.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "ui/channel/UIEncargosBox.h"

COMPONENT_FROM(UIEncargos, UIGenericScreen)

UIEncargosBox* UIEncargos::CreateStoryBox(platform::SceneObject& parent, UIEncargosBox::StoryBoxType boxType,
                                          DAO::Story& story) {
    return UNBUILT;
}
void UIEncargos::SelectEncargo(DAO::Story* story) {
    UNBUILT;
}
void UIEncargos::GetStoryInfo(const DAO::Story& storyDB, std::string& titletext, std::string& desc) const {
    UNBUILT;
}
void UIEncargos::LBClick() {
    UNBUILT;
}
void UIEncargos::RBClick() {
    UNBUILT;
}
void UIEncargos::OnOk() {
    UNBUILT;
}
void UIEncargos::AssignStory() {
    UNBUILT;
}
void UIEncargos::OnButtonClose() {
    UNBUILT;
}
void UIEncargos::DestroyTheLists() {
    UNBUILT;
}
void UIEncargos::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIEncargos::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIEncargos::FillData() {
    UNBUILT;
}
void UIEncargos::OnDisable() {
    UNBUILT;
}
