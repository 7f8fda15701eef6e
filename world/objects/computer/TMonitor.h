// A monitor. The web shop and the video editor open on it, in the room.
#pragma once
#include "platform/core/Enum.h"
#include "services/interface/EPopup.h"
#include "world/objects/computer/TComputerPart.h"

class VideoMaker;
namespace platform {
class Camera;
}  // namespace platform

class TMonitor : public TComputerPart {
public:
    ENUM_IN_CLASS(UIType, int, Shop, Editor)

    void Start() override;
    void MyUpdate() override;  // glows, or is dark when the computer is nearly broken
    void ActivateUI(UIType kind, VideoMaker* video);
    void DisableUI();
    void OnMonitorShopOpen();

    platform::Ref<platform::Camera> worldCam;  // looks at the monitor
    Node uiCam, ui, uiScaler;
    platform::Ref<platform::SceneObject> shopScreen, editorScreen;

private:
    bool isDark_ = false;
};
