#include "ui/popups/UIGenericPopupRival.h"

#include "platform/render/Texture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/sound/SoundManager.h"
#include "simulation/video/studio/RealtimeCharacterGenerator.h"
#include "ui/framework/UIController.h"

using namespace platform;

COMPONENT_FROM(UIGenericPopupRival, UIGenericPopup, textTitle, textDes, imagePerson, buttonClose)

void UIGenericPopupRival::Awake() {
    clicks_.push_back(buttonClose->clicked.Subscribe([this] { OnButtonClose(); }));
}

void UIGenericPopupRival::Show(const Data& data) {
    yc = data.vidstar;
    textTitle->text = data.title;
    textTitle->GetObject().SetActive(!data.title.empty());
    textDes->text = data.des;
    imagePerson->GetObject().SetActive(false);
    if (yc)
        UIController::instance->GetPersonRender(
            yc, [self = Ref(this)](std::shared_ptr<Texture> texture, int id) {
                if (!self || !self->isVisible)  // closed meanwhile
                    return UIController::instance->ReleasePersonRender(id);
                self->renderTextureId = id;
                self->imagePerson->texture = std::move(texture);
                self->imagePerson->part = RealtimeCharacterGenerator::bust;
                self->imagePerson->GetObject().SetActive(true);
            });
    In({}, data.callbackResult);
}

void UIGenericPopupRival::In(delegate_InFinished callback, delegate_Result result) {
    UIGenericPopup::In(std::move(callback), std::move(result));
    HasINAnimationEnded = true;
}

void UIGenericPopupRival::OnButtonClose() {
    if (HasINAnimationEnded) Out({});
}
void UIGenericPopupRival::DelayedOut() {
    if (isVisible) Out({});
}

void UIGenericPopupRival::Out(delegate_OutFinished callback) {
    if (hasCalledOut) return;
    SoundManager::playSound("people_popup_exit");
    UIGenericPopup::Out(std::move(callback));
    if (GetObject().IsActiveSelf()) GetObject().SetActive(false);
    if (UIController::instance)
        UIController::instance->ReleasePersonRender(std::exchange(renderTextureId, 0));
    if (const delegate_Result result = std::exchange(callbackResult, {}))
        result(true);  // there is nothing to refuse
}
