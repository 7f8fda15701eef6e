// A monitor. The web shop and the video editor open on it, in the room.
#pragma once
#include "platform/core/Enum.h"
#include "world/objects/computer/TComputerPart.h"

class UIVideoEditor;
class UIWebShopScreen;
class VideoMaker;
namespace platform {
class Renderer;
}

class TMonitor : public TComputerPart {
public:
    ENUM_IN_CLASS(UIType, int, Shop, Editor)

    void Start() override;
    void MyUpdate() override;  // glows, or is dark when the computer is nearly broken
    void ActivateUI(UIType kind, VideoMaker* video);
    void DisableUI();
    void OnMonitorShopOpen();

    Node worldCam, uiCam, ui, uiScaler;
    platform::Ref<UIWebShopScreen> shopScreen;
    platform::Ref<UIVideoEditor> editorScreen;
    platform::Colour colorOn{1, 1, 1, 1};
    platform::Ref<platform::Renderer> myRenderer;
};
