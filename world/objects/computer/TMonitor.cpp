#include "world/objects/computer/TMonitor.h"

#include "characters/camera/CameraControllers.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Video.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/video/makers/VideoMaker.h"
#include "world/objects/HouseRules.h"
#include "world/objects/computer/MonitorView.h"
#include "world/objects/computer/TComputer.h"

COMPONENT_FROM(TMonitor, TComputerPart)

void TMonitor::Start() {
    TComputerPart::Start();
    hasUpdate = true;
}

void TMonitor::MyUpdate() {
    if (Game::instance->loading || !computer || !computer->computerCaseOwned) return;
    const bool dark = computer->GetRemainingLifetime() < computer->GetLifeTimeRepair() * 0.5f;
    if (dark != std::exchange(isDark_, dark)) platform::Show(Node(GetObject().Find("screen")), !dark);
}

void TMonitor::ActivateUI(UIType kind, VideoMaker* video) {
    const bool editor = kind == UIType::Editor;
    const EPopup screen = editor ? EPopup::CreateVideo : EPopup::Shop;
    if (Ui::IsScreenLoadedAndActive(screen)) {
        platform::LogError("ERROR!!!! TRYING TO OPEN ", editor ? "EDITOR" : "SHOP",
                           " WHEN ALREADY OPENED!!!!");
        return;
    }
    if (video && video->data->Automatic == 1) {
        platform::LogError(
            "ERROR!!!! TU NO HAS D'OBRIR PANTALLA PAQUET!!!! An automatic video has no editor.");
        return;
    }
    const auto engine = Engine::Get();
    Game::instance->SetCurrentFloor(HouseRules::GetPlayer().currentFloor);
    GetObject().FindComponent<MonitorView>()->Show(screen);
    engine->SelectVidstarAt(0);

    if (!editor)
        return Ui::ShowScreen(screen, [self = platform::Ref<TMonitor>(this)] {
            if (self) self->OnMonitorShopOpen();
        });
    for (const auto& one : engine->videoMaker)
        if (one.get() == video) engine->currentWorkingVideoMaker = one;
    Ui::ShowScreen(screen);
}

void TMonitor::DisableUI() {
    // Close only the monitor's own screens.
    for (const EPopup own : {EPopup::Shop, EPopup::CreateVideo}) Ui::HideScreen(own);
    // If a `MonitorView` is in use, it moves the camera back by itself.
    if (!MonitorView::inUse) Game::instance->cameras->SetMainCamera();
}

void TMonitor::OnMonitorShopOpen() {
    if (Tutorial::IsActiveObjective(EObjective::AbreTienda))
        Tutorial::CompleteObjective(EObjective::AbreTienda);
}
