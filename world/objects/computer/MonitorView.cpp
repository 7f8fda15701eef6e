#include "world/objects/computer/MonitorView.h"

#include "characters/camera/CameraControllers.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Time.h"
#include "platform/core/Tween.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Interface.h"
#include "services/interface/Ui.h"
#include "simulation/scene/Game.h"
#include "world/objects/HouseRules.h"

using namespace platform;

COMPONENT(MonitorView, worldCam)

Ref<MonitorView> MonitorView::inUse;

void MonitorView::Show(EPopup screen) {
    if (inUse && inUse != this) inUse->End();
    if (!IsActive()) return;  // on a hidden floor, the screen opens without this view
    inUse = this;
    screen_ = screen;
}

const Camera* MonitorView::GetEye() {
    return inUse && inUse->way_ > 0 ? inUse->worldCam.Get() : nullptr;
}

float MonitorView::HowNear() const {
    constexpr float readable = .75f;
    return std::clamp((way_ - readable) / (1 - readable), 0.f, 1.f);
}

// The pose in which the monitor's glass lies exactly behind the page of the shop or the editor, whatever the
// window's shape. The camera is a little higher than the glass, so that the desk is seen, too.
MonitorView::Pose MonitorView::BeforeGlass(float fieldOfView) const {
    constexpr float above = .75f;  // metres
    const SceneObject& glass = GetObject().GetParent()->Need("screen");
    const vec3 middle = glass.GetPosition(), up = glass.GetUp();
    const float halfGlass = glm::dot(glass.Need("corner").GetPosition() - middle, up);
    const float halfWindow = Interface::GetSize().y / 2,
                halfPicture = halfGlass * 2 * halfWindow / glassSize.y;
    const float distance = halfPicture / std::tan(glm::radians(fieldOfView) / 2);
    return {middle, middle + glass.GetForward() * distance + up * above,
            glass.GetTurn() * TurnFromDegrees({0, 180, 0}), above / halfPicture + glassRises / halfWindow};
}

void MonitorView::LateUpdate() {
    const Ref<Game> game = Game::instance;
    if (inUse != this || !game || !game->cameras || !game->cameras->mainCamera) return;
    const bool isOpen = Ui::IsScreenActive(screen_);
    if (way_ == 0 && !isOpen) return;
    if (isOpen) game->cameras->SetCamera(worldCam);
    if (game->cameras->ActiveCamera != worldCam) return End();  // another camera has taken over
    constexpr float slowestFrame = .05f;
    const float step = std::min(Time::RealDelta(), slowestFrame) / glides;
    way_ = std::clamp(way_ + (isOpen ? step : -step), 0.f, 1.f);
    if (way_ == 0) return End();
    Place();
}

void MonitorView::Place() {
    const Camera& main = *Game::instance->cameras->mainCamera;
    const SceneObject& from = main.GetObject();
    const Pose end = BeforeGlass(main.fieldOfView);
    const float t = Eased(Ease::InOutCubic, way_);
    SceneObject& eye = worldCam->GetObject();
    // Fly over the star's shoulder, and turn towards the monitor on the way.
    const vec3 shoulder = end.place - end.turn * vec3(0, 0, 1) * .8f + vec3(0, .6f, 0);
    eye.SetPosition(glm::mix(glm::mix(from.GetPosition(), shoulder, t), glm::mix(shoulder, end.place, t), t));
    const auto aside = [&](vec3 place, quat turn) {
        return glm::inverse(TurnTowards(end.aim - place)) * turn;
    };
    eye.SetTurn(TurnTowards(end.aim - eye.GetPosition()) *
                glm::slerp(aside(from.GetPosition(), from.GetTurn()), aside(end.place, end.turn), t));
    worldCam->fieldOfView = main.fieldOfView;
    worldCam->raises = end.raises * t;
    // The flight ends where the star's head may be. Therefore, close to the monitor, the camera
    // doesn't draw the star, who may lean over the desk, nor anything that is in front of the desk.
    constexpr float depthOfDesk = .3f, behindHead = 1.25f;
    const float distance = glm::dot(end.aim - eye.GetPosition(), eye.GetForward());
    worldCam->subject = std::min(distance, main.subject);
    const bool isClose = distance < behindHead;
    worldCam->nearest = isClose ? distance - depthOfDesk : main.nearest;
    if (!isClose) return star_.reset();
    if (!star_) star_.emplace(HouseRules::GetPlayer().GetObject());
    star_->Show(0);
}

void MonitorView::End() {
    way_ = 0;
    inUse = nullptr;
    star_.reset();
    const Ref<Game> game = Game::instance;
    if (!game || !game->cameras) return;
    if (game->cameras->ActiveCamera == worldCam) game->cameras->SetMainCamera();
}

void MonitorView::OnDisable() {
    if (inUse == this) End();
}
