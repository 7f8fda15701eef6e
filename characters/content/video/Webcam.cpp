#include "characters/content/video/Webcam.h"

#include "characters/camera/CameraControllers.h"
#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Video.h"
#include "platform/render/Camera.h"
#include "platform/render/Screen.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Interface.h"
#include "simulation/scene/Game.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/work/TGenericUtensilio.h"

static bool IsWindowCovered() {
    const platform::Rect covered = platform::Interface::GetCovered();
    const platform::ivec2 window = platform::Screen::Size();
    constexpr float rounding = 1;  // pixels, because the size of the window may be odd
    return covered.width >= float(window.x) - rounding && covered.height >= float(window.y) - rounding;
}

void Webcam::Show(const PlayerStateManager& star, const platform::Ref<CameraWebCamRealtimeRT>& camera) {
    if (!star.vidstar || star.vidstar->action() != VidstarAction::Recording) return;
    ShowAhead(star, camera);
    // If the interface covers the whole window, don't draw the webcam's picture behind it.
    if (eye_ && eye_->IsEnabled() && IsWindowCovered()) eye_->SetEnabled(false);
}

void Webcam::ShowAhead(const PlayerStateManager& star, const platform::Ref<CameraWebCamRealtimeRT>& camera) {
    if (isShown_ || !camera || !Game::instance->cameras) return;
    const auto video = VideoOrder::VideoOf(star);
    if (!video || video->data->Automatic) return;
    isShown_ = true;
    eye_ = camera->GetObject().FindComponent<platform::Camera>();
    Game::instance->cameras->SetCamera(eye_);
    if (!eye_) return;
    eye_->SetEnabled(true);
    const platform::vec3 cook = star.GetObject().GetPosition();
    machines_.ClearUntil(eye_->farthest, *eye_, [this, cook](const platform::SceneObject& part) {
        const auto* tool = part.FindComponentAbove<TGenericUtensilio>();
        return !tool || !tool->HidesCook(cook, eye_->GetObject().GetPosition());
    });
}

void Webcam::Hide() {
    machines_.ShowAgain();
    if (!std::exchange(isShown_, false)) return;
    if (eye_) eye_->SetEnabled(false);
    if (Game::instance && Game::instance->cameras) Game::instance->cameras->SetMainCamera();
}
