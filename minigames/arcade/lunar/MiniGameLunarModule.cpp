/*
 * Flies the tram. Input from several sources sets Up, Left and Right; FixedUpdate turns them into
 * forces, fuel use and points, then clears them. The body is kinematic while the tram waits or has
 * finished, and dynamic from StartGame until Freeze; FixedUpdate flies it just in the dynamic
 * state. lastVelocity serves both to resume after a pause and to judge a landing.
 */
#include "minigames/arcade/lunar/MiniGameLunarModule.h"

#include "minigames/arcade/lunar/MiniGameLunar.h"
#include "minigames/arcade/lunar/MiniGameLunarBase.h"
#include "minigames/touch/MinigameLunarHandler.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/render/Particles.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/space/Body2D.h"
#include "services/sound/PlayerSoundManager.h"

using namespace platform;

COMPONENT(MiniGameLunarModule, gravity, JumpForce, sideForce, xMinSpawn, xMaxSpawn, limitVelocityY,
          limitVelocityX, fuelConsumption, fxFlames, goFXExplosion, picture)

MiniGameLunar& MiniGameLunarModule::Game() const {
    return *GetObject().FindComponentAbove<MiniGameLunar>();
}
Body2D& MiniGameLunarModule::Body() const {
    return GetObject().NeedComponent<Body2D>();
}

// Must be read before GetReady first moves the tram. It is the centre for the random start and
// also the ceiling in KeepInPicture.
void MiniGameLunarModule::Awake() {
    startingPos = vec2(GetObject().GetLocalPosition());
}
void MiniGameLunarModule::OnEnable() {
    Show(goFXExplosion, false);
    for (auto* const button : Game().GetObject().FindComponents<MinigameLunarHandler>())
        button->SetMinigameLunarModule(this);
}

// ---- Start, landing and crash

void MiniGameLunarModule::GetReady() {
    Freeze();
    GetObject().SetLocalPosition(
        vec3(startingPos + vec2(Random::Shared().Range(xMinSpawn, xMaxSpawn), 0), 0));
    Show(picture, true);
    Show(goFXExplosion, false);
}
void MiniGameLunarModule::StartGame() {
    Body().SetKind(Body2D::Kind::Dynamic);
    // lastVelocity is cleared too, so that nothing of the previous flight is left in it.
    Body().SetVelocity(lastVelocity = vec2(0));
    Up = Left = Right = burns_ = false;
}

// Leaves the velocity as it is; MiniGameLunar::EndRound sets that to zero.
void MiniGameLunarModule::Freeze() {
    Body().SetKind(Body2D::Kind::Kinematic);
    ShowFlames(false);
    for (const auto& flame : fxFlames) flame->Clear();
}
void MiniGameLunarModule::Success() {
    Freeze();
}
void MiniGameLunarModule::Disable() {
    Freeze();
    Show(picture, false);
}
void MiniGameLunarModule::Explode() {
    Show(goFXExplosion, true);
}

// The tram crashes on anything but a stop. Landings at stops are judged by MiniGameLunarBase.
void MiniGameLunarModule::OnCollisionEnter2D(const Collision2D& collision) {
    // A stop reports its own touch, so handling it here as well would count it twice.
    if (!Game().HasStarted() || collision.object->FindComponentAbove<MiniGameLunarBase>()) return;
    Game().LunarLanded(false, 0);
    Game().EndRound();
    Explode();
}

// ---- Engines

void MiniGameLunarModule::OnNavigate(float up, float, float left, float right) {
    // Keeps an Up that was already asked for in this step, while Left and Right follow the latest
    // call.
    Up = Up || up > 0;
    Left = left > 0;
    Right = right > 0;
}

// While the mouse button is held, the tram flies up and towards the pointer.
void MiniGameLunarModule::AskHands() {
    const ArcadeHands& hands = Game().hands;
    vec2 push = hands.stick;
    if (const auto pointer = Game().GetPointer(); pointer && hands.acts) {
        constexpr float near = .4f;
        // Steers by the sign of the distance: with the tram at 0.2, a pointer at 1.0 pushes right,
        // but one at 0.5 is within 0.4 and gives no side push, which keeps the tram from swinging
        // around the pointer.
        const float way = pointer->x - GetObject().GetLocalPosition().x;
        push.x = std::abs(way) > near ? way : 0;
    }
    // Without a push the call is left out, as it would wipe a Left or Right asked for elsewhere.
    if (push != vec2(0)) OnNavigate(push.y, -push.y, -push.x, push.x);
    if (hands.acts) OnAction();
}

// Runs on every paused step, but saves the velocity on the first one alone; the next would save
// the zero set here.
void MiniGameLunarModule::Stop() {
    if (std::exchange(stoped, true)) return;
    lastVelocity = Body().GetVelocity();
    Body().SetVelocity(vec2(0));
}

void MiniGameLunarModule::FixedUpdate() {
    if (MiniGameAbstract::IsPaused()) return Stop();
    if (std::exchange(stoped, false)) Body().SetVelocity(lastVelocity);
    if (Body().kind != Body2D::Kind::Dynamic) return;
    // Stored before this step's forces, for the stops to judge and for a pause to give back.
    lastVelocity = Body().GetVelocity();
    // Multiplied by the mass, so that gravity is an acceleration and heavy trams fall no faster.
    Body().AddForce(gravity * Body().mass);
    AskHands();
    burns_ = Up && Game().fuel > 0;
    // Checked once for both engines: with 1 left and a consumption of 2, Up and Left together end
    // at -2.
    if (Game().fuel > 0) {
        if (Up) AddForceUp();
        if (Left)
            AddForceLeft();
        else if (Right)
            AddForceRight();
    }
    Up = Left = Right = false;
    const vec2 limit(limitVelocityX, limitVelocityY);
    // The picture's limit comes last, so it has the final say over the speed limits.
    Body().SetVelocity(KeepInPicture(glm::clamp(Body().GetVelocity(), -limit, limit)));
}

// Limits the velocity, so that the tram can't leave the picture or rise above the place where it started.
vec2 MiniGameLunarModule::KeepInPicture(vec2 velocity) const {
    constexpr float halfTram = .4f;
    const vec2 half = Game().GetPictureSize() / 2.f, place(GetObject().GetLocalPosition());
    const float side = half.x - halfTram;
    // The distances left to each border, divided by the step's time, give the velocities that just
    // reach it. At 0.1 from the right border and a step of 0.02, at most 5 is allowed. Beyond the
    // border the limit turns negative and brings the tram back.
    const vec2 least = vec2(-side, -half.y) - place, most = vec2(side, startingPos.y) - place;
    return glm::clamp(velocity, least / Time::fixedStep, most / Time::fixedStep);
}

// Fires an engine, which costs fuel but also earns points.
void MiniGameLunarModule::Burn(vec2 force, float share) {
    // With the default values, a step upwards costs 2 fuel and earns 0.5 points; a step sideways
    // costs 1 and earns 0.3.
    if (!Game().HasStarted()) return;
    Body().AddForce(force);
    Game().fuel -= fuelConsumption * share;
    Game().AddPoints(glm::length(force) * .1f);
}
void MiniGameLunarModule::AddForceUp() {
    Burn({0, JumpForce}, 1);
}
void MiniGameLunarModule::AddForceLeft() {
    Burn({-sideForce, 0}, .5f);
}
void MiniGameLunarModule::AddForceRight() {
    Burn({sideForce, 0}, .5f);
}

// burns_ keeps its value between physics steps, so the flames don't flicker on frames without one.
// It follows Up alone: side engines show no flames.
void MiniGameLunarModule::Update() {
    if (MiniGameAbstract::IsPaused()) return;
    ShowFlames(burns_ && Game().HasStarted() && Body().kind == Body2D::Kind::Dynamic);
}
void MiniGameLunarModule::ShowFlames(bool shown) {
    // Acts on a change alone, or the particles and the sound would be started anew each frame.
    if (std::exchange(fxison, shown) == shown) return;
    for (const auto& flame : fxFlames) shown ? flame->Play() : flame->Stop();
    shown ? Game().PlaySound("propulsion") : Game().sound->stopSound("propulsion");
}
