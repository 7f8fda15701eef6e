#include "ui/channel/UIBoxVideo.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "ui/channel/UIStrikeResolvePopup.h"
#include "ui/framework/UIGenericScreen.h"

COMPONENT(UIBoxVideo)

void UIBoxVideo::Init(DAO::Video& vid, platform::Ref<UIStrikeResolvePopup> popup,
                      platform::Ref<UIGenericScreen> parent,
                      platform::Ref<platform::SceneObject> strikeHint) {
    UNBUILT;
}
void UIBoxVideo::OnStrikeButtonClick() {
    UNBUILT;
}
void UIBoxVideo::OnVideoClick() {
    UNBUILT;
}
void UIBoxVideo::OnPointerEnter(platform::PointerEvent& event) {
    UNBUILT;
}
void UIBoxVideo::OnPointerExit(platform::PointerEvent& event) {
    UNBUILT;
}
void UIBoxVideo::OnDisable() {
    UNBUILT;
}
