// What people do follows from what they did before: no hand jumps from one frame to the next.
#include <doctest/doctest.h>

#include <glm/geometric.hpp>
#include <map>

#include "characters/avatar/BipedBones.h"
#include "platform/animation/Animator.h"
#include "platform/scene/SceneObject.h"
#include "tests/world/GoingOut.h"

using namespace platform;

namespace {

// As seen from the hips, so that walking and turning don't count.
struct Hands {
    vec3 left, right;

    explicit Hands(const BipedBones& body)
        : left(body.GetObject().ToLocal(body.handBoneL->GetPosition())),
          right(body.GetObject().ToLocal(body.handBoneR->GetPosition())) {}
    float AwayFrom(const Hands& other) const {
        return std::max(glm::distance(left, other.left), glm::distance(right, other.right));
    }
};

}  // namespace

TEST_CASE("no hand jumps at a disco, on the boat, or when a concert gets better or worse") {
    constexpr float farthest = .15f;  // metres in a frame; who dances gets to .13
    constexpr std::pair<const char*, const char*> evenings[] = {
        {"discoteca", "event=3"}, {"barco", "event=6"}, {"Sala_Conciertos_00", "listens=0"}};
    for (const auto& [scene, setting] : evenings) {
        LivingHouse life(ChannelType::Music, 5, {"house=2", "level=14", "money=3000", setting});
        REQUIRE(LiveUntilScene(life, scene));
        life.LiveSeconds(3);
        std::map<const BipedBones*, Hands> before;
        for (int frame = 0; frame < 900; ++frame) {
            life.Frame();
            for (const BipedBones* body : World::Get().FindComponents<BipedBones>()) {
                if (!body->handBoneL || !body->handBoneR) continue;
                const Hands now(*body);
                const auto [last, isNew] = before.try_emplace(body, now);
                const float jump = now.AwayFrom(std::exchange(last->second, now));
                const auto* const moves = body->GetObject().FindComponentAbove<Animator>();
                if (jump > farthest)
                    FAIL_CHECK(body->Path(), " jumps by ", jump, " m in ",
                               moves ? std::string(moves->GetState().name) : "");
            }
        }
    }
}
