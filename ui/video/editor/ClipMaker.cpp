#include "ui/video/editor/ClipMaker.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "simulation/video/cards/ClipData.h"
#include "ui/video/editor/DragHandler.h"
#include "ui/video/editor/VideoEditManager.h"

COMPONENT(ClipMaker)

void ClipMaker::Init(std::shared_ptr<ClipData> clip) {
    UNBUILT;
}
void ClipMaker::setVideoManager(platform::Ref<VideoEditManager> manager) {
    UNBUILT;
}
void ClipMaker::ChangeSituationIcon(std::shared_ptr<platform::Picture> icon) {
    UNBUILT;
}
void ClipMaker::ShowLabels() {
    UNBUILT;
}
void ClipMaker::HideLabels() {
    UNBUILT;
}
void ClipMaker::resetColors() {
    UNBUILT;
}
void ClipMaker::resetLeftTransitions() {
    UNBUILT;
}
void ClipMaker::resetRightTransitions() {
    UNBUILT;
}
void ClipMaker::applyStartingLabels() {
    UNBUILT;
}
void ClipMaker::applyCombinationLabels(ClipMaker& next_clip) {
    UNBUILT;
}
void ClipMaker::applyEndingLabels() {
    UNBUILT;
}
void ClipMaker::CheckCanBuy() {
    UNBUILT;
}
bool ClipMaker::isAvailable() const {
    return UNBUILT;
}
void ClipMaker::IncrementSkillMultiplier(std::int64_t& incr1, std::int64_t& incr2) {
    UNBUILT;
}
platform::Routine ClipMaker::StartFx(platform::Ref<platform::SceneObject> origin, std::int64_t type,
                                     std::function<void()> callback, float delay) {
    return UNBUILT;
}
void ClipMaker::ChangeToBinCursor() {
    UNBUILT;
}
void ClipMaker::ChangeToNormalCursor() {
    UNBUILT;
}
void ClipMaker::OnButtonClick() {
    UNBUILT;
}
void ClipMaker::OnNavigate(float up, float down, float left, float right) {
    UNBUILT;
}
void ClipMaker::OnOk() {
    UNBUILT;
}
void ClipMaker::OnCancelClick() {
    UNBUILT;
}
void ClipMaker::OnCancel() {
    UNBUILT;
}
void ClipMaker::Start() {
    UNBUILT;
}
void ClipMaker::OnEnable() {
    UNBUILT;
}
void ClipMaker::Update() {
    UNBUILT;
}
