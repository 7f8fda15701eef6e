// Which camera shows the scene: the main one, or for a while a special one.
//     Game::instance->cameras->SetCamera(closet);  ...  cameras->SetMainCamera();
#pragma once
#include <functional>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Camera;
}  // namespace platform

class CameraControllers : public platform::Component {
public:
    using Camera = platform::Ref<platform::Camera>;
    Camera mainCamera, closetCamera;
    Camera PreviousCamera;
    Camera ActiveCamera;  // the special one; none while the main camera is on

    void OnDestroy() override;
    void SetCamera(Camera cam, bool SetPrev = true);
    void SetMainCamera(bool setPrev = true);
    Camera GetActiveCamera() const;
    void MoveCameraTo(Camera movingCamera, platform::vec3 destPosition, platform::vec3 destRotationEuler,
                      float duration, std::function<void()> callback = {});
    void MoveCameraCallback();
    bool IsMovingCamera() const;

private:
    bool _isMovingCamera = false;
    platform::Tweens::Id flight_ = 0;
    Camera _moved;
    float _itsAngle = 0;  // how much it sees at the end of its way
    std::function<void()> _moveCameraCallback;
};
