// Awards night: a short scene on a stage, in which the player gets a Gull.
#pragma once
#include <memory>
#include <optional>
#include <vector>

#include "world/places/PlaceEvent.h"

class Extras;
class PlayerCustomizer;
namespace platform {
class Animator;
class Picture;
}  // namespace platform

class PrizeGiveAway : public PlaceEvent {
public:
    platform::Routine cSetup() override;
    std::optional<float> SecondsPerDay() const override { return {}; }
    platform::Routine cControl();
    void Update() override {}
    void OnEnable() override;

    std::shared_ptr<platform::Picture> spriteChicaMona;  // who hands it over
    platform::Ref<platform::Animator> animChicaMona;
    platform::Ref<PlayerCustomizer> player;   // stands in for the player's own character
    std::vector<Node> prizes;                 // for 100 thousand subscribers, 1 million, 10 million
    std::size_t prize = 0;                    // tonight's
    platform::Ref<platform::Animator> stage;  // camera, lights and confetti: "nominee", then "winner"
    platform::Ref<Extras> audience;

private:
    // A popup hides the stage: first there is something to see.
    platform::Routine cSay(std::string key, float after);
};
