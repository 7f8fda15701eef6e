#include "characters/camera/MousePick.h"

#include "platform/input/Input.h"
#include "platform/input/Pointer.h"
#include "platform/render/Camera.h"
#include "platform/render/Screen.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Layers.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/Space.h"
#include "simulation/engine/Engine.h"
#include "tools/debug/UIDebugMenu.h"
#include "ui/framework/UIController.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/input/UIBoxCursorPad.h"
#include "world/objects/IInteractable.h"
#include "world/objects/ways/TFloor.h"
#include "world/objects/ways/TStairs.h"

using namespace platform;

COMPONENT(MousePick, cam, mask)

void MousePick::Awake() {
    if (!cam) cam = GetObject().GetComponent<Camera>();
}
void MousePick::OnEnable() {
    action_ = InputEventManager::OnAction.Subscribe([this] { Action(); });
}
void MousePick::OnDisable() {
    if (Engine::Get()) currentTObject = nullptr;
    action_.End();
}

vec2 MousePick::CursorPosition() {
    if (!InputEventManager::IsGamePadControlled || !UIBoxCursorPad::instance) return Input::PointerPosition();
    const vec3 fromBelow = UIBoxCursorPad::instance->ScreenPosition();
    return {fromBelow.x, float(Screen::Size().y) - fromBelow.y};
}

TObject* MousePick::ThingOf(const RayHit& hit) {
    return hit.object->FindComponentAbove<TObject>();
}

bool MousePick::IsDebugMenuOpen() {
    const Ref<UIDebugMenu> developers = UIDebugMenu::instance;
    return developers && developers->panelCheats && developers->panelCheats->IsActive();
}

const RayHit* MousePick::Choose(const std::vector<RayHit>& hits) {
    if (hits.empty()) return nullptr;
    if (dynamic_cast<TFloor*>(ThingOf(hits.front())))
        for (const RayHit& hit : hits)
            if (dynamic_cast<TStairs*>(ThingOf(hit))) return &hit;
    return &hits.front();
}

void MousePick::Action() {
    if (Input::Touches().size() > 1 || !cam || !cam->IsActive() || IsDebugMenuOpen()) return;
    const Ref<GamepadGUIController> panels = GamepadGUIController::instance;
    if (panels && panels->IsGUIActive()) return;
    const Ref<UIController> screens = UIController::instance;
    if (screens && (screens->IsPauseActive() || screens->IsTherePopupVisible())) return;
    const vec2 cursor = CursorPosition();
    const std::vector<Pointer::Hit> under = Pointer::HitsAt(cursor);
    if (!under.empty() && under.front().isInterface) return;

    const std::vector<RayHit> hits =
        Space::CastAll(cam->ScreenToRay(cursor), cam->farthest, Layers::Mask(mask));
    if (const RayHit* best = Choose(hits)) {
        TObject* thing = ThingOf(*best);
        IInteractable* answers = dynamic_cast<IInteractable*>(thing);
        if (!answers || !thing->IsActiveByFloor()) return;
        currentTObject = thing;
        answers->ClickedObject(best->point);
    } else if (IInteractable* last = dynamic_cast<IInteractable*>(currentTObject.Get())) {
        last->NotClickedObject();
        currentTObject = nullptr;
    }
}
