#include "ui/popups/UIGenericPopupInfo.h"

#include "platform/render/Texture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "ui/framework/UIController.h"

using namespace platform;

COMPONENT_FROM(UIGenericPopupInfo, UIGenericPopup, textTitle, textDes, imagePerson, buttonClose)

void UIGenericPopupInfo::Awake() {
    clicks_.push_back(buttonClose->clicked.Subscribe([this] { OnButtonClose(); }));
}

// `title` is the name of an InfoKeyPoint.
void UIGenericPopupInfo::Show(const Data& data) {
    textTitle->text = LocaleManager::getLiteral(Join("info_title_", data.title));
    textDes->text = LocaleManager::getLiteral(Join("info_desc_", data.title));
    UIController::instance->GetOldMeFace([self = Ref(this)](Sprite face) {
        if (self) self->imagePerson->picture = std::move(face);
    });
    In({}, {});
}

void UIGenericPopupInfo::In(delegate_InFinished callback, delegate_Result result) {
    UIGenericPopup::In(std::move(callback), std::move(result));
}

void UIGenericPopupInfo::OnButtonClose() {
    if (HasINAnimationEnded) Out({});
}
void UIGenericPopupInfo::DelayedOut() {
    if (isVisible) Out({});
}

void UIGenericPopupInfo::Out(delegate_OutFinished callback) {
    if (hasCalledOut) return;
    SoundManager::playSound("people_popup_exit");
    UIGenericPopup::Out(std::move(callback));
    if (GetObject().IsActiveSelf()) GetObject().SetActive(false);
    if (UIController::instance)
        UIController::instance->ReleasePersonRender(std::exchange(renderTextureId, 0));
}
