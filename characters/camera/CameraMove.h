// The camera of the house. It goes round a point on the floor: mouse, keys, gamepad or fingers drag that
// point, turn the view around it, tilt it, and come nearer. A click on the floor sends the player's Vidstar
// there.
//     camera.MoveTowardsNewCenter(desk, 210, false, .5f, .7f);    // a smooth move to a new point
#pragma once
#include <optional>

#include "characters/camera/CameraFingers.h"
#include "characters/camera/HouseInView.h"
#include "characters/camera/PairShot.h"
#include "platform/core/Event.h"
#include "platform/core/Glide.h"
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

namespace platform {
class Camera;
class SceneObject;
}  // namespace platform
class MousePick;

class CameraMove : public platform::Component {
public:
    static platform::Ref<CameraMove> instance;
    // The player did it. The tutorial waits for these.
    static platform::Event<> viewMoved, viewTurned, viewZoomed;

    // Goes where `_pos` is, looking along `_angle`, or as now. Zoom: 0 far, 1 near, below 0 as now.
    // With speed 2 it takes half a second.
    void MoveTowardsNewCenter(platform::vec3 _pos, float _angle, bool _sameRotation, float _zoom_percent,
                              float _speed);
    void FlyTo(const CameraView& view, float speed, bool isExact);  // or so that the house stays in view
    void FollowPlayerStep();                                        // to the player's Vidstar
    void GoAndLookAt(const platform::SceneObject& somebody);
    static void ShowThing(const platform::SceneObject& thing);  // moves no farther than it needs to
    void CanMoveAndClick(bool active);                          // the things in the house, too
    void CanMoveCamera(bool active);
    bool CanDetectInput() const;                           // the pointer isn't over the interface
    platform::vec3 Clamp(platform::vec3 newTarget) const;  // within the limits of the scene
    static float Angle(platform::vec2 pos1, platform::vec2 pos2);
    static float NormalizeAngle(float angle);
    static float ClampAngle(float angle, float min, float max);

    CameraView GetView() const;                  // or where it flies to
    CameraView WithStar(CameraView view) const;  // moved until the star is seen, and not behind the HUD
    bool IsFlying() const { return autoMoving; }
    PairShot pairShot{*this};

    float x = 0, y = 0;  // the heading, and how steeply it looks down; degrees

    // ---- What a scene sets.
    platform::Ref<platform::SceneObject> target;  // the point; made if there is none
    bool canMoveCamera = true, canMovePlayer = true, canRotate = true, canScroll = true;
    float xSpeedRotationSensitivity = 120, ySpeedRotationSensitivity = 120;
    float xMinLimitRotation = 0, xMaxLimitRotation = 360, yMinLimitRotation = -20, yMaxLimitRotation = 80;
    float currentDistance = 6, distanceMin = 4, distanceMax = 8;
    float starFills = 0;  // how much of the picture's height the player's Vidstar has at least at first
    // Where the point may be. 0: around `center`; 1: between xMin, xMax, zMin and zMax; 2: anywhere.
    int limitMode = 0;
    platform::vec3 center{0};
    float moveRadius = 10, xMin = 0, xMax = 0, zMin = 0, zMax = 0;
    float storeyHeight = 0;  // it rises with the floor that is on show

    bool isStartingValues = false;  // begins with these instead of its place in the scene
    float startingX = -1, startingY = -1;

    void Awake() override;
    void Start() override;
    void OnEnable() override;
    void OnDisable() override;
    void LateUpdate() override;

private:
    struct Flight {
        platform::vec3 center;
        float angle;
        bool sameOrientation;
        float zoom, speed;
        std::optional<float> steepness;  // none: as now
        bool isExact = false;            // whatever lies around it
        float height = 0;                // of the point over the floor
    };
    // What the player asked for, done with a soft start and end.
    struct Drag {
        platform::vec2 left{0};
        platform::Glide aside, along;
        platform::vec2 Step();
    };
    void ShowSigns(bool areShown);  // over people's heads
    void BeginNear();
    CameraView WithSpot(platform::vec3 spot, CameraView view) const;
    CameraView ShowBoth(platform::vec3 one, platform::vec3 other, float distance) const;
    void Begin(const Flight& flight);
    float ZoomAt(float distance) const;
    platform::vec3 KeepHouseInView(const CameraView& view) const;
    CameraView GetViewNow() const;
    platform::Routine BeginFlight(Flight flight);
    void LeaveToPlayer(const CameraView& before);
    platform::vec3 ForwardAfterwards() const;
    void Fly();
    bool IsReady() const;  // the house is there
    static bool IsPhotocall();

    void Move(platform::vec2 metres);  // to the right, away
    void Turn(platform::vec2 degrees);
    void Zoom();
    void FollowPlayer();
    void AimAt(platform::vec3 point);
    void Settle();
    void Rise();
    void Place();
    void OnAction();

    platform::Ref<platform::Camera> cam;
    platform::Ref<MousePick> mousePick;

    CameraFingers fingers_;
    HouseInView house_;
    // Where the point should be; the house comes first, but from near by there is room for the wish.
    platform::vec3 wanted_{0};
    bool isExact_ = false;   // it was told where to look, and nobody has dragged it away
    Drag moving_, turning_;  // by keys, mouse and gamepad
    platform::vec3 risen_{0};
    platform::Glide rising_;
    float zooming_ = 0;  // what is left of it: it comes nearer smoothly

    std::optional<Flight> pendingMove;  // asked for while the camera was off
    bool autoMoving = false, hasShownHouse_ = false;
    float autoMoveSpeed = 1, lerpAuto = 0;
    CameraView flightStart_{}, flightEnd_{};
};
