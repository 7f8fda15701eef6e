#include "characters/camera/ClearSight.h"

#include <algorithm>

#include "characters/camera/FadeObject.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/animation/Skeleton.h"
#include "platform/core/Time.h"
#include "platform/render/ModelRenderer.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "platform/space/ModelColliders.h"
#include "platform/space/Space.h"
#include "simulation/scene/AnybodyHere.h"
#include "simulation/scene/Game.h"
#include "world/furnishing/BoxPresent.h"
#include "world/furnishing/ObjectsLoaderContainer.h"
#include "world/places/Extras.h"

using namespace platform;

namespace {

// What somebody or something takes of the view: an upright cylinder.
struct Pillar {
    vec3 foot;
    float radius, height;  // metres
};

constexpr float bodyRadius = .22f, bodyHeight = 1.5f;  // metres
constexpr float partsToSee[] = {1.25f, .9f, .55f};     // heights of head, chest and hips
constexpr float aroundPart = .1f;                      // how much around these should be seen, too
constexpr float sway = .2f;                            // how far dancers move to and fro
constexpr float untilBack = .5f;                       // seconds
constexpr float goesPerSecond = 4, comesBackPerSecond = 2;

// Returns whether the pillar stands between the two points, or less than `margin` metres beside their line.
bool IsBetween(const Pillar& pillar, vec3 eye, vec3 point, float margin) {
    const vec2 way(point.x - eye.x, point.z - eye.z), there(pillar.foot.x - eye.x, pillar.foot.z - eye.z);
    const float far = glm::length(way), along = glm::dot(there, way) / far;
    if (along < 0 || along > far - pillar.radius) return false;
    const float aside = std::abs(there.x * way.y - there.y * way.x) / far;
    if (aside > pillar.radius + aroundPart * along / far + margin) return false;
    // The line comes down from the camera.
    const auto heightAt = [&](float metres) {
        return glm::mix(eye.y, point.y, glm::clamp(metres / far, 0.f, 1.f)) - pillar.foot.y;
    };
    return heightAt(along + pillar.radius) < pillar.height + margin &&
           heightAt(along - pillar.radius) > -margin;
}

bool IsInTheWay(const Pillar& pillar, vec3 eye, ClearSight::Shown shown, float margin) {
    return std::ranges::any_of(shown, [&](const auto& person) {
        return person && std::ranges::any_of(partsToSee, [&](float height) {
                   return IsBetween(pillar, eye, person->GetPosition() + vec3(0, height, 0), margin);
               });
    });
}

// Measures a thing by its model, because a parcel may be in the air: it jumps in, and stands still there if a
// message stops the time.
Pillar PillarOf(const SceneObject& one) {
    if (one.FindComponent<Skeleton>()) return {one.GetPosition(), bodyRadius, bodyHeight};
    const Box thing = one.FindComponent<ModelRenderer>()->GetBounds();
    const vec3 centre = thing.Centre(), size = thing.Size();
    return {{centre.x, thing.low.y, centre.z}, std::max(size.x, size.z) / 2, size.y};
}

// Returns the piece of furniture or decoration that this is a part of; none for parts of the house.
const SceneObject* PieceOf(const SceneObject& part) {
    for (const SceneObject* piece = &part; const SceneObject* room = piece->GetParent(); piece = room)
        if (room->GetComponent<ModelColliders>() || room->GetComponent<ObjectsLoaderContainer>())
            return piece->FindComponent<ModelRenderer>() ? piece : nullptr;
    return nullptr;
}

const SceneObject* WholeOf(const LeftOut& one) {
    return one.whole.Get();
}

}  // namespace

void ClearSight::Hide(const SceneObject& one) {
    const auto known = std::ranges::find(hidden_, &one, &WholeOf);
    (known != hidden_.end() ? *known : hidden_.emplace_back(one)).secondsAside = 0;
}

float ClearSight::ShareSeenOf(const SceneObject& one) const {
    const auto known = std::ranges::find(hidden_, &one, &WholeOf);
    return known != hidden_.end() ? known->share : 1;
}

void ClearSight::HideWhoeverIsInTheWay(vec3 eye, Shown shown) {
    const auto consider = [&](const SceneObject& one) {
        const bool isShown =
            std::ranges::any_of(shown, [&](const auto& person) { return person.Get() == &one; });
        if (!isShown && IsInTheWay(PillarOf(one), eye, shown, 0)) Hide(one);
    };
    IsAnybodyHere([&](const PlayerStateManager& person) {
        consider(person.GetObject());
        return false;
    });
    for (const auto& extra : crowd_)
        if (extra) consider(*extra);
    if (const auto& parcel = Game::instance->box) consider(parcel->GetObject());

    constexpr float asBefore = .3f;  // metres; the player may turn the view
    if (shown.empty() || glm::distance(eye, eye_) > asBefore) return;
    for (const auto& thing : things_)
        if (thing) Hide(*thing);
    for (const auto& piece : furniture_)
        if (piece) piece->Hide();
}

void ClearSight::Begin(vec3 eye, Shown shown) {
    constexpr float near = 8;  // metres
    crowd_.clear();
    for (const Extras* crowd : World::Get().FindComponents<Extras>())
        for (const auto& extra : crowd->GetObject().GetChildren())
            if (glm::distance(extra->GetPosition(), shown.front()->GetPosition()) < near)
                crowd_.emplace_back(extra.get());
    walls_.clear();
    for (FadeObject* wall : World::Get().FindComponents<FadeObject>()) walls_.emplace_back(wall);
    FindThings(eye, shown);
}

void ClearSight::FindThings(vec3 eye, Shown shown) {
    constexpr float chest = .9f;  // metres; a table or a sofa before somebody's legs stays
    eye_ = eye;
    things_.clear(), furniture_.clear();
    for (const auto& person : shown)
        for (const float height : partsToSee) {
            if (height < chest) continue;
            const vec3 way = person->GetPosition() + vec3(0, height, 0) - eye;
            const float far = glm::length(way) - bodyRadius;
            for (const RayHit& hit : Space::CastAll({eye, glm::normalize(way)}, far))
                if (auto* const fading = hit.object->FindComponentAbove<FadeObject>())
                    furniture_.emplace_back(fading);
                else if (const SceneObject* const thing = PieceOf(*hit.object))
                    things_.emplace_back(thing);
        }
}

void ClearSight::FadeWalls(vec3 camera, Shown shown) {
    for (const auto& wall : walls_) {
        const auto hides = [&](const auto& person) {
            return person && std::ranges::any_of(partsToSee, [&](float height) {
                       return wall->StandsBetween(camera, person->GetPosition() + vec3(0, height, 0));
                   });
        };
        if (wall && std::ranges::any_of(shown, hides)) wall->Hide();
    }
}

void ClearSight::Step(vec3 eye, Shown shown) {
    if (!Game::instance || (shown.empty() && hidden_.empty())) return;
    HideWhoeverIsInTheWay(eye, shown);
    for (Hidden& one : hidden_) {
        if (!one.whole) continue;
        const bool isAside = !IsInTheWay(PillarOf(*one.whole), eye, shown, sway);
        one.secondsAside = isAside ? one.secondsAside + Time::RealDelta() : 0;
        const bool isBack = shown.empty() || one.secondsAside > untilBack;
        one.Fade(isBack ? 1 : 0, isBack ? comesBackPerSecond : goesPerSecond);
    }
    std::erase_if(hidden_,
                  [](const Hidden& one) { return !one.whole || (one.share == 1 && one.secondsAside > 0); });
}

void ClearSight::ShowAllAtOnce() {
    hidden_.clear();
}
