// Watches bodies frame by frame for what the eye sees as a jump: somebody who whirls round or slides away, a
// hand that is suddenly elsewhere.
//     JointWatch watch(house, {&house.player()});
//     watch.Until([&] { return IsFree(house.player()); }, 20);
//     watch.Check();
#pragma once
#include <map>

#include "characters/avatar/BipedBones.h"
#include "platform/animation/Animator.h"
#include "platform/scene/World.h"
#include "tests/characters/Company.h"

class JointWatch {
public:
    static constexpr float mostTurn = 8;     // degrees in a frame
    static constexpr float mostReach = .1f;  // metres in a frame that a hand moves beside its body
    static constexpr float mostStep = .1f;   // metres in a frame that somebody gets on

    JointWatch(LivingHouse& house, const std::vector<PlayerStateManager*>& people) : house_(house) {
        for (const PlayerStateManager* person : people)
            if (const BipedBones* body = person->GetBipedbones()) seen_.emplace(body, Pose::Of(*body));
    }
    explicit JointWatch(LivingHouse& house) : house_(house), seesAll_(true) {}  // also whoever comes later

    bool Until(const std::function<bool()>& isSo, float seconds) {
        constexpr float frame = 1 / 60.f;
        for (float passed = 0; passed < seconds; passed += frame) {
            if (isSo()) return true;
            house_.Frame(frame);
            for (const BipedBones* body : platform::World::Get().FindComponents<BipedBones>()) See(*body);
        }
        return isSo();
    }

    void Check(float mostReach = JointWatch::mostReach) const {
        INFO("turned ", turn_.much, " degrees ", turn_.where);
        INFO("got on by ", step_.much, " m ", step_.where);
        CHECK(step_.much < mostStep);
        CHECK(turn_.much < mostTurn);
        CheckHands(mostReach);
    }
    void CheckHands(float mostReach) const {
        INFO("a hand moved ", reach_.much, " m ", reach_.where);
        CHECK(reach_.much < mostReach);
    }

private:
    struct Pose {
        platform::vec3 at;
        float facing;
        platform::vec3 hands[2];  // beside the body

        static Pose Of(const BipedBones& body) {
            const platform::SceneObject& root = Root(body).GetObject();
            const auto beside = [&](const BipedBones::Bone& hand) {
                return hand ? root.ToLocal(hand->GetPosition()) : platform::vec3(0);
            };
            return {root.GetPosition(),
                    platform::DegreesFromTurn(root.GetTurn()).y,
                    {beside(body.handBoneL), beside(body.handBoneR)}};
        }
    };
    struct Most {
        float much = 0;
        std::string where;
        void See(float now, const BipedBones& body) {
            if (now <= much) return;
            const platform::Animator& moves = Root(body);
            much = now;
            where = platform::Join(body.Path(), ", from ", moves.GetState().name, " to ",
                                   moves.GetNextState().name);
        }
    };
    static const platform::Animator& Root(const BipedBones& body) {
        return *body.GetObject().FindComponentAbove<platform::Animator>();
    }
    void See(const BipedBones& body) {
        const auto last = seen_.find(&body);
        if (last == seen_.end()) {
            if (seesAll_) seen_.emplace(&body, Pose::Of(body));
            return;
        }
        const Pose now = Pose::Of(body), before = std::exchange(last->second, now);
        turn_.See(std::abs(std::remainder(now.facing - before.facing, 360.f)), body);
        step_.See(glm::distance(now.at, before.at), body);
        for (const int hand : {0, 1}) reach_.See(glm::distance(now.hands[hand], before.hands[hand]), body);
    }

    LivingHouse& house_;
    const bool seesAll_ = false;
    std::map<const BipedBones*, Pose> seen_;
    Most turn_, reach_, step_;
};
