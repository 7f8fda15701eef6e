#include "ui/framework/UILoading.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"

COMPONENT(UILoading, objectLoading, fillBar, fillText, fillLoading, objectSuperAlertClose,
          textSuperAlertClose)

UILoading& UILoading::instance() {
    UNBUILT;
    static UILoading none;
    return none;
}
bool UILoading::Exists() {
    return UNBUILT;
}
void UILoading::ShowLoading(OnAnimationFinish callback) {
    UNBUILT;
}
void UILoading::SetPercent(float zeroToOne) {
    UNBUILT;
}
void UILoading::HideLoading() {
    UNBUILT;
}
bool UILoading::IsShowing() const {
    return UNBUILT;
}
void UILoading::UpdateSeason() {
    UNBUILT;
}
void UILoading::SelfDestroy() {
    UNBUILT;
}
void UILoading::ShowSuperAlertClose(std::string_view text) {
    UNBUILT;
}
void UILoading::SuperCloseDelayed() {
    UNBUILT;
}
void UILoading::Awake() {
    UNBUILT;
}
void UILoading::Update() {
    UNBUILT;
}
platform::Routine UILoading::Hide() {
    return UNBUILT;
}
