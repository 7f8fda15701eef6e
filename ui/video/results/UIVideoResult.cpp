#include "ui/video/results/UIVideoResult.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"

COMPONENT_FROM(UIVideoResult, UIGenericScreen, effectDuration, effectPeriod)

std::shared_ptr<VideoMaker> UIVideoResult::videoMaker;

void UIVideoResult::publishButton() {
    UNBUILT;
}
void UIVideoResult::publishvideo() {
    UNBUILT;
}
void UIVideoResult::RealPublishVideo() {
    UNBUILT;
}
void UIVideoResult::OnButtonClose() {
    UNBUILT;
}
void UIVideoResult::OnSkip() {
    UNBUILT;
}
void UIVideoResult::OnSongLicenseChange(const EventSongLicenceRenew& message) {
    UNBUILT;
}
float UIVideoResult::CalculateCompanyLevelFrom1to4(float affinity) {
    return UNBUILT;
}
float UIVideoResult::CalculateCompanyIncrementBasedOnCompanyLevel(int affinity, int increment) {
    return UNBUILT;
}
int UIVideoResult::CapCompanyIncrement(int affinity, int increment) {
    return UNBUILT;
}
void UIVideoResult::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIVideoResult::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIVideoResult::FillData() {
    UNBUILT;
}
