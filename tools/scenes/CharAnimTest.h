// Plays any movement of a character, or of two together. Which ones there are stands in a table: a name, the
// first state, the second one, the seconds between them or "together". A heading has a name alone.
#pragma once
#include <string>
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Animator;
class Button;
class DropDown;
}  // namespace platform

class CharAnimTest : public platform::Component {
public:
    struct AnimationCycle {
        std::string name, in_anim, out_anim;
        float delay = 0;           // seconds between them
        bool two_players = false;  // the second is somebody else's, at once
    };
    void buttonPlay();
    void playNextStep();

    std::vector<AnimationCycle> animations;

    // ---- Set by its template.
    std::string table;
    platform::Ref<platform::Animator> anim, anim_player2;
    platform::Ref<platform::DropDown> desplegable;
    platform::Ref<platform::Button> play;

    void Start() override;

private:
    const AnimationCycle* playing_ = nullptr;
};
