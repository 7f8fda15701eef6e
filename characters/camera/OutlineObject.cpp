#include "characters/camera/OutlineObject.h"

#include "characters/camera/CameraMove.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/render/Renderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Ui.h"
#include "services/startup/PostprocessingListener.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "world/objects/TActionObject.h"
#include "world/objects/computer/MonitorView.h"
#include "world/objects/computer/TBasicPCBuyer.h"
#include "world/objects/computer/TMonitor.h"
#include "world/objects/furniture/TTelevision.h"

using namespace platform;

COMPONENT(OutlineObject, colorTutorial, colorOutline, isOutlined, isPlayer)

// ---- What is outlined.

void OutlineObject::Collect(const SceneObject& from) {
    Draw({1, 1, 1, 0});
    renderers.clear();
    for (Renderer* renderer : from.FindComponents<Renderer>())
        if (renderer->GetObject().tag != "VFX") renderers.emplace_back(renderer);
}
void OutlineObject::RefreshRenderers() {
    isOutlined = false;
    if (!isPlayer) Collect(GetObject());
}
void OutlineObject::GrabPlayerRenderers() {
    if (player) Collect(player->GetObject());
}
void OutlineObject::Start() {
    if (isPlayer)
        GrabPlayerRenderers();
    else
        RefreshRenderers();
}

// ---- Under the pointer.

void OutlineObject::OnPointerEnter(PointerEvent&) {
    isUnderPointer_ = true;
}
void OutlineObject::OnPointerExit(PointerEvent&) {
    isUnderPointer_ = false;
    DisableOutline();
}
void OutlineObject::SetOutline() {
    if (player) return;
    const SceneObject& thing = GetObject();
    const Ref<Engine> engine = Engine::Get();
    if (thing.GetComponent<TBasicPCBuyer>() ||
        (engine && (engine->IsSelectedVidstarInteractable() || thing.GetComponent<TMonitor>() ||
                    thing.GetComponent<TTelevision>())))
        isOutlined = true;
}
void OutlineObject::DisableOutline() {
    isOutlined = false;
}

// ---- The tutorial.

void OutlineObject::SetTutorialOutline(float timeout) {
    isTutorialed = true;
    pulsesSince_ = Time::RealNow();
    CancelCalls("tutorial");
    if (timeout > 0) CallLater(timeout, [this] { DisableTutorialOutline(); }, "tutorial");
    SceneObject* anchor = nullptr;
    GetObject().ForEach([&](const SceneObject& part) {
        if (!anchor && part.tag == "AnchorIcon") anchor = const_cast<SceneObject*>(&part);
        return !anchor;
    });
    if (!anchor) return;
    Ui::AimArrowAt(anchor);
    LogInfo(" Target object Icon Tutorial -> ", GetObject().name);
}
void OutlineObject::DisableTutorialOutline() {
    isTutorialed = false;
}
void OutlineObject::PointOut(const SceneObject& thing) {
    constexpr float seconds = 5;
    auto* const outline = thing.FindComponent<OutlineObject>();
    if (!outline) return;
    outline->SetTutorialOutline(seconds);
    Ui::ShowArrow();
    Game::instance->CallLater(seconds, Ui::HideArrow);
}

// ---- Each frame.

// True while the camera shows a monitor, or people who talk or do something together.
static bool HasViewGlided() {
    return MonitorView::GetEye() || (CameraMove::instance && CameraMove::instance->pairShot.IsOnShow());
}

bool OutlineObject::IsAnyPartOutlined() const {
    return player &&
           std::ranges::any_of(player->outlines, [](const auto& part) { return part && part->isOutlined; });
}

void OutlineObject::LateUpdate() {
    if (isUnderPointer_ && !isOutlined)
        if (const TActionObject* thing = GetObject().GetComponent<TActionObject>();
            thing && thing->CheckOutline())
            SetOutline();
    if (PostprocessingListener::mayOutline && (isPlayer ? IsAnyPartOutlined() : isOutlined) &&
        !HasViewGlided())
        return Draw(colorOutline);
    if (!isTutorialed) return Draw({1, 1, 1, 0});
    // The line appears within one second, fades within the next, and then begins again.
    const float t = float(std::fmod(Time::RealNow() - pulsesSince_, 2.0));
    Draw(colorTutorial.WithAlpha(colorTutorial.a * Eased(Ease::InQuad, t < 1 ? t : 2 - t)));
}

void OutlineObject::Draw(Colour line) {
    if (line == std::exchange(drawn_, line)) return;
    for (const Ref<Renderer>& renderer : renderers)
        if (renderer) renderer->outline = line;
}
void OutlineObject::OnDisable() {
    isUnderPointer_ = false;
    Draw({1, 1, 1, 0});
}
