#include "simulation/video/studio/SelfieCamera.h"

#include "characters/camera/CameraControllers.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/animation/Skeleton.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/core/Time.h"
#include "platform/render/Camera.h"
#include "platform/render/Picture.h"
#include "platform/render/RenderTexture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/space/Space.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/texts/AnyKey.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelScreens.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/PlayersBody.h"

using namespace platform;

COMPONENT(SelfieCamera, cam, height, distance)

bool SelfieCamera::IsActive() const {
    return cam->GetObject().IsActive();
}

void SelfieCamera::ActivateSelfie() {
    SceneObject& body = PlayersBody()->GetObject();
    photo = nullptr;
    pivotPoint = body.GetPosition() + vec3(0, height, 0);
    facing_ = FindFreeTurn(body.GetTurn());
    body.SetTurn(facing_);
    turned_ = vec2(FindBestSide(), 0);
    Aim();
    Game::instance->cameras->SetCamera(cam, false);
    Ui::ShowScreen(EPopup::Selfie);
}

void SelfieCamera::DeactivateSelfie() {
    StopRoutine(taking_);
    Game::instance->cameras->SetMainCamera(false);
    Ui::HideScreen(EPopup::Selfie);
    // End the pose in this frame, because the main camera would show the upper floor until then.
    if (const auto body = PlayersBody(); body && body->currentStateEnum == EPlayerStates::PS_Selfie)
        body->ChangeState(EPlayerStates::PS_Idle);
    Tutorial::CompleteObjective(EObjective::CierraSelfie);
}

// True if a phone above this place would be inside somebody's head, also that of a figure in a crowd.
static bool IsSomebodyAt(vec3 feet) {
    constexpr float nearest = .45f;  // metres between the phone and the middle of a person
    return std::ranges::any_of(World::Get().FindComponents<Skeleton>(), [&](const Skeleton* body) {
        return body->IsActive() && glm::distance(body->GetObject().GetPosition(), feet) < nearest;
    });
}

// Looks for a direction without a wall, a thing or a person close in front of the star, because the phone
// would be inside it.
quat SelfieCamera::FindFreeTurn(quat now) const {
    const unsigned things = ~Layers::Mask(Layers::Named("People"));
    for (const float turned : {0.f, 90.f, -90.f, 180.f, 45.f, -45.f, 135.f, -135.f}) {
        const quat way = now * TurnFromDegrees({0, turned, 0});
        const vec3 forward = way * vec3(0, 0, 1);
        if (!Space::Cast({pivotPoint, forward}, distance, things) &&
            !IsSomebodyAt(pivotPoint + forward * distance - vec3(0, height, 0)))
            return way;
    }
    return now;
}

// Returns by how many degrees the camera goes around the star at first. It stays in front of the star unless
// it sees clearly farther past the star from another side.
float SelfieCamera::FindBestSide() const {
    constexpr float farthest = 6, worthIt = 1.15f;
    float best = 0, most = 0;
    for (const float side : {0.f, 10.f, -10.f, max_angle_X, -max_angle_X}) {
        const quat way = facing_ * TurnFromDegrees({0, side, 0});
        float seen = 0;
        for (const float aside : {-.75f, -.5f, -.25f, .25f, .5f, .75f}) {
            const vec3 behind = pivotPoint + way * vec3(aside, 0, -.4f);
            const vec3 eye = pivotPoint + way * vec3(0, 0, distance);
            const auto hit = Space::Cast({behind, glm::normalize(behind - eye)}, farthest);
            seen += hit ? hit->distance : farthest;
        }
        if (seen > most * worthIt) best = side, most = seen;
    }
    return best;
}

void SelfieCamera::CameraRotate(float delta, float deltaInc) {
    const vec2 limit(max_angle_X, max_angle_Y);
    turned_ =
        glm::clamp(turned_ + vec2(delta, deltaInc) * rotateSensitivity * Time::RealDelta(), -limit, limit);
    Aim();
}

void SelfieCamera::Aim() {
    const quat way = facing_ * TurnFromDegrees({-turned_.y, turned_.x, 0});
    cam->GetObject().SetPosition(pivotPoint + way * vec3(0, 0, distance));
    cam->GetObject().LookAt(pivotPoint);
}

void SelfieCamera::TakePhoto() {
    if (IsActive() && !IsRunning(taking_)) taking_ = StartRoutine(cTakeSelfie());
}

Routine SelfieCamera::cTakeSelfie() {
    co_await NextFrame();
    cam->target = std::make_shared<RenderTexture>(photoSize * 3);  // larger, for smooth edges
    cam->Refresh();
    cam->Draw();
    photo = std::make_shared<Picture>(std::exchange(cam->target, nullptr)->Read().Scaled(photoSize));
    cam->Refresh();
    taking_ = 0;
    DeactivateSelfie();
    const std::string key =
        Random::Shared().Index(10) == 0 ? "_comment_selfie" : AnyKey("_social_selfie_random_message_", 1, 5);
    Ui::ShowScreen(PreparedPost{LocaleManager::getLiteral(key), photo, true});
}
