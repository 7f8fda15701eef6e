#include "characters/camera/FadeObject.h"

#include <utility>

#include "characters/camera/CameraControllers.h"
#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "platform/core/Time.h"
#include "platform/render/Camera.h"
#include "platform/render/ModelRenderer.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/space/Collider.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/IntroStartHouseController.h"
#include "world/objects/computer/MonitorView.h"

using namespace platform;

COMPONENT(FadeObject, fadeAlfa, sinksTo, onlyForWebcam, forward)

namespace {
constexpr float goesAway = 12, comesBack = 18;  // speeds per second
constexpr float isBack = .9f;                   // above this alpha, it counts as fully visible
constexpr float facing = .2f;                   // above this cosine, the camera looks at its back
constexpr float unseen = .01f;
}  // namespace

void FadeObject::Start() {
    Collect();
}

// Makes a new veil, because a picture that now hangs on another wall must no longer fade with this one.
void FadeObject::Collect() {
    const float alpha = alpha_;
    if (alpha < 1) Show(1);
    veil_ = std::make_shared<Veil>();
    const Renderer* const sinking = sinksTo > 0 ? GetObject().GetComponent<ModelRenderer>() : nullptr;
    for (Renderer* part : GetObject().FindComponents<Renderer>())
        if (part != sinking) part->Cover(veil_);
    if (alpha < 1) Show(alpha);
}

void FadeObject::Hide() {
    framesOverlapping = 0;
    isOverlapingPlayer = true;
}

void FadeObject::Show(float share) {
    const float alpha = sinksTo > 0 ? (share - sinksTo) / (1 - sinksTo) : share;
    if (sinksTo > 0)
        Sink(share);
    else if ((alpha < unseen) != (alpha_ < unseen))
        LetClicksThrough(alpha < unseen);
    alpha_ = share;
    if (veil_) *veil_ = {alpha < unseen ? 0 : alpha, sinksTo > 0 || alpha >= unseen};
}

// Makes the model lower. The collider that blocks people's way keeps its height.
void FadeObject::Sink(float height) {
    const auto* const model = GetObject().GetComponent<ModelRenderer>();
    if (!model || !model->model) return;
    if (!sinking_) {
        sinking_ = model->GetNode(0);
        Collider& low = sinking_->AddComponent<Collider>();
        low.centre = model->model->bounds.Centre(), low.size = model->model->bounds.Size();
        low.blocksWay = false;
        low.Changed();
    }
    sinking_->SetLocalScale({1, height, 1});
}

// A click hits only the visible part of this object, and nothing if the model is switched off.
void FadeObject::MeetPointer() {
    const auto* const model = GetObject().GetComponent<ModelRenderer>();
    const bool isShown = model && model->IsEnabled();
    if (Collider* whole = GetObject().GetComponent<Collider>()) whole->meetsRays = isShown && alpha_ == 1;
    if (Collider* low = sinking_->GetComponent<Collider>()) low->meetsRays = isShown;
}

void FadeObject::LetClicksThrough(bool through) {
    if (through) {
        toClick_.clear();
        for (Collider* collider : GetObject().FindComponents<Collider>())
            if (collider->IsEnabled() && !collider->blocksWay) toClick_.emplace_back(collider);
    }
    for (const Ref<Collider>& collider : toClick_)
        if (collider) collider->SetEnabled(!through);
}

void FadeObject::Update() {
    if (isOverlapingPlayer) {
        if (alpha_ == 1) Collect();
        if (std::abs(alpha_ - Least()) > .002f) Show(Between(alpha_, Least(), Time::RealDelta() * goesAway));
    } else if (alpha_ < 1) {
        const float alpha = Between(alpha_, 1, Time::RealDelta() * comesBack);
        Show(alpha < isBack ? alpha : 1);
    }
    if (sinking_) MeetPointer();
    if (framesOverlapping++ > 0) isOverlapingPlayer = false;
}

// Only things that can fade completely make room for a webcam's backdrop, because a part of stairs or
// furniture would stay visible.
void FadeObject::MakeRoom(bool forBackdrop) {
    isBeforeBackdrop_ = forBackdrop && sinksTo == 0 && fadeAlfa == 0;
}

void FadeObject::CutTo(const Camera& eye) {
    FadeBefore(eye);
    ShowAtOnce();
}

// Hides this object if the camera is behind it, or if the object is in the way of a webcam's backdrop.
void FadeObject::FadeBefore(const Camera& eye) {
    isOverlapingPlayer = isInView_ = false;
    if (isBeforeBackdrop_ || IsPassedAt(eye.GetObject().GetPosition())) Hide();
}

// Hides this object if it is only for webcams and none is filming, or if it is in the way of the camera. That
// is a filming webcam, or else a monitor's view, or else the view of a house's intro, or else the active
// camera of the scene.
void FadeObject::LateUpdate() {
    const Ref<Camera>& webcam = CameraWebCamRealtimeRT::eyeOnAir;
    if (onlyForWebcam && !webcam) return Hide();
    const Ref<Game> game = Game::instance;
    if (!game || !game->cameras) return;
    if (game->loading) {
        framesOverlapping = 0;  // keep walls as they are, because the house is still seen
        return;
    }
    // A webcam may stand behind a wall. `FadeBefore` then hides that wall.
    if (webcam) return FadeBefore(*webcam);
    if (const Camera* const eye = MonitorView::GetEye()) {
        isOverlapingPlayer = false;
        if (IsGoneBeforeMonitor(*eye)) Hide();
        return;
    }
    const Camera* camera = IntroStartHouseController::ViewIntoHouse();
    isInView_ = isInView_ || camera;
    if (!camera) {
        const CameraControllers::Camera active = game->cameras->GetActiveCamera();
        if (active == game->cameras->mainCamera || game->cameras->IsMovingCamera())
            camera = active.Get();
        else if (active && active->IsActive())
            return FadeBefore(*active);
    }
    if (!camera || !camera->IsActive()) {
        isOverlapingPlayer = isInView_ = false;
        return;
    }
    if (IsGoneFrom(camera->GetObject().GetPosition(), camera->GetObject().GetForward())) Hide();
    if (!std::exchange(isInView_, true)) ShowAtOnce();
}

// Hides or shows the object at once, without fading. This is for a cut to another camera.
void FadeObject::ShowAtOnce() {
    if (alpha_ == 1 && isOverlapingPlayer) Collect();
    Show(isOverlapingPlayer ? Least() : 1);
}

// True for walls that are hidden for the main camera. The wall behind the monitor stays, unless the monitor's
// camera is behind that wall.
bool FadeObject::IsGoneBeforeMonitor(const Camera& eye) const {
    if (!forward) return false;
    const SceneObject &near = eye.GetObject(), &back = Game::instance->cameras->mainCamera->GetObject();
    const bool isBehindIt = glm::dot(near.GetForward(), forward->GetForward()) > facing;
    return (!isBehindIt || IsPassedAt(near.GetPosition())) &&
           IsGoneFrom(back.GetPosition(), back.GetForward());
}

// True if the camera looks at the back of this object, or stands behind it.
bool FadeObject::IsGoneFrom(vec3 place, vec3 towards) const {
    if (!forward) return false;
    const vec3 outwards = forward->GetForward(), seenFrom = -towards * vec3(1, 0, 1);
    return glm::dot(glm::normalize(seenFrom), outwards) > facing || IsPassedAt(place);
}
bool FadeObject::IsPassedAt(vec3 place) const {
    return forward && glm::dot(place - forward->GetPosition(), forward->GetForward()) > 0;
}

std::optional<float> FadeObject::MetresFrom(vec3 place, vec3 towards) const {
    if (!forward) return {};
    const vec3 outwards = forward->GetForward();
    const float speed = glm::dot(towards, outwards);
    if (speed < .01f) return {};
    return glm::dot(forward->GetPosition() - place, outwards) / speed;
}

bool FadeObject::StandsBetween(vec3 place, vec3 spot) const {
    constexpr float thick = .2f;
    const vec3 way = spot - place;
    const auto metres = MetresFrom(place, glm::normalize(way));
    const auto* const look = GetObject().GetComponent<Renderer>();
    if (!look || !metres || *metres < 0 || *metres > glm::length(way)) return false;
    const Box bounds = look->GetBounds();
    const vec3 point = place + glm::normalize(way) * *metres;
    return glm::all(glm::greaterThan(point, bounds.low - thick)) &&
           glm::all(glm::lessThan(point, bounds.high + thick));
}
