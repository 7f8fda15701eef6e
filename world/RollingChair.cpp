#include "world/RollingChair.h"

#include <algorithm>
#include <glm/geometric.hpp>
#include <glm/gtc/constants.hpp>

#include "characters/avatar/Gaze.h"
#include "characters/avatar/ReachingHand.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/space/Collider.h"

using namespace platform;

COMPONENT(RollingChair)

namespace {

constexpr float reach = 1.4f;  // metres
constexpr float haste = 8,     // how fast a chair rolls
    aroundLegs = .18f;         // metres that a chair swings back to pass behind the legs

std::vector<RollingChair*> chairs;

}  // namespace

void RollingChair::OnEnable() {
    chairs.push_back(this);
}
void RollingChair::OnDisable() {
    std::erase(chairs, this);
}

void RollingChair::Start() {
    home_ = GetObject().GetPosition();
    homeFacing_ = DegreesFromTurn(GetObject().GetTurn()).y;
}

RollingChair* RollingChair::FindBeside(vec3 desk) {
    RollingChair* nearest = nullptr;
    float shortest = reach;
    for (RollingChair* chair : chairs) {
        const float way = glm::distance(chair->home_, desk);
        if (way >= shortest) continue;
        shortest = way;
        nearest = chair;
    }
    return nearest;
}

bool RollingChair::WillBeAt(vec3 place) {
    constexpr float room = .6f;  // metres
    return std::ranges::any_of(chairs, [&](const RollingChair* chair) {
        return chair->isTaken_ && glm::distance(chair->home_, place) < room;
    });
}

void RollingChair::Come(vec3 seat, float facing) {
    seat_ = {seat.x, home_.y, seat.z};
    facing_ = facing;
    isTaken_ = true;
    carries_ = false;
}
void RollingChair::Carry(vec3 seat, float facing) {
    Come(seat, facing);
    way_ = 1;
    carries_ = true;
}
void RollingChair::TakeBy(ReachingHand* hand) {
    hand_ = hand;
}
void RollingChair::GoBack() {
    isTaken_ = carries_ = false;
}

void RollingChair::Guide() {
    constexpr vec3 back(0, .84f, -.23f);
    if (!hand_) return;
    const vec3 place = GetObject().ToWorld(back);
    hand_->Touch(place);
    if (Gaze* const eyes = hand_->GetObject().GetComponent<Gaze>()) eyes->LookAt(place);
}

void RollingChair::Update() {
    const float left = float(isTaken_) - way_;
    if (left == 0 && !isTaken_) return;
    way_ = std::abs(left) < .001f ? float(isTaken_) : way_ + glide_.Step(left, haste, Time::Delta());
    const vec3 behind = TurnFromDegrees({0, facing_, 0}) * vec3(0, 0, -aroundLegs);
    GetObject().SetPosition(glm::mix(home_, seat_, way_) + behind * std::sin(way_ * glm::pi<float>()));
    GetObject().SetDegrees({0, TurnBetween(homeFacing_, facing_, way_), 0});
    if (!carries_ && way_ > 0 && way_ < 1) Guide();
    // An empty chair away from its place blocks nobody, so it doesn't push the person who has just got up.
    if (Collider* const body = GetObject().GetComponent<Collider>()) body->blocksWay = carries_ || way_ == 0;
}
