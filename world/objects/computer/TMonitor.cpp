#include "world/objects/computer/TMonitor.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TMonitor, TComputerPart, worldCam, uiCam, ui, uiScaler, colorOn)

void TMonitor::Start() {
    UNBUILT;
}
void TMonitor::MyUpdate() {
    UNBUILT;
}
void TMonitor::ActivateUI(UIType, VideoMaker*) {
    UNBUILT;
}
void TMonitor::DisableUI() {
    UNBUILT;
}
void TMonitor::OnMonitorShopOpen() {
    UNBUILT;
}
