// Someone with a body who goes where they are told, sits down, works, sleeps and greets others. The newest
// order counts; who sits or lies gets up first.
//     person.GoTo(clicked);
//     person.Stay({.pose = Stay::Pose::Sit, .place = sofa, .does = "eat"});
// The object needs a NavAgent, a Skeleton, and an Animator with the controller people/person.
#pragma once
#include <optional>
#include <string>

#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Animator;
class NavAgent;
}  // namespace platform

struct Stay {  // somewhere on a chair or in a bed
    enum class Pose { Sit, Lie };
    Pose pose = Pose::Sit;
    platform::Ref<platform::SceneObject> place;  // where the body is then, looking along its forward axis
    platform::Ref<platform::SceneObject> stand;  // where one stands before it; ahead of the place without it
    platform::Ref<platform::SceneObject>
        chair;         // on wheels: one sits down where there is room and rolls to the place
    std::string does;  // what the Animator is told then: "type"
};

class Person : public platform::Component {
public:
    static Person* Player();  // the one with the tag "Player"; none if nobody is

    void GoTo(platform::vec3 point);
    void Do(Stay stay);
    void Greet(Person& other);
    bool IsSettled() const { return settled_.has_value(); }  // on a chair or in a bed

    void Start() override;

private:
    struct Order {
        platform::vec3 goal{0};
        std::optional<Stay> stay;
        platform::Ref<Person> other;
    };
    struct Settled {
        Stay stay;
        platform::vec3 ahead, place;  // where one stands up, and where one sat down
        float facing;                 // degrees, then
    };
    using Self = platform::Ref<Person>;

    static platform::Routine Live(Self self);
    static platform::Routine Walk(Self self, platform::vec3 goal);
    static platform::Routine Step(Self self, platform::vec3 to);  // a few steps, also where no path leads
    static platform::Routine TurnTo(Self self, float degrees, platform::Ref<platform::SceneObject> chair);
    static platform::Routine Settle(Self self, Stay stay);
    static platform::Routine Roll(Self self, platform::vec3 to, float facing);  // with the chair
    static platform::Routine Rise(Self self);
    static platform::Routine Meet(Self self, Self other);

    platform::vec3 FindPlaceFor(const Stay& stay, platform::vec3& place, float& facing) const;
    float GetFacing() const;
    void Feel(float speed, float turn);  // what the feet do

    platform::Ref<platform::Animator> animator_;
    platform::Ref<platform::NavAgent> agent_;
    std::optional<Order> order_;
    std::optional<Settled> settled_;
};
