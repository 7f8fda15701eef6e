// The ceremony at which the player gets an award for subscribers.
#pragma once
#include <memory>
#include <vector>

#include "platform/core/Event.h"
#include "world/places/PlaceEvent.h"

class PlayerCustomizer;
namespace platform {
class Picture;
}

class PrizeGiveAway : public PlaceEvent {
public:
    static inline int prize = 0;  // 0: 100 thousand subscribers, 1: 1 million, 2: 10 million

    platform::Routine cSetup() override;
    platform::Routine cEnd() override;
    platform::Routine cControl();
    void Update() override {}
    void OnEnable() override;
    void OnDisable() override;

    std::shared_ptr<platform::Picture> spriteChicaMona;  // who hands it over
    std::vector<Node> prizes;
    platform::Ref<PlayerCustomizer> player;
    platform::Ref<platform::Animator> animChicaMona, animPlayer;

private:
    platform::Subscription loaded_;
};
