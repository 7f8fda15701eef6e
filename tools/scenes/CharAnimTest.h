// Plays any movement of a character, or of two together.
#pragma once
#include <string>
#include <vector>

#include "platform/scene/Component.h"

class CharAnimTest : public platform::Component {
public:
    struct AnimationCycle {
        std::string in_anim, out_anim;
        float delay = 0;           // seconds between them
        bool two_players = false;  // the second is somebody else's, at once
    };
    void buttonPlay();
    void playNextStep();

    std::vector<std::pair<std::string, AnimationCycle>> animations;

    void Start() override;
};
