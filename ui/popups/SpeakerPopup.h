// The base of popups in which somebody speaks to the player, alive in a picture.
#pragma once
#include "ui/popups/UIGenericPopup.h"

namespace platform {
class Button;
class Image;
class Label;
}  // namespace platform

class SpeakerPopup : public UIGenericPopup {
public:
    platform::Ref<platform::Label> textTitle, textDes;
    platform::Ref<platform::Image> imagePerson;
    platform::Ref<platform::Button> buttonClose;
    int renderTextureId = 0;  // 0 until the picture is there

    void OnButtonClose();
    void Awake() override;

protected:
    void Speak(VidstarController* speaker, std::string title, std::string text, delegate_Result result);
    void OnClosed() override;
};
