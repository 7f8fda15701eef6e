// How a card is acted out: a movement, a face, and a thing that pops up. assets/Cards/acts.tsv has a line for
// each card.
#pragma once
#include <cstdint>
#include <string>

namespace platform {
class SceneObject;
}
class PlayerCustomizer;

struct CardAct {
    std::string reaction;  // a state of Animator/reactions, without "react_"
    std::string prop;      // a model

    static const CardAct& Of(std::int64_t card);  // of a card without a line, or of none: at a loss

    // Over whatever the person is doing; it is seen as far as SetStrength says. A hand that holds something
    // goes on holding it.
    void Begin(PlayerCustomizer& person) const;
    static void End(PlayerCustomizer& person);
    static void SetStrength(PlayerCustomizer& person, float strength);
    platform::SceneObject& MakeProp() const;  // an object of one metre, with the thing in its middle
};
