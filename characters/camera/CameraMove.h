// The camera of the house. It goes round a point on the floor: fingers or the mouse drag that point, turn the
// view around it, tilt it, and come nearer. A tap on the floor sends the player's Vidstar there.
//     camera.MoveTowardsNewCenter(desk, 210, false, .5f, .7f);    // a smooth move to a new point
#pragma once
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}  // namespace platform

class CameraMove : public platform::Component {
public:
    static platform::Ref<CameraMove> instance;

    // Goes where `_pos` is, looking along `_angle`, or as now. Zoom: 0 far, 1 near, below 0 as now.
    void MoveTowardsNewCenter(platform::vec3 _pos, float _angle, bool _sameRotation, float _zoom_percent,
                              float _speed);
    void FollowPlayerStep();            // to the player's Vidstar
    void CanMoveAndClick(bool active);  // the things in the house, too
    void CanMoveCamera(bool active);
    bool getmousePick() const;
    bool CanDetectInput() const;
    platform::vec3 Clamp(platform::vec3 newTarget) const;  // within the limits of the scene
    static float Angle(platform::vec2 pos1, platform::vec2 pos2);
    static float NormalizeAngle(float angle);
    static float ClampAngle(float angle, float min, float max);

    // ---- What a scene sets.
    platform::Ref<platform::SceneObject> target;  // the point; made if there is none
    bool canMoveCamera = true, canMovePlayer = true, canRotate = true, canScroll = true;
    float xSpeedRotationSensitivity = 120, ySpeedRotationSensitivity = 120;
    float xMinLimitRotation = 0, xMaxLimitRotation = 360, yMinLimitRotation = -20, yMaxLimitRotation = 80;
    float currentDistance = 6, distanceMin = 4, distanceMax = 8;
    int limitMode =
        0;  // where the point may be. 0: around `center`; 1: between xMin, xMax, zMin and zMax; 2: anywhere
    platform::vec3 center{0};
    float moveRadius = 10, xMin = 0, xMax = 0, zMin = 0, zMax = 0;
    bool isStartingValues = false;  // begins with these instead of its place in the scene
    float startingX = -1, startingY = -1;

    void Awake() override;
    void Start() override;
    void OnEnable() override;
    void OnDisable() override;
    void LateUpdate() override;
};
