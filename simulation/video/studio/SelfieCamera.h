// Films the player's Vidstar at arm's length, for a photo on the wall.
#pragma once
#include <memory>

#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Camera;
class Picture;
}  // namespace platform

class SelfieCamera : public platform::Component {
public:
    static inline platform::Ref<SelfieCamera> instance;
    static constexpr float rotateSensitivity = 1000, max_angle_X = 20, max_angle_Y = 8;  // degrees
    static constexpr platform::ivec2 photoSize{320, 200};

    void Awake() override { instance = this; }
    void ActivateSelfie();
    void DeactivateSelfie();
    void TakePhoto();
    bool IsActive() const;  // while one poses
    void CameraRotate(float delta, float deltaInc);

    std::shared_ptr<platform::Picture> photo;  // the last one

    // ---- Set by its template.
    platform::Ref<platform::Camera> cam;
    float height = 1.25f, distance = .325f;  // metres: of what it looks at, above the feet; from there

private:
    void Aim();
    platform::quat FindFreeTurn(platform::quat now) const;
    float FindBestSide() const;
    platform::Routine cTakeSelfie();

    platform::vec3 pivotPoint{0};
    platform::quat facing_{1, 0, 0, 0};
    platform::vec2 turned_{0};  // degrees: aside, up
    platform::Routines::Id taking_ = 0;
};
