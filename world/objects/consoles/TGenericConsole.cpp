#include "world/objects/consoles/TGenericConsole.h"

#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Ui.h"
#include "simulation/shops/ThingToSell.h"
#include "world/objects/HouseRules.h"
#include "world/objects/collections/TCollectionConsoles.h"

COMPONENT_FROM(TGenericConsole, TActionObject, platform, group, trDuoPassive, cameraWebRT)

static constexpr int sell = 0, look = 1;

TCollectionConsoles* TGenericConsole::GetBoard() const {
    return GetObject().FindComponentAbove<TCollectionConsoles>();
}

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
    if (platform == GamingPlatform::PC || isBeingUsed) return;
    std::vector<MenuData> options;
    // A full board leaves no room to click it.
    if (GetBoard())
        options.push_back(Option("OA_Collection_consoles", look).Unless(HouseRules::WhyNotBeforeOuting()));
    options.push_back(Option("_sell", sell));
    OpenMenu(point, options);
}
void TGenericConsole::OnActionClicked(int action) {
    NotClickedObject();
    if (action == sell && !isBeingUsed) OpenSellMenu();
    if (action == look && GetBoard()) GetBoard()->OnActionClicked(TCollectionConsoles::look);
}

void TGenericConsole::OpenSellMenu() {
    Ui::ShowScreen(ThingToSell{SellType::Platform, std::int64_t(platform)});
}
