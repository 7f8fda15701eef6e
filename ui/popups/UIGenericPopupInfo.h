// The guide explains something.
#pragma once

#include "platform/core/Enum.h"
#include "platform/core/Ref.h"
#include "ui/popups/UIGenericPopup.h"

namespace platform {
class Button;
class Image;
class Label;
}  // namespace platform

class UIGenericPopupInfo : public UIGenericPopup {
public:
    // clang-format off
    ENUM_IN_CLASS(InfoKeyPoint, int, Shop, Creativity, Work, MiniGame, EditorVideo, Fridge, Closet, State, ChannelInfo,
        ChannelArchives, ChannelPopular, Events, Exam, Course, Options, InfoPC)
    // clang-format on
    platform::Ref<platform::Label> textTitle, textDes;
    platform::Ref<platform::Image> imagePerson;
    platform::Ref<platform::Button> buttonClose;
    int renderTextureId = 0;
    void Show(const Data& data);
    void OnButtonClose();
    void DelayedOut();
    void In(delegate_InFinished callback, delegate_Result callbackResult) override;
    void Out(delegate_OutFinished callback) override;
    void Awake() override;
};
