#include "ui/input/GameCursorController.h"

#include "characters/camera/CameraControllers.h"
#include "characters/camera/MousePick.h"
#include "characters/machine/PlayerStateManager.h"
#include "minigames/arcade/MiniGameAbstract.h"
#include "minigames/arcade/MiniGameController.h"
#include "minigames/concert/MiniJuego.h"
#include "minigames/restaurant/DesafioCocina.h"
#include "platform/input/Pointer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Control.h"
#include "platform/ui/widgets/Draggable.h"
#include "services/interface/Ui.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "services/startup/Loader.h"
#include "simulation/scene/Game.h"
#include "ui/framework/UILoading.h"
#include "ui/input/InputEventManager.h"
#include "ui/input/UIBoxCursorPad.h"
#include "ui/video/editor/DragHandler.h"
#include "world/objects/ways/TFloor.h"

using namespace platform;
using CursorType = GameCursor::CursorType;

COMPONENT(GameCursorController)

Ref<GameCursorController> GameCursorController::instance;

namespace {
bool DoesMinigameHidePointer() {
    if (Ui::IsPauseActive() || Ui::IsTherePopupVisible()) return false;  // their buttons need the pointer
    if (MiniJuego::instance && MiniJuego::instance->juegoIniciado) return true;
    // In the restaurant, the food or drink that is carried is shown instead of the pointer.
    if (DesafioCocina::IsOpen() && !DesafioCocina::Instance->areHandsFree()) return true;
    const Ref<MiniGameAbstract> arcade = MiniGameController::currentMiniGame;
    return arcade && arcade->IsPlayed() && !arcade->UsesPointer();
}

bool IsPointerWanted() {
    return !InputEventManager::IsGamePadControlled && !UILoading::instance().IsShowing() &&
           Loader::ActualScene != Escenario::IntroCinematic && !DoesMinigameHidePointer();
}
Pointer::Hit UnderCursor() {
    if (!InputEventManager::IsGamePadControlled) return Pointer::Current();
    const auto hits = Pointer::HitsAt(MousePick::CursorPosition());
    return hits.empty() ? Pointer::Hit() : hits.front();
}
}  // namespace

void GameCursorController::Awake() {
    instance = this;
}

void GameCursorController::Start() {
    Init();
}

void GameCursorController::Init() {
    heard_.clear();
    const auto turn = [this](float, float) { rotate = true; };
    heard_.push_back(InputEventManager::OnAction.Subscribe([this] { fire = true; }));
    heard_.push_back(InputEventManager::OnActionPressed.Subscribe([this] { actionPressed = true; }));
    heard_.push_back(InputEventManager::OnCameraRotate.Subscribe(turn));
    heard_.push_back(InputEventManager::OnContinuosTabRight.Subscribe([this] { rotate = true; }));
    heard_.push_back(InputEventManager::OnCameraZoom.Subscribe([this](float) { zoom = true; }));
    heard_.push_back(EventMessagingManager::AddListener<Event_DragStart>(
        [this](const Event_DragStart&) { draging = true; }));
    heard_.push_back(
        EventMessagingManager::AddListener<Event_DragEnd>([this](const Event_DragEnd&) { draging = false; }));
}

void GameCursorController::Update() {
    GameCursor& cursor = GameCursor::instance();
    const Pointer::Hit under = UnderCursor();
    const bool isSceneShown = Game::instance && Game::instance->loaded && Game::instance->cameras;
    if (isSceneShown && !DesafioCocina::IsOpen()) {  // in the restaurant, CursorController sets the cursor
        CursorType shape = CursorType::NORMAL;
        if (draging)  // keep BIN, which shows that a drop takes the thing out of the video
            shape = cursor.getCurrentCursor() == CursorType::BIN ? CursorType::BIN : CursorType::DRAG;
        else if (under.object && under.isInterface)
            shape = OverInterface(*under.object);
        else if (under.object && !Game::instance->cameras->ActiveCamera)
            shape = OverScene(*under.object);
        const CursorType before = cursor.getCurrentCursor();
        const bool isWaiting = before == CursorType::LOAD && shape == CursorType::NORMAL;
        if (!isWaiting) cursor.SetCursor(shape, false);
        MovePad(before, cursor.getCurrentCursor());
    }
    fire = actionPressed = false;
    IsPointerWanted() ? cursor.ShowCursor() : cursor.HideCursor();
}

// The gamepad's cursor grows over things that can be clicked, and shrinks briefly at a press anywhere else.
void GameCursorController::MovePad(CursorType before, CursorType now) const {
    const Ref<UIBoxCursorPad>& pad = UIBoxCursorPad::instance;
    if (!pad || !InputEventManager::IsGamePadControlled) return;
    if (fire && now != CursorType::CLICK)
        pad->ShowPress();
    else if (before != now)
        pad->ShowOver(now == CursorType::CLICK);
}

CursorType GameCursorController::OverScene(const SceneObject& thing) {
    if (rotate || zoom) {
        const CursorType shape = rotate ? CursorType::ROTATE : CursorType::ZOOM;
        rotate = zoom = false;
        return shape;
    }
    const auto* object = thing.FindComponentAbove<TActionObject>();
    const bool isFloor = dynamic_cast<const TFloor*>(object);
    const bool isUsable = !isFloor && (object || thing.FindComponentAbove<PlayerStateManager>());
    return isUsable ? CursorType::CLICK : CursorType::NORMAL;
}

CursorType GameCursorController::OverInterface(const SceneObject& widget) {
    if (widget.FindComponentAbove<DragHandler>() || widget.FindComponentAbove<Draggable>())
        return actionPressed ? CursorType::DRAG : CursorType::GRAB;
    const auto* control = widget.FindComponentAbove<Control>();
    return control && !control->IsDisabled() ? CursorType::CLICK : CursorType::NORMAL;
}
