#include "characters/camera/CameraMove.h"

#include "characters/camera/CameraControllers.h"
#include "characters/camera/MousePick.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Time.h"
#include "platform/input/Input.h"
#include "platform/input/Pointer.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Layers.h"
#include "platform/scene/World.h"
#include "platform/space/NavMesh.h"
#include "services/interface/Ui.h"
#include "services/settings/GameSettings.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/IntroStartHouseController.h"
#include "simulation/scene/PlayersBody.h"
#include "ui/input/GameCursor.h"
#include "ui/input/InputEventManager.h"
#include "world/effects/FXPool.h"
#include "world/objects/ways/TFloor.h"

using namespace platform;

COMPONENT(CameraMove, target, canMoveCamera, canMovePlayer, canRotate, canScroll, xSpeedRotationSensitivity,
          ySpeedRotationSensitivity, xMinLimitRotation, xMaxLimitRotation, yMinLimitRotation,
          yMaxLimitRotation, currentDistance, starFills, distanceMin, distanceMax, limitMode, center,
          moveRadius, xMin, xMax, zMin, zMax, isStartingValues, startingX, startingY, storeyHeight)

Ref<CameraMove> CameraMove::instance;
Event<> CameraMove::viewMoved, CameraMove::viewTurned, CameraMove::viewZoomed;

namespace {

// A factor for moving and turning the view with fingers: the length of a frame at 30 frames per second.
constexpr float frame = 1 / 30.f;
constexpr float dragSpeed = .3f * frame, pinchSpeed = .0045f;  // metres per pixel
// Factors for moving, turning and zooming with keys, mouse or gamepad.
constexpr float moveSpeed = .33f, turnSpeed = .3f, wheelSpeed = .5f;
constexpr float zoomPerSecond = 6, mostZoomAhead = 1, settlePerSecond = 5;
constexpr float dragRate = 18, riseRate = 7;

vec3 Flat(vec3 direction) {
    direction.y = 0;
    const float length = glm::length(direction);
    return length > 1e-5f ? direction / length : vec3(0);
}
vec3 RightOf(const SceneObject& camera) {  // the direction to the right of the picture
    return glm::cross(Flat(camera.GetForward()), vec3(0, 1, 0));
}

}  // namespace

// ---- The first view, and switching the camera on and off.

void CameraMove::Awake() {
    instance = this;
    mousePick = GetObject().GetComponent<MousePick>();
}
void CameraMove::Start() {
    cam = GetObject().GetComponent<Camera>();
    // Nothing closer to the camera than `nearest` is drawn.
    if (cam) cam->nearest = std::max(.03f, distanceMin / 10);
    autoMoving = false;
    if (!target) target = World::Get().GetScene().AddChild("CameraMoveTarget");
    const vec3 degrees = DegreesFromTurn(GetObject().GetTurn());
    x = startingX = isStartingValues ? startingX : degrees.y;
    y = isStartingValues ? startingY : degrees.x;
    if (limitMode == 0) house_.FindFloors();
    wanted_ = target->GetPosition();
}

// Brings the camera near the player's Vidstar, because the star is small in a view of the whole house.
void CameraMove::BeginNear() {
    constexpr float tall = 1.5f, ahead = 1;  // metres
    // How far right of the middle the star stands, as a share of the picture's height.
    constexpr float besideGoals = .25f;
    if (IntroStartHouseController::IsAnyPlaying()) {
        hasShownHouse_ = true;
        return;
    }
    const Game::Character star = PlayersBody();
    // The height that the picture shows at a distance of 1 metre.
    const float shown = 2 * std::tan(glm::radians(cam->fieldOfView / 2));
    const float distance = tall / (shown * std::exchange(starFills, 0.f));
    if (!star || distance >= currentDistance) return;
    const vec3 feet = star->GetObject().GetPosition();
    const SceneObject* const parcel =
        star->currentFloor == 0 ? Engine::Get()->deliverySystem->GetWaitingBox() : nullptr;
    const vec3 beside = TurnFromDegrees({0, x, 0}) * vec3(besideGoals * shown * distance, 0, 0);
    CameraView view =
        parcel ? ShowBoth(feet + vec3(0, tall / 2, 0), parcel->GetPosition(), distance - ahead)
               : CameraView{feet + Flat(GetObject().GetForward()) * ahead + beside, x, y, distance};
    view.center = KeepHouseInView({Clamp(view.center), x, y, view.distance});
    if (hasShownHouse_) return MoveTowardsNewCenter(view.center, 0, true, ZoomAt(view.distance), .5f);
    currentDistance = view.distance;
    AimAt({view.center.x, target->GetPosition().y, view.center.z});
}

// Returns a view that shows both points at the same distance from the middle of the picture. `distance` is
// about how far the camera is from `one`.
CameraView CameraMove::ShowBoth(vec3 one, vec3 other, float distance) const {
    const quat turn = TurnFromDegrees({y, x, 0});
    const vec3 forward = turn * vec3(0, 0, 1), way = other - one;
    const float deeper = glm::dot(way, forward);
    const vec3 across = way - forward * deeper;
    distance -= .25f * deeper;
    const vec3 middle = one + across * (distance / (2 * distance + deeper));
    const float toFloor = (middle.y - target->GetPosition().y) / -forward.y;
    return {middle + forward * toFloor, x, y, distance + toFloor};
}

void CameraMove::OnEnable() {
    ListenWhileEnabled(InputEventManager::OnAction, [this] { OnAction(); });
    ListenWhileEnabled(InputEventManager::OnCameraMove,
                       [this](float right, float up) { moving_.left += vec2(right, up); });
    ListenWhileEnabled(InputEventManager::OnCameraRotate,
                       [this](float around, float over) { turning_.left += vec2(around, over); });
    ListenWhileEnabled(InputEventManager::OnCameraZoom, [this](float nearer) {
        zooming_ = glm::clamp(zooming_ + nearer * wheelSpeed, -mostZoomAhead, mostZoomAhead);
    });
    ListenWhileEnabled(InputEventManager::OnCameraCenter, [this] { FollowPlayerStep(); });
    if (pendingMove) {
        pendingMove->speed = .7f;
        StartRoutine(BeginFlight(*std::exchange(pendingMove, std::nullopt)));
    }
    CanMoveAndClick(true);
}
void CameraMove::OnDisable() {
    CanMoveAndClick(false);
    pairShot.LeaveToOtherCamera();
}

void CameraMove::CanMoveCamera(bool active) {
    canMoveCamera = canRotate = canScroll = active;
}
void CameraMove::CanMoveAndClick(bool active) {
    CanMoveCamera(active);
    if (mousePick) mousePick->SetEnabled(active);
}
bool CameraMove::CanDetectInput() const {
    return !Pointer::IsOverInterface();
}
bool CameraMove::IsReady() const {
    return target && !(Game::instance && (!Game::instance->loaded || Game::instance->loading));
}
bool CameraMove::IsPhotocall() {
    return Loader::Here().isRedCarpet;
}

// ---- Each frame.

vec2 CameraMove::Drag::Step() {
    constexpr float done = .0005f;
    const float seconds = Time::RealDelta();
    const vec2 step(aside.Step(left.x, dragRate, seconds), along.Step(left.y, dragRate, seconds));
    left -= step;
    if (glm::length(left) > done) return step;
    const vec2 rest = left;
    *this = {};
    return step + rest;
}

void CameraMove::ShowSigns(bool areShown) {
    static const unsigned signs = Layers::Mask(Layers::Named("Signs"));
    if (cam) cam->SetLayers(areShown ? cam->GetLayers() | signs : cam->GetLayers() & ~signs);
}

void CameraMove::LateUpdate() {
    ShowSigns(!pairShot.IsNear());  // those who wait may stand right before the camera
    pairShot.ClearTheWay();
    const bool isReady = IsReady(),
               isCovered = Ui::IsThereScreenVisible() || Ui::IsScreenActive(EPopup::Mobile);
    // Under an open message, moving the view could push the house out of sight.
    if (!canMoveCamera || !isReady || isCovered || Ui::IsTherePopupVisible()) moving_ = {};
    if (!canRotate || !isReady || isCovered) turning_ = {};
    if (!canScroll || !isReady || isCovered) zooming_ = 0;
    if (!isReady) return;
    // A flight goes on while a screen covers the house. Nothing else moves the camera then.
    if (autoMoving && isCovered) return Fly();
    if (isCovered) return;
    if (cam && starFills > 0) BeginNear();
    Rise();

    const CameraFingers::Wish fingers = fingers_.Read();
    const vec2 moving = moving_.Step(), turning = turning_.Step();
    const bool isDragged = canMoveCamera && (fingers.isDragging || moving != vec2(0));
    const bool isTurned = canRotate && (fingers.isTurning || turning != vec2(0));
    const CameraView before = GetViewNow();
    const bool goesRoundTwo = isTurned && !isDragged && pairShot.IsOnShow();
    if (isDragged) {
        if (fingers.isDragging) Move(CanDetectInput() ? -fingers.drag * dragSpeed : vec2(0));
        if (moving != vec2(0)) Move(moving * moveSpeed * currentDistance);
    }
    if (isTurned) {
        const vec2 sensitivity(xSpeedRotationSensitivity, ySpeedRotationSensitivity);
        if (fingers.isTurning) Turn(fingers.turn * frame * sensitivity);
        if (turning != vec2(0)) Turn(turning * turnSpeed * sensitivity);
    }
    if (IsPhotocall() && !autoMoving && !pairShot.IsOnShow()) FollowPlayer();
    if (canScroll) {
        if (fingers.isPinching && CanDetectInput() && Time::Scale() > .001f) {
            currentDistance -= fingers.pinch * pinchSpeed;
            if (fingers.pinch != 0) isExact_ = false, viewZoomed.Raise();
        }
        Zoom();
    }
    if (autoMoving && Ui::IsMenuOpen()) return;  // the clicked thing would move away from its menu
    if (autoMoving) {
        LeaveToPlayer(before);
        if (goesRoundTwo) flightEnd_.center = pairShot.KeepInMiddle(flightEnd_);
        Fly();
        return Ui::ShowArrow();
    }
    if (goesRoundTwo) AimAt(pairShot.KeepInMiddle(GetViewNow()));
    Settle();
    Place();
    Ui::ShowArrow();
}

void CameraMove::Move(vec2 metres) {
    metres *= float(GameSettings::i_camera);
    const vec3 ahead = Flat(GetObject().GetForward()), right = RightOf(GetObject());
    const vec3 now = target->GetPosition(), next = now + ahead * metres.y + right * metres.x;
    AimAt(Clamp(next));
    const bool wasBeyond = glm::distance(Clamp(now), now) > .01f;  // a flight went beyond the limits
    if (wasBeyond) target->SetPosition(next);                      // Settle() brings it back smoothly
    isExact_ = false;
    viewMoved.Raise();
}
void CameraMove::Turn(vec2 degrees) {
    x += degrees.x;
    y += degrees.y;
    if (Input::Touches().size() == 2) GameCursor::instance().SetCursor(GameCursor::CursorType::ROTATE);
    if (degrees != vec2(0)) viewTurned.Raise();
}
void CameraMove::Zoom() {
    const float most = zoomPerSecond * Time::RealDelta(), step = glm::clamp(zooming_, -most, most);
    if (step != 0) isExact_ = false, viewZoomed.Raise();
    zooming_ -= step;
    currentDistance = glm::clamp(currentDistance - step, distanceMin, distanceMax);
}

void CameraMove::AimAt(vec3 point) {
    wanted_ = point;
    target->SetPosition(point);
}

// If the picture shows too little of the house, moves the view smoothly back to the house. An exact view,
// such as that of two people who talk, stays as it is.
void CameraMove::Settle() {
    if (isExact_) return;
    const vec3 now = target->GetPosition(), wanted = KeepHouseInView({wanted_, x, y, currentDistance});
    if (glm::distance(now, wanted) > .01f)
        target->SetPosition(glm::mix(now, wanted, std::min(settlePerSecond * Time::RealDelta(), 1.f)));
}
vec3 CameraMove::KeepHouseInView(const CameraView& view) const {
    return cam ? house_.Confine(view, *cam) : view.center;
}

void CameraMove::FollowPlayer() {
    const Game::Character player = PlayersBody();
    if (!player) return;
    const vec3 spot = player->GetObject().GetPosition() + 2.f * Flat(GetObject().GetForward());
    AimAt(Clamp({spot.x, target->GetPosition().y, spot.z}));
}

// Moves the view up or down to the floor that is shown, or to the star if they are on that floor.
void CameraMove::Rise() {
    const int floor = Game::instance ? Game::instance->currentActiveFloor : 0;
    float wanted = storeyHeight * float(floor);
    const Game::Character star = storeyHeight > 0 ? PlayersBody() : nullptr;
    if (star && star->currentFloor == floor) wanted = std::max(star->GetObject().GetPosition().y, 0.f);
    risen_.y += rising_.Step(wanted - risen_.y, riseRate, Time::RealDelta());
}

void CameraMove::Place() {
    x = ClampAngle(NormalizeAngle(x), xMinLimitRotation, xMaxLimitRotation);
    y = ClampAngle(y, yMinLimitRotation, yMaxLimitRotation);
    const quat turn = TurnFromDegrees({y, x, 0});
    SceneObject& camera = GetObject();
    camera.SetPosition(target->GetPosition() + risen_ + turn * vec3(0, 0, -currentDistance));
    if (!IsPhotocall()) return camera.SetTurn(turn);

    // Beyond `xMax`, the camera couldn't move along with the star any further, and would turn instead. This
    // doesn't happen at present, because the floor of both red-carpet scenes ends before `xMax`.
    quat wanted = turn;
    float speed = 20;
    if (const Game::Character player = PlayersBody(); player && player->GetObject().GetPosition().x >= xMax) {
        const vec3 spot = player->GetObject().GetPosition() + 2.f * camera.GetForward();
        wanted = TurnTowards(glm::normalize(vec3(std::max(xMin, spot.x), 0, spot.z) - camera.GetPosition()));
        speed = 5;
    }
    camera.SetTurn(glm::slerp(camera.GetTurn(), wanted, std::min(1.f, Time::Delta() * speed)));
}

// ---- Flights to a new point.

// The direction of a flight that keeps the heading. In a close-up that is the heading from before it, because
// otherwise the view would stay turned when the close-up is over.
vec3 CameraMove::ForwardAfterwards() const {
    const CameraView view = pairShot.ViewAfterwards();
    return TurnFromDegrees({view.steepness, view.heading, 0}) * vec3(0, 0, 1);
}

// Aims half a metre behind the person or thing, as seen from the camera.
void CameraMove::GoAndLookAt(const SceneObject& somebody) {
    MoveTowardsNewCenter(somebody.GetPosition() + .5f * Flat(ForwardAfterwards()), 0, true, -1, 2);
}

void CameraMove::ShowThing(const SceneObject& thing) {
    const auto& cameras = Game::instance ? Game::instance->cameras : nullptr;
    if (!cameras || cameras->GetActiveCamera() != cameras->mainCamera || !instance) return;
    const CameraView now = instance->pairShot.ViewAfterwards();
    instance->FlyTo(instance->WithSpot(thing.GetPosition(), now), 2, false);
}

float CameraMove::ZoomAt(float distance) const {
    return glm::clamp((distanceMax - distance) / (distanceMax - distanceMin), 0.f, 1.f);
}

CameraView CameraMove::GetView() const {
    return autoMoving ? flightEnd_ : GetViewNow();
}
CameraView CameraMove::GetViewNow() const {
    return {target->GetPosition(), x, y, currentDistance};
}

CameraView CameraMove::WithStar(CameraView view) const {
    const Game::Character star = PlayersBody();
    return star ? WithSpot(star->GetObject().GetPosition(), view) : view;
}

CameraView CameraMove::WithSpot(vec3 spot, CameraView view) const {
    // How far from the middle of the picture the spot may be, where 1 is the edge.
    constexpr float toLeft = .5f, toRight = .8f, upDown = .6f;
    if (!cam) return view;
    const ivec2 pixels = cam->GetPictureSize();
    // Half of what the picture shows a metre from the camera.
    const float high = std::tan(glm::radians(cam->fieldOfView / 2));
    const float wide = high * float(pixels.x) / float(std::max(pixels.y, 1));
    const float steepness = glm::radians(std::max(view.steepness, 15.f));
    const float sine = std::sin(steepness), cosine = std::cos(steepness);
    const quat turn = TurnFromDegrees({0, view.heading, 0});
    const vec3 left = turn * vec3(1, 0, 0), ahead = turn * vec3(0, 0, 1);
    const vec3 way = spot - view.center;
    const float aside = glm::dot(way, left), away = glm::dot(way, ahead);
    // Near the camera, the picture shows less of the floor than far from it.
    const float most = upDown * high * view.distance;
    const float kept = glm::clamp(away, -most / (sine + upDown * high * cosine), most / sine);
    const float edge = wide * (view.distance + kept * cosine);
    view.center += left * (aside - glm::clamp(aside, -toRight * edge, toLeft * edge)) + ahead * (away - kept);
    return view;
}

void CameraMove::MoveTowardsNewCenter(vec3 _pos, float _angle, bool _sameRotation, float _zoom_percent,
                                      float _speed) {
    Begin({_pos, _angle, _sameRotation, _zoom_percent, _speed});
}
void CameraMove::FlyTo(const CameraView& view, float speed, bool isExact) {
    Begin({view.center, view.heading, false, ZoomAt(view.distance), speed, view.steepness, isExact,
           isExact ? 0 : view.center.y});
}

void CameraMove::Begin(const Flight& flight) {
    pendingMove.reset();
    if (GetObject().IsActive())
        StartRoutine(BeginFlight(flight));
    else
        pendingMove = flight;
}

Routine CameraMove::BeginFlight(Flight flight) {
    const auto isWaiting = [this] {
        const Ref<Game> game = Game::instance;
        if (!game) return false;
        if (game->loading) return true;
        return game->cameras && game->cameras->GetActiveCamera() != game->cameras->mainCamera && !IsEnabled();
    };
    while (isWaiting()) co_await NextFrame();
    moving_ = turning_ = {};  // drop the rest of an earlier drag
    zooming_ = 0;
    const CameraView heads = pairShot.ViewAfterwards();
    // Between a close-up and the house the view turns far, so it takes its time whoever calls it back.
    autoMoveSpeed = pairShot.IsNear() ? std::min(flight.speed, PairShot::speed) : flight.speed;
    isExact_ = flight.isExact;
    flightStart_ = GetViewNow();
    flightEnd_ = {
        {flight.center.x, flight.height, flight.center.z},
        flight.sameOrientation ? heads.heading : NormalizeAngle(flight.angle),
        flight.steepness.value_or(heads.steepness),
        flight.zoom < -.000001f ? heads.distance : Between(distanceMin, distanceMax, 1 - flight.zoom)};
    wanted_ = flightEnd_.center;
    if (!isExact_) flightEnd_.center = KeepHouseInView(flightEnd_);
    lerpAuto = 0;
    autoMoving = true;
}

// Stops the flight from changing what the player has just changed. The point to look at and the
// distance count as one.
void CameraMove::LeaveToPlayer(const CameraView& before) {
    const CameraView now = GetViewNow();
    const auto leave = [&](auto part) { flightStart_.*part = flightEnd_.*part = now.*part; };
    if (now.center != before.center || now.distance != before.distance)
        leave(&CameraView::center), leave(&CameraView::distance);
    if (now.heading != before.heading) leave(&CameraView::heading);
    if (now.steepness != before.steepness) leave(&CameraView::steepness);
}

void CameraMove::Fly() {
    lerpAuto = std::min(lerpAuto + Time::Delta() * autoMoveSpeed, 1.f);
    const float done = glm::smoothstep(0.f, 1.f, lerpAuto);
    const auto& [center, heading, steepness, distance] = flightEnd_;
    target->SetPosition(glm::mix(flightStart_.center, center, done));
    x = TurnBetween(flightStart_.heading, heading, done);
    y = Between(flightStart_.steepness, steepness, done);
    currentDistance = Between(flightStart_.distance, distance, done);
    autoMoving = lerpAuto < 1;
    Place();
}

void CameraMove::FollowPlayerStep() {
    if (!cam || !cam->IsActive()) return;
    Ui::CloseMenus();  // an open menu would hold up the flight
    vec3 spot(0);
    if (const Game::Character player = PlayersBody())
        spot = Clamp(player->GetObject().GetPosition() + 2.f * vec3(1, 0, 1) * ForwardAfterwards());
    MoveTowardsNewCenter({spot.x, 0, spot.z}, 0, true, -1, 3);
}

// ---- A click on the floor.

void CameraMove::OnAction() {
    if (!Input::Touches().empty() && !fingers_.IsTap()) return;
    const Game::Character player = PlayersBody();
    if (!canMoveCamera || !canMovePlayer || !cam || !player || MousePick::isDebugMenuOpen ||
        Pointer::WasInterfacePressed())
        return;
    const std::vector<Pointer::Hit> hits = Pointer::HitsAt(MousePick::CursorPosition());
    if (hits.empty() || hits.front().isInterface) return;
    // Find the first TObject under the pointer. The star walks only if that is a floor.
    TObject* thing = nullptr;
    for (const Pointer::Hit& hit : hits)
        if (!thing) thing = MousePick::ThingOf(hit);
    TFloor* floor = dynamic_cast<TFloor*>(thing);
    const std::optional<vec3> spot = floor ? NavMesh::Nearest(hits.front().worldPoint, .1f) : std::nullopt;
    if (!spot) return;
    player->EnqueueAction({EOrderActions::OA_WalkTo, player, floor, *spot});
    if (const Ref<FXPool> effects = FXPool::instance()) effects->SpawnMouseClickEffect(*spot);
}

// ---- Limits and angles.

vec3 CameraMove::Clamp(vec3 newTarget) const {
    if (limitMode == 1)
        return {std::max(xMin, std::min(newTarget.x, xMax)), newTarget.y,
                std::max(zMin, std::min(newTarget.z, zMax))};
    const vec3 away = newTarget - center;
    const float distance = glm::length(away);
    return limitMode == 0 && distance > moveRadius ? center + away * (moveRadius / distance) : newTarget;
}
float CameraMove::Angle(vec2 pos1, vec2 pos2) {
    return NormalizeAngle(glm::degrees(std::atan2(pos2.y - pos1.y, pos2.x - pos1.x)));
}
float CameraMove::NormalizeAngle(float angle) {
    const float rest = std::fmod(angle, 360.f);
    return rest < 0 ? rest + 360 : rest;
}
float CameraMove::ClampAngle(float angle, float min, float max) {
    if (angle < -360) angle += 360;
    if (angle > 360) angle -= 360;
    return std::max(min, std::min(angle, max));
}
