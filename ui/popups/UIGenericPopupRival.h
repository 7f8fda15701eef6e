// A rival, or anybody else, says something.
#pragma once
#include "ui/popups/SpeakerPopup.h"

class UIGenericPopupRival : public SpeakerPopup {
public:
    VidstarController* yc = nullptr;
    void Show(const Data& data);
};
