// A monitor. Whoever sits before it opens the web shop and the video editor.
#pragma once
#include "platform/core/Enum.h"
#include "services/interface/EPopup.h"
#include "world/objects/computer/TComputerPart.h"

class VideoMaker;

class TMonitor : public TComputerPart {
public:
    ENUM_IN_CLASS(UIType, int, Shop, Editor)

    void Start() override;
    void MyUpdate() override;  // glows, or is dark when the computer is nearly broken
    void ActivateUI(UIType kind, VideoMaker* video);
    void DisableUI();
    void OnMonitorShopOpen();

private:
    bool isDark_ = false;
};
