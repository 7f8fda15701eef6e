#include "world/objects/computer/TMonitor.h"

#include "characters/camera/CameraControllers.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Video.h"
#include "platform/core/Log.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/video/makers/VideoMaker.h"
#include "world/objects/HouseRules.h"
#include "world/objects/computer/TComputer.h"

COMPONENT_FROM(TMonitor, TComputerPart, worldCam, uiCam, ui, uiScaler)

void TMonitor::Start() {
    TComputerPart::Start();
    hasUpdate = true;
}

void TMonitor::MyUpdate() {
    if (Game::instance->loading || !computer || !computer->computerCaseOwned) return;
    const bool dark = computer->GetRemainingLifetime() < computer->GetLifeTimeRepair() * 0.5f;
    if (dark != std::exchange(isDark_, dark)) platform::Show(Node(GetObject().Find("screen")), !dark);
}

static bool IsShown(const platform::Ref<platform::SceneObject>& screen) {
    return screen && screen->IsActive();
}
static void Hide(const platform::Ref<platform::SceneObject>& screen) {
    if (screen) screen->SetActive(false);
}

void TMonitor::ActivateUI(UIType kind, VideoMaker* video) {
    const bool editor = kind == UIType::Editor;
    if (IsShown(editor ? editorScreen : shopScreen)) {
        platform::LogError("ERROR!!!! TRYING TO OPEN ", editor ? "EDITOR" : "SHOP",
                           " WHEN ALREADY OPENED!!!!");
        return;
    }
    if (video && video->data->Automatic == 1) {
        platform::LogError("ERROR!!!! TU NO HAS D'OBRIR PANTALLA PAQUET!!!!");
        return;
    }
    const auto engine = Engine::Get();
    Hide(editorScreen);
    Hide(shopScreen);
    if (worldCam) Game::instance->cameras->SetCamera(worldCam);
    if (ui) ui->SetActive(true);
    if (uiCam) uiCam->SetActive(true);
    Game::instance->SetCurrentFloor(HouseRules::GetPlayer().currentFloor);
    engine->SelectVidstarAt(0);

    auto& screen = editor ? editorScreen : shopScreen;
    const EPopup popup = editor ? EPopup::CreateVideo : EPopup::Shop;
    if (editor) {
        for (const auto& one : engine->videoMaker)
            if (one.get() == video) engine->currentWorkingVideoMaker = one;
    }
    if (!screen) screen = Ui::PutScreenOn(popup, uiScaler.Get());
    if (!screen) return;
    if (!editor)
        return Ui::ShowScreen(popup, [self = platform::Ref<TMonitor>(this)] {
            if (self) self->OnMonitorShopOpen();
        });

    Ui::ShowScreen(popup);
}

void TMonitor::DisableUI() {
    Ui::HideAllScreens();
    if (uiCam) uiCam->SetActive(false);
    if (ui) ui->SetActive(false);
    Game::instance->cameras->SetMainCamera();
}

void TMonitor::OnMonitorShopOpen() {
    if (Tutorial::IsActiveObjective(EObjective::AbreTienda))
        Tutorial::CompleteObjective(EObjective::AbreTienda);
}
