#include "ui/video/setup/UIVideoCreativity.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "simulation/video/makers/VideoMaker.h"
#include "ui/video/setup/DropDownImproved.h"

COMPONENT_FROM(UIVideoCreativity, UIGenericScreen, dropPCGroups, dropResolution, dropMicFilter,
               dropMicRecording, dropCroma)

void UIVideoCreativity::setPCGroup(int group) {
    UNBUILT;
}
void UIVideoCreativity::changedPCGroup() {
    UNBUILT;
}
void UIVideoCreativity::ChangedResolution() {
    UNBUILT;
}
void UIVideoCreativity::ChangedFilter() {
    UNBUILT;
}
void UIVideoCreativity::ChangedOrient() {
    UNBUILT;
}
void UIVideoCreativity::ChangedCroma() {
    UNBUILT;
}
void UIVideoCreativity::checkSelects() {
    UNBUILT;
}
void UIVideoCreativity::UpdateRenderPoints(int waitTimeBeforeShow) {
    UNBUILT;
}
void UIVideoCreativity::ButtonNext(bool isAuto) {
    UNBUILT;
}
void UIVideoCreativity::StartVideoButton() {
    UNBUILT;
}
void UIVideoCreativity::ButtonClose() {
    UNBUILT;
}
void UIVideoCreativity::ButtonChange() {
    UNBUILT;
}
void UIVideoCreativity::UpdatePCButton() {
    UNBUILT;
}
void UIVideoCreativity::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIVideoCreativity::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIVideoCreativity::FillData() {
    UNBUILT;
}
void UIVideoCreativity::Update() {
    UNBUILT;
}
void UIVideoCreativity::OnDisable() {
    UNBUILT;
}
