// Somebody speaks to the player, alive in a picture.
#pragma once

#include "platform/core/Ref.h"
#include "ui/popups/UIGenericPopup.h"

namespace platform {
class Button;
class Image;
class Label;
}  // namespace platform
class VidstarController;

class UIGenericPopupRival : public UIGenericPopup {
public:
    platform::Ref<platform::Label> textTitle, textDes;
    platform::Ref<platform::Image> imagePerson;
    platform::Ref<platform::Button> buttonClose;
    VidstarController* yc = nullptr;
    int renderTextureId = 0;
    void Show(const Data& data);
    void OnButtonClose();
    void DelayedOut();
    void In(delegate_InFinished callback, delegate_Result callbackResult) override;
    void Out(delegate_OutFinished callback) override;
    void Awake() override;
};
