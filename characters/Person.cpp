#include "characters/Person.h"

#include "platform/animation/Animator.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/space/NavAgent.h"
#include "platform/space/NavMesh.h"

using namespace platform;

COMPONENT(Person)

namespace {

constexpr float aheadOfSeat = .30f;  // metres: from there the movement "sit_down" reaches the seat
constexpr float turnSpeed = 170;     // degrees a second, on the spot
constexpr float stepSpeed = .9f;     // metres a second, for the last steps
constexpr float rollSeconds = .7f;
constexpr float talkingDistance = .8f;

float Difference(float fromDegrees, float toDegrees) {
    return std::remainder(toDegrees - fromDegrees, 360.f);
}
float FacingOf(vec3 direction) {
    return glm::degrees(std::atan2(direction.x, direction.z));
}
vec3 Direction(float degrees) {
    return {std::sin(glm::radians(degrees)), 0, std::cos(glm::radians(degrees))};
}

}  // namespace

Person* Person::Player() {
    const SceneObject* player = World::Get().FindTagged("Player");
    return player ? player->GetComponent<Person>() : nullptr;
}

void Person::Start() {
    animator_ = GetObject().NeedComponent<Animator>();
    agent_ = GetObject().NeedComponent<NavAgent>();
    StartRoutine(Live(*this));
}

void Person::GoTo(vec3 point) {
    order_ = {point, {}, {}};
}
void Person::Do(Stay stay) {
    order_ = {vec3(0), std::move(stay), {}};
}
void Person::Greet(Person& other) {
    order_ = {vec3(0), {}, other};
}

float Person::GetFacing() const {
    return FacingOf(GetObject().GetForward());
}

void Person::Feel(float speed, float turn) {
    animator_->SetNumber("vely", speed);
    animator_->SetNumber("velx", turn);
}

Routine Person::Live(Self self) {
    while (true) {
        co_await Until([self] { return self->order_.has_value(); });
        const Order order = *std::exchange(self->order_, std::nullopt);
        if (self->settled_) co_await Rise(self);
        if (order.stay)
            co_await Settle(self, *order.stay);
        else if (order.other)
            co_await Meet(self, order.other);
        else
            co_await Walk(self, order.goal);
        if (self->order_ && !self->settled_) continue;  // the feet go on without a rest
        self->Feel(0, 0);
        if (!self->settled_) self->animator_->SetTrigger("idle");
    }
}

// ---------------------------------------------------------------- on foot

Routine Person::Walk(Self self, vec3 goal) {
    NavAgent& agent = *self->agent_;
    if (!agent.IsEnabled()) {  // from a chair back to where paths are
        const std::optional<vec3> path = NavMesh::Nearest(self->GetObject().GetPosition(), 1);
        if (path) co_await Step(self, *path);
        agent.SetEnabled(true);
    }
    if (!agent.SetDestination(goal)) co_return;
    self->animator_->SetTrigger("walk");
    if (agent.GetPath().corners.size() > 1) {
        const float first = FacingOf(agent.GetPath().corners[1] - self->GetObject().GetPosition());
        if (std::abs(Difference(self->GetFacing(), first)) > 70) {
            agent.Stop();
            co_await TurnTo(self, first, nullptr);
            agent.Resume();
        }
    }
    while (!self->agent_->HasArrived() && !self->order_) {
        self->Feel(glm::length(self->agent_->GetVelocity()), 0);
        co_await NextFrame();
    }
    if (self->order_) self->agent_->ForgetPath();
}

Routine Person::Step(Self self, vec3 to) {
    const vec3 way = to - self->GetObject().GetPosition();
    if (glm::length(vec2(way.x, way.z)) < .03f) co_return;
    self->animator_->SetTrigger("walk");
    const float facing = FacingOf(way);
    if (std::abs(Difference(self->GetFacing(), facing)) > 50) co_await TurnTo(self, facing, nullptr);
    while (true) {
        SceneObject& body = self->GetObject();
        const vec3 left = to - body.GetPosition();
        const float step = stepSpeed * Time::Delta(), length = glm::length(left);
        body.SetDegrees({0, TurnBetween(self->GetFacing(), facing, 8 * Time::Delta()), 0});
        body.SetPosition(length > step ? body.GetPosition() + left * (step / length) : to);
        self->Feel(stepSpeed, 0);
        if (length <= step) break;
        co_await NextFrame();
    }
    self->Feel(0, 0);
}

Routine Person::TurnTo(Self self, float degrees, Ref<SceneObject> chair) {
    if (!chair && std::abs(Difference(self->GetFacing(), degrees)) < 5) co_return;
    self->animator_->SetTrigger("walk");
    while (true) {
        const float left = Difference(self->GetFacing(), degrees), step = turnSpeed * Time::Delta();
        self->GetObject().SetDegrees({0, self->GetFacing() + std::clamp(left, -step, step), 0});
        if (chair) {  // it turns its seat to the person meanwhile
            const float now = FacingOf(chair->GetForward());
            chair->SetDegrees({0, now + std::clamp(Difference(now, degrees), -2 * step, 2 * step), 0});
        }
        self->Feel(0, std::clamp(left / 20, -1.f, 1.f));
        if (std::abs(left) <= step) break;
        co_await NextFrame();
    }
    if (chair) chair->SetDegrees({0, degrees, 0});
    self->Feel(0, 0);
}

Routine Person::Meet(Self self, Self other) {
    const vec3 at = other->GetObject().GetPosition();
    const vec3 way = self->GetObject().GetPosition() - at;
    if (glm::length(way) > talkingDistance + .1f) {
        const std::optional<vec3> near = NavMesh::Nearest(at + glm::normalize(way) * talkingDistance, .5f);
        if (near) co_await Walk(self, *near);
        if (self->order_ || !near) co_return;
    }
    co_await TurnTo(self, FacingOf(other->GetObject().GetPosition() - self->GetObject().GetPosition()),
                    nullptr);
    if (!other->settled_ && !other->order_) {
        other->StartRoutine(TurnTo(other, FacingOf(self->GetObject().GetPosition() - at), nullptr));
        other->animator_->SetTrigger("wave");
    }
    self->animator_->SetTrigger("talk");
    const double until = Time::Now() + 5;
    co_await Until([self, until] { return self->order_ || Time::Now() > until; });
}

// ---------------------------------------------------------------- on chairs and in beds

// Gives where to stand before sitting down, and changes `place` and `facing` for a chair that can be turned.
vec3 Person::FindPlaceFor(const Stay& stay, vec3& place, float& facing) const {
    const vec3 here = GetObject().GetPosition();
    if (stay.stand) return stay.stand->GetPosition();
    if (!stay.chair) return place + Direction(facing) * aheadOfSeat;
    place = stay.chair->GetPosition();
    vec3 best = place + Direction(facing) * aheadOfSeat;
    float shortest = 1e9f;
    for (float degrees = 0; degrees < 360; degrees += 15) {
        const vec3 ahead = place + Direction(degrees) * aheadOfSeat;
        const std::optional<vec3> path = NavMesh::Nearest(ahead, .45f);
        if (!path) continue;
        const float way = glm::distance(here, *path) + 2 * glm::distance(*path, ahead);
        if (way >= shortest) continue;
        shortest = way;
        best = ahead;
        facing = degrees;
    }
    return best;
}

Routine Person::Settle(Self self, Stay stay) {
    vec3 place = stay.place->GetPosition();
    place.y = self->GetObject().GetPosition().y;
    float facing = FacingOf(stay.place->GetForward());
    const bool lies = stay.pose == Stay::Pose::Lie;
    const vec3 ahead = self->FindPlaceFor(stay, place, facing);
    const std::optional<vec3> path = NavMesh::Nearest(ahead, 1);
    if (!path) co_return;
    co_await Walk(self, *path);
    if (self->order_ || !self->agent_->HasArrived()) co_return;

    self->agent_->SetEnabled(false);
    co_await Step(self, ahead);
    const float standing = lies && stay.stand ? FacingOf(stay.stand->GetForward()) : facing;
    co_await TurnTo(self, standing, stay.chair);
    self->animator_->SetTrigger(lies ? "sleep" : "sit");
    self->settled_ = Settled{stay, ahead, place, standing};
    const std::string_view begins = lies ? "lie_down" : "sit_down";
    co_await Until([self, begins] {
        return self->animator_->GetNextState().name == begins || self->animator_->IsIn(begins);
    });
    while (self->animator_->IsInTransition() || self->animator_->IsIn(begins)) {
        const Animator::State next = self->animator_->GetNextState();
        const float gone = next.name == begins             ? next.travel
                           : self->animator_->IsIn(begins) ? self->animator_->GetState().travel
                                                           : 1;
        self->GetObject().SetPosition(glm::mix(ahead, place, gone));
        self->GetObject().SetDegrees({0, TurnBetween(standing, facing, gone), 0});
        co_await NextFrame();
    }
    if (stay.chair) {
        const vec3 desk = stay.place->GetPosition();
        co_await Roll(self, {desk.x, place.y, desk.z}, FacingOf(stay.place->GetForward()));
    }
    if (!stay.does.empty()) self->animator_->SetTrigger(stay.does);
}

Routine Person::Roll(Self self, vec3 to, float facing) {
    const vec3 from = self->GetObject().GetPosition();
    const float before = self->GetFacing();
    for (float t = 0; t < 1;) {
        t = std::min(t + Time::Delta() / rollSeconds, 1.f);
        const float amount = Eased(Ease::InOutCubic, t);
        for (SceneObject* one : {&self->GetObject(), self->settled_->stay.chair.Get()}) {
            if (!one) continue;
            one->SetPosition(glm::mix(from, to, amount));
            one->SetDegrees({0, TurnBetween(before, facing, amount), 0});
        }
        co_await NextFrame();
    }
}

Routine Person::Rise(Self self) {
    const Settled settled = *self->settled_;
    const bool lies = settled.stay.pose == Stay::Pose::Lie;
    if (settled.stay.chair) {
        self->animator_->SetTrigger("idle");  // hands off the keyboard
        co_await Roll(self, settled.place, settled.facing);
        self->animator_->ResetTrigger("idle");
    }
    const float facing = self->GetFacing();
    self->animator_->SetTrigger(lies ? "get_up" : "stand");
    const std::string_view begins = lies ? "get_up" : "stand_up";
    co_await Until([self, begins] {
        return self->animator_->GetNextState().name == begins || self->animator_->IsIn(begins);
    });
    while (true) {
        const Animator::State next = self->animator_->GetNextState();
        const bool isOver = next.name == "idle" || self->animator_->IsIn("idle");
        const float gone = isOver                ? 1
                           : next.name == begins ? next.travel
                                                 : self->animator_->GetState().travel;
        self->GetObject().SetPosition(glm::mix(settled.place, settled.ahead, gone));
        self->GetObject().SetDegrees({0, TurnBetween(facing, settled.facing, gone), 0});
        if (isOver) break;
        co_await NextFrame();
    }
    self->settled_.reset();
}
