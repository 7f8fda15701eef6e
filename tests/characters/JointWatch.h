// Watches bodies frame by frame for what the eye sees as a jump: somebody who whirls round or slides away, a
// hand that is suddenly elsewhere.
//     JointWatch watch(house, {&house.player()});
//     watch.Until([&] { return IsFree(house.player()); }, 20);
//     watch.Check();
#pragma once
#include "characters/avatar/BipedBones.h"
#include "platform/animation/Animator.h"
#include "tests/characters/Company.h"

class JointWatch {
public:
    static constexpr float mostTurn = 8;     // degrees in a frame
    static constexpr float mostReach = .1f;  // metres in a frame that a hand moves beside its body
    static constexpr float mostStep = .1f;   // metres in a frame that somebody gets on

    JointWatch(LivingHouse& house, std::vector<PlayerStateManager*> people) : house_(house) {
        for (PlayerStateManager* person : people) seen_.push_back({person, Pose::Of(*person)});
    }

    bool Until(const std::function<bool()>& isSo, float seconds) {
        constexpr float frame = 1 / 60.f;
        for (float passed = 0; passed < seconds; passed += frame) {
            if (isSo()) return true;
            house_.Frame(frame);
            for (auto& [person, last] : seen_)
                if (person) Compare(*person, std::exchange(last, Pose::Of(*person)), Pose::Of(*person));
        }
        return isSo();
    }

    void Check(float mostReach = JointWatch::mostReach) const {
        INFO("turned ", turn_.much, " degrees ", turn_.where);
        INFO("a hand moved ", reach_.much, " m ", reach_.where);
        INFO("got on by ", step_.much, " m ", step_.where);
        CHECK(step_.much < mostStep);
        CHECK(turn_.much < mostTurn);
        CHECK(reach_.much < mostReach);
    }

private:
    struct Pose {
        platform::vec3 at;
        float facing;
        platform::vec3 hands[2];  // beside the body

        static Pose Of(const PlayerStateManager& person) {
            const platform::SceneObject& body = person.GetObject();
            const platform::quat back = glm::inverse(body.GetTurn());
            const auto beside = [&](const BipedBones::Bone& hand) {
                return hand ? back * (hand->GetPosition() - body.GetPosition()) : platform::vec3(0);
            };
            const BipedBones* const bones = person.GetBipedbones();
            return {body.GetPosition(),
                    platform::DegreesFromTurn(body.GetTurn()).y,
                    {beside(bones ? bones->handBoneL : nullptr), beside(bones ? bones->handBoneR : nullptr)}};
        }
    };
    struct Most {
        float much = 0;
        std::string where;
        void See(float now, const PlayerStateManager& person) {
            if (now <= much) return;
            const platform::Animator& body = *person.root_animator_player();
            much = now;
            where = platform::Join(person.GetObject().name, " in ", platform::NameOf(person.currentStateEnum),
                                   ", from ", body.GetState().name, " to ", body.GetNextState().name);
        }
    };
    void Compare(const PlayerStateManager& person, const Pose& before, const Pose& now) {
        turn_.See(std::abs(std::remainder(now.facing - before.facing, 360.f)), person);
        step_.See(glm::distance(now.at, before.at), person);
        for (const int hand : {0, 1}) reach_.See(glm::distance(now.hands[hand], before.hands[hand]), person);
    }

    LivingHouse& house_;
    std::vector<std::pair<platform::Ref<PlayerStateManager>, Pose>> seen_;
    Most turn_, reach_, step_;
};
