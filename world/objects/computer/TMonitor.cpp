#include "world/objects/computer/TMonitor.h"

#include "characters/camera/CameraControllers.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Video.h"
#include "platform/core/Log.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Game.h"
#include "simulation/video/makers/VideoMaker.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIGenericScreen.h"
#include "ui/video/editor/UIVideoEditor.h"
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

static bool IsShown(const platform::Ref<UIGenericScreen>& screen) {
    return screen && screen->GetObject().IsActive();
}
static void Hide(const platform::Ref<UIGenericScreen>& screen) {
    if (screen) screen->GetObject().SetActive(false);
}

platform::Ref<UIGenericScreen> TMonitor::TakeScreen(EPopup kind) {
    platform::Ref<UIGenericScreen> screen = UIController::instance->GetScreen(kind);
    if (screen && uiScaler) screen->GetObject().SetParent(*uiScaler, false);
    return screen;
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
    UIController& screens = *UIController::instance;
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
    if (!screen) screen = TakeScreen(popup);
    if (!screen) return;
    if (!editor)
        return screens.ShowScreen(popup, [self = platform::Ref<TMonitor>(this)] {
            if (self) self->OnMonitorShopOpen();
        });
    screen->GetObject().SetActive(true);
    screen->FillData();
    screens.ShowScreen(popup);
}

void TMonitor::DisableUI() {
    if (auto* editor = dynamic_cast<UIVideoEditor*>(editorScreen.Get())) {
        editor->Out({});
        editor->ReleaseAllDraggingStuff();
    }
    UIController::instance->HideAllScreens();
    if (uiCam) uiCam->SetActive(false);
    if (ui) ui->SetActive(false);
    Game::instance->cameras->SetMainCamera();
}

void TMonitor::OnMonitorShopOpen() {
    if (HouseRules::IsObjectiveActive("AbreTienda")) HouseRules::CompleteObjective("AbreTienda");
}
