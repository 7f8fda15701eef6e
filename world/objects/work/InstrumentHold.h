// Where an instrument, or a piece of it, is while somebody plays it: its object's place, as seen from a joint
// of theirs. Without a piece, all of it stands on the floor before them.
#pragma once
#include <string>

#include "platform/scene/Component.h"

class InstrumentHold : public platform::Component {
public:
    // Puts it there. The piece has gone into the player's hands already.
    void Apply(platform::SceneObject& instrument, platform::SceneObject& player) const;

    std::string piece, joint;
};
