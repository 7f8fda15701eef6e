#include "characters/camera/CameraControllers.h"

#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "ui/input/GameCursor.h"

using namespace platform;

COMPONENT(CameraControllers, mainCamera, closetCamera, PreviousCamera, ActiveCamera)

static void Switch(const CameraControllers::Camera& camera, bool on) {
    if (camera) camera->GetObject().SetActive(on);
}

// The selfie camera outlives the scene, and phone and menu don't open while it is on.
void CameraControllers::OnDestroy() {
    Switch(ActiveCamera, false);
}

void CameraControllers::SetCamera(Camera cam, bool SetPrev) {
    if (!cam || cam == ActiveCamera) return;
    if (SetPrev) PreviousCamera = GetActiveCamera();
    Switch(ActiveCamera, false);
    Switch(mainCamera, false);
    ActiveCamera = cam;
    Switch(cam, true);
    GameCursor::instance().SetCursor(GameCursor::CursorType::NORMAL);
}
void CameraControllers::SetMainCamera(bool setPrev) {
    if (ActiveCamera && setPrev) PreviousCamera = ActiveCamera;
    Switch(ActiveCamera, false);
    ActiveCamera = nullptr;
    Switch(mainCamera, true);
}
CameraControllers::Camera CameraControllers::GetActiveCamera() const {
    return ActiveCamera ? ActiveCamera : mainCamera;
}

void CameraControllers::MoveCameraTo(Camera movingCamera, vec3 destPosition, vec3 destRotationEuler,
                                     float duration, std::function<void()> callback) {
    _moveCameraCallback = std::move(callback);
    if (_isMovingCamera && _moved) _moved->fieldOfView = _itsAngle;  // an earlier flight was interrupted
    _isMovingCamera = true;
    _moved = movingCamera;
    _itsAngle = movingCamera->fieldOfView;
    // Begin with the field of view of the main camera, because flights begin where the main camera is.
    const float fromAngle = mainCamera ? mainCamera->fieldOfView : _itsAngle, toAngle = _itsAngle;
    movingCamera->fieldOfView = fromAngle;
    const vec3 from = movingCamera->GetObject().GetPosition();
    const quat fromTurn = movingCamera->GetObject().GetTurn(), toTurn = TurnFromDegrees(destRotationEuler);
    GetTweens().Stop(flight_);  // otherwise the end of an earlier flight would count as that of this one
    flight_ = GetTweens().Start(
        duration, Ease::InOutQuad,
        [=](float t) {
            if (!movingCamera) return;
            movingCamera->GetObject().SetPosition(glm::mix(from, destPosition, t));
            movingCamera->GetObject().SetTurn(glm::slerp(fromTurn, toTurn, t));
            movingCamera->fieldOfView = glm::mix(fromAngle, toAngle, t);
        },
        [this] { MoveCameraCallback(); });
}
void CameraControllers::MoveCameraCallback() {
    _isMovingCamera = false;
    if (const auto callback = _moveCameraCallback) callback();
}
bool CameraControllers::IsMovingCamera() const {
    return _isMovingCamera;
}
