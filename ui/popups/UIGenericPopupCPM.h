// The partner programme pays another rate.
#pragma once

#include "platform/core/Ref.h"
#include "ui/popups/UIGenericPopup.h"

namespace platform {
class Button;
class Image;
class Label;
}  // namespace platform

// There is nothing to refuse here: the close button and the cancel key take the same path, and
// both give the callback true.
class UIGenericPopupCPM : public UIGenericPopup {
public:
    platform::Ref<platform::Label> cpmLevelText, cpmValueText, cpmDescriptionText;
    platform::Ref<platform::Image> networkImage;
    platform::Ref<platform::Button> buttonClose;
    void Show(const Data& data);
    void OnButtonClose();
    void OnCancel() override { OnButtonClose(); }

    // Both are run by Show before the popup opens, and take their values from the DAOs.
    void ChangeCPMText();
    void UpdateNetworkTextAndImage();

    void Awake() override;
};
