#include "ui/popups/UIGenericPopupMiniHistoria.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Widget.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"

COMPONENT_FROM(UIGenericPopupMiniHistoria, UIGenericPopup, exitTime, panelQuestion, panelAnswer, popupTitle,
               pregunta, buttonOk, buttonCancel, buttonExit, sprite, sprite2, colorGood, colorBad, respuesta,
               cajas, iconos, flechasGood, flechasBad, cambios)

void UIGenericPopupMiniHistoria::Show(const Data* data) {
    UNBUILT;
}
void UIGenericPopupMiniHistoria::Response(DAO::Mini_historia& historia, std::string text, bool positive) {
    UNBUILT;
}
void UIGenericPopupMiniHistoria::OnButtonOk() {
    UNBUILT;
}
void UIGenericPopupMiniHistoria::OnButtonCancel() {
    UNBUILT;
}
void UIGenericPopupMiniHistoria::OnButtonExit() {
    UNBUILT;
}
void UIGenericPopupMiniHistoria::DelayedOut() {
    UNBUILT;
}
void UIGenericPopupMiniHistoria::In(delegate_InFinished callback, delegate_Result callbackResult) {
    UNBUILT;
}
void UIGenericPopupMiniHistoria::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIGenericPopupMiniHistoria::Awake() {
    UNBUILT;
}
