#include "world/objects/consoles/TGenericConsole.h"

#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "services/interface/Ui.h"
#include "simulation/shops/ThingToSell.h"

COMPONENT_FROM(TGenericConsole, TActionObject, platform, group, trDuoPassive, cameraWebRT)

void TGenericConsole::Start() {
    TActionObject::Start();
    SetName("console_name_" + platform::Lower(platform::NameOf(platform)));
}

int TGenericConsole::GetUniqueID() const {
    return std::stoi(std::to_string(group) + std::to_string(int(platform)));
}
platform::Ref<CameraWebCamRealtimeRT> TGenericConsole::GetCameraWebcamController() const {
    return cameraWebRT;
}

void TGenericConsole::ClickedObject(platform::vec3 point) {
    TActionObject::ClickedObject(point);
    if (platform != GamingPlatform::PC && !isBeingUsed) OpenMenu(point, {Option("_sell", 0)});
}
void TGenericConsole::OnActionClicked(int action) {
    NotClickedObject();
    if (action == 0 && !isBeingUsed) OpenSellMenu();
}

void TGenericConsole::OpenSellMenu() {
    Ui::ShowScreen(ThingToSell{SellType::Platform, std::int64_t(platform)});
}
