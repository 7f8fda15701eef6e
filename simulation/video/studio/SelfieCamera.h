// Films the player's Vidstar at arm's length, for a photo on the wall.
#pragma once
#include <memory>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Picture;
}  // namespace platform

class SelfieCamera : public platform::Component {
public:
    static constexpr float rotateSensitivity = 1000, max_angle_X = 20, max_angle_Y = 8;  // degrees

    void ActivateSelfie();
    void DeactivateSelfie();
    void TakePhoto();
    bool IsActive() const;  // while one poses
    void CameraRotate(float delta, float deltaInc);

    std::shared_ptr<platform::Picture> photo;  // the last one
    void Start() override;

private:
    platform::Routine cTakeSelfie();
    platform::vec3 pivotPoint{0};
};
