#include "world/objects/consoles/TGenericConsole.h"

#include <algorithm>

#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "data/tables/Gaming_game.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/ThingToSell.h"
#include "simulation/video/makers/VideoMakerGaming.h"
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

// True if a video still has to be recorded on this console.
static bool DoesVideoNeed(TGenericConsole::GamingPlatform console) {
    using enum VideoMaker::EState;
    return std::ranges::any_of(Engine::Get()->videoMaker, [console](const Engine::Video& video) {
        const auto* gaming = dynamic_cast<const VideoMakerGaming*>(video.get());
        return gaming && gaming->game && gaming->game->Id_platform == int(console) &&
               (gaming->status <= Recording || gaming->status == WaitingNeeds);
    });
}

std::vector<MenuData> TGenericConsole::Offer() {
    if (platform == GamingPlatform::PC || isBeingUsed) return {};
    std::vector<MenuData> options;
    // A console on the shelf also offers the list of consoles, so the player doesn't have to click the shelf.
    if (GetBoard())
        options.push_back(Option("OA_Collection_consoles", look).Unless(HouseRules::WhyNotBeforeOuting()));
    options.push_back(
        Option("_sell", sell).Unless(RefuseIf(DoesVideoNeed(platform), "refused_used_in_video")));
    return options;
}
void TGenericConsole::OnActionClicked(int action) {
    NotClickedObject();
    if (action == sell) OpenSellMenu();
    if (action == look && GetBoard()) GetBoard()->OnActionClicked(TCollectionConsoles::look);
}

void TGenericConsole::OpenSellMenu() {
    Ui::ShowScreen(ThingToSell{SellType::Platform, std::int64_t(platform)});
}
